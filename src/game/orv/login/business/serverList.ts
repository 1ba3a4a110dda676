import { hideSecrets, host } from '#engine';
import { Framework } from '#src/kelto/framework/Framework';
import { Global } from '#src/kelto/framework/Global';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { Logger } from '#src/kelto/tools/log/Logger';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { LoginInfo } from './LoginInfo';
import type { ServerList } from './ServerRecord';
import { readServerList } from './ServerRecord';

/** Lists of the server-list service: the account's servers, recommended ones, those for tests, or a page of all. */
type ListType = 'his' | 'rec' | 'test' | (string & {}) | number;

/** Asks for a list. `error` runs when there is none to be had. */
export function querySrvList(
  type: ListType,
  success: (list: ServerList) => void,
  error?: (() => void) | null,
  versionType = -1,
): void {
  const fail = (text: string): void => {
    tell(text);
    error?.();
  };
  ask(
    { type, ...versionOf(versionType) },
    (answer) => {
      let list: ServerList;
      try {
        list = readServerList(JSON.parse(answer));
      } catch {
        return fail(`querySrvList JSON.parse:${answer.slice(0, 300)}`);
      }
      success(list);
    },
    (message) => fail(`querySrvList:${message}`),
  );
}

/** 1 when this server may be entered now, 0 when not. */
export function queryServerCanLogin(serverid: number, done: (can: number) => void): void {
  ask(
    { type: 'canlogin', serverid },
    (answer) => done(Number(answer)),
    () => done(Number.NaN),
  );
}

/** The account has played there. */
export function postLoggedSrv(): void {
  ask({ type: 'logged', serverid: LoginInfo.sid }, () => {});
}

function ask(query: object, done: (answer: string) => void, failed?: (message: string) => void): void {
  const { qidWithOS, mpf, appID } = LoginInfo;
  const { bundleid } = GameArgs.args;
  const whole = { account: qidWithOS, mpf, ...query, cver: Global.CVER, gameid: appID, bundleid };
  SimAPI.sendURLRequest(GameArgs.urlServerList, whole, 'text', (answer) => done(`${answer}`), failed);
}

function versionOf(asked: number): { versionType?: number } {
  const pf = PfApi.getMe();
  if (!pf.canSwitchVersion) return {};
  return { versionType: GameArgs.args.isAudit ? 0 : asked >= 0 ? asked : pf.getVersionType() };
}

function tell(text: string): void {
  const shown = hideSecrets(text);
  Logger.getMe().error(shown);
  if (Framework.getMe().isDebug) host.alert(shown);
}
