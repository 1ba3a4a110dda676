import { SysRef } from '../renderImpl/sysImple/SysRef';
import type { ReportEvent } from './DataReporter';

/** Managers that the player's data speaks to, as soon as there are such. */
interface Neighbours {
  readonly actEntranceManager?: { createRoleData?(event: ReportEvent): void };
  readonly badgeManager?: { getBadgeTpl(id: number, lev: number): { quality: number; type: number } | null };
  readonly bagManager?: { checkTipUse(): void };
  readonly cardBagManager?: { maxStar: number };
  readonly equipMarkManager?: { readEntryAndMark(item: object): void; delMarkInfo(id: number | string): void };
  readonly othersManager?: { changeWealth?(type: number, change: number): void };
  readonly reChargeData?: { readonly Total: number };
  readonly soundCtrl?: { playEffectSound(name: string): void };
}

export const neighbours = SysRef as Neighbours;
