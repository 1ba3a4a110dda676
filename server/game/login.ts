import type { Answers } from '../Answers';
import type { Answering, Line } from './Line';
import { answeringWith } from './Line';
import type { Realm } from './Realm';

/** The login server: account, token, choice or creation of a role. */
export function loginAnswers(realm: Realm, line: Line): Answering {
  const { accounts, refusals, zone } = realm;
  let account = '';
  const answers: Answers = {
    '1.1': () => line.send('1.2', { dwRet: 0 }),
    '1.14': ({ comesback, pageid, szAccount, szPassMd5Str }) => {
      const isElsewhere = comesback && accounts.isPlayedBeside(pageid, szAccount);
      const dwRet = refusals['1.3'] ?? (!szAccount ? -1 : isElsewhere ? -4 : 0);
      if (dwRet) return line.send('1.3', { dwRet });
      account = szAccount;
      const arRoles = accounts
        .rolesOf(account)
        .map(({ id, name }) => ({ i64OnlyID: id, szName: name, nOrigSvrID: zone.id }));
      line.send('1.3', { arRoles, dwAimSvrID: zone.id });
      const { token, check } = accounts.issue(account, szPassMd5Str, pageid);
      line.send('1.8', { logintoken: token, tokencheck: check });
    },
    '1.9': ({ sex, szName }) => {
      if (!account) return;
      const made = accounts.create(account, szName, sex);
      if (typeof made === 'number') line.send('1.10', { errorcode: made, szPlayerName: szName });
      else line.send('1.10', { szPlayerName: made.name, dwOnlyId: made.id, createtime: made.created });
    },
    '1.6': ({ szName, onlyId }) => {
      const role = accounts.rolesOf(account).find(({ id, name }) => (Number(onlyId) ? id === onlyId : name === szName));
      const nErrorCode = refusals['1.7'] ?? (role ? 0 : 1);
      if (!role || nErrorCode) return line.send('1.7', { nErrorCode: nErrorCode || 1 });
      line.send('1.7', { dwUserOnlyId: role.id, gamesvr_id_type: zone.id, szName: role.name });
    },
  };
  return answeringWith(answers);
}
