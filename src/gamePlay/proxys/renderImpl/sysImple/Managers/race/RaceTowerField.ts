/*
 * Ties camp tower battles to their manager: the play type marks them, and each result goes to
 * openRwd, which shows the prizes kept there.
 */
import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';

/** Where the floors of camp towers are fought for. */
export class RaceTowerField extends ModeField {
  protected override get playsType(): number {
    return MapActType.RACETOWER;
  }
  protected override get home(): ManagerBase {
    return SysRef.raceTower;
  }

  override handleChlgRet({ insid, win }: pbQueryFightResultRet): void {
    SysRef.raceTower.openRwd(win, insid);
  }
}
