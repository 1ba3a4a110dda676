import { localStore } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';

/**
 * The server numbers the draws of each kind, and tells the last one again at the next login, in case that the connection
 * was lost before it could be seen. Each is shown once.
 */
export function isNewResult(draw: number, kind: string): boolean {
  if (!draw) return true;
  const key = `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.${kind}Shown`;
  if (Number(localStore.get(key)) === draw) return false;
  localStore.set(key, `${draw}`);
  return true;
}
