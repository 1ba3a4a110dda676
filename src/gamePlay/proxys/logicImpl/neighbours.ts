import { SysRef } from '../renderImpl/sysImple/SysRef';

/** Managers that the player's data speaks to, as soon as there are such. */
interface Neighbours {
  readonly bagManager?: { checkTipUse(): void };
  readonly cardBagManager?: { maxStar: number };
  readonly othersManager?: { changeWealth?(type: number, change: number): void };
  readonly soundCtrl?: { playEffectSound(name: string): void };
  readonly equipMarkManager?: { readEntryAndMark(item: object): void; delMarkInfo(id: number | string): void };
}

export const neighbours = SysRef as Neighbours;
