import { ActivityType, ManagerBase, SysRef } from '#game';

/** Tells whether runes are ranked at the moment: rolling them again costs less then. */
export class GodStoneRankManager extends ManagerBase {
  get actIsOpen(): boolean {
    return SysRef.bottomViewManager.isOpeningByMainId(ActivityType.FW_DS);
  }
}
