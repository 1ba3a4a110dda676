import type { Answering, Line } from './Line';
import { answeringWith } from './Line';
import type { Realm } from './Realm';
import type { Role } from './Role';

/** The game server: a role comes in, gets all that is its own, and plays. */
export function playAnswers(realm: Realm, line: Line): Answering {
  let role: Role | null = null;
  const own = answeringWith({
    '1.4': ({ token, tokencheck, dwUserOnlyId }) => {
      const admitted = realm.accounts.admit(token, tokencheck, String(dwUserOnlyId));
      const nErrorCode = admitted ? (realm.refusals['1.5'] ?? 0) : 1;
      line.send('1.5', { nErrorCode });
      if (!admitted || nErrorCode) return line.close();
      role = admitted;
      role.enter(line);
    },
    // The client is ready, and says so twice: there is nothing to answer.
    '2.5': () => {},
    '2.48': ({ sendtime }) => line.send('2.49', { sendtime }),
    '2.49': ({ sendtime }) => role?.unseen.seen(Number(sendtime)),
  });
  return (cmd, body) => own(cmd, body) || !role || role.answer(cmd, body);
}
