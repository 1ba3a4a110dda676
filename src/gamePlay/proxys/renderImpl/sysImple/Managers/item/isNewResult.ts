import { localStore, onReset, timer } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';

/** Ms until even the longest effect has shown what was drawn. */
const EFFECT = 10_000;

/** The last draws that this page has heard of, by kind. */
const heard = new Map<string, number>();

/**
 * The server numbers the draws of each kind, and tells the last one again at the next login, in case that the connection
 * was lost before it could be seen. Each is shown once; who closes the page during its effect sees it on the next one.
 */
export function isNewResult(draw: number, kind: string): boolean {
  if (!draw) return true;
  const key = `${LoginInfo.sid}${LoginInfo.qid}${MyLogicData.roleOnlyId}.${kind}Shown`;
  if (heard.get(key) === draw || Number(localStore.get(key)) === draw) return false;
  heard.set(key, draw);
  timer.once(EFFECT, { key }, () => localStore.set(key, `${draw}`));
  return true;
}

onReset(() => heard.clear());
