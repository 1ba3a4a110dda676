import type { ManagerBase } from '#game';
import { SysRef } from '#game';

/** Closes what only officers see, when the player is none any more. Panels hear of that by "clanupdated". */
export function closeToMembers(panel: ManagerBase): void {
  if (!SysRef.myClanData.ClanPower) panel.closeMe();
}
