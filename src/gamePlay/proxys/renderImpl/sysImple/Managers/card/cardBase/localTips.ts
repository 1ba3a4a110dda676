import { localStore } from '#engine';
import { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';

interface Saved {
  readonly tip?: boolean;
  /** Ms. */
  readonly time?: number;
}

const DAY = 86_400_000;
const keyOf = (name: string): string => `${MyLogicData.roleOnlyId}-${name}`;
const now = (): number => MyLogicData.data.srvSysSec * 1000;

/** A hint that the player has seen for today; the next day it is on again. */
export function getLocalTip(name: string): boolean {
  const saved = localStore.getJSON(keyOf(name)) as Saved | null;
  if (!saved || saved.tip) return true;
  if (now() < new ServerDate(saved.time ?? 0).startOfDay().ms + DAY) return false;
  saveLocalTip(name, true);
  return true;
}

export function saveLocalTip(name: string, tip: boolean): void {
  localStore.setJSON(keyOf(name), { tip, time: now() });
}
