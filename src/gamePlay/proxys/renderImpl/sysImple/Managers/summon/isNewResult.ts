import { localStore } from '#engine';
import { MyLogicData } from '#game';
import { LoginInfo } from '../../../../../../game/orv/login/business/LoginInfo';

/**
 * The server numbers the draws, and tells the last one again at the next login, in case that the connection was lost
 * before it could be seen. Each is shown once.
 */
export function isNewResult(draw: number): boolean {
  if (!draw) return true;
  const key = `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.drawShown`;
  if (Number(localStore.get(key) ?? 0) >= draw) return false;
  localStore.set(key, `${draw}`);
  return true;
}
