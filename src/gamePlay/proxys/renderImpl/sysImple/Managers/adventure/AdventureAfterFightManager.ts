import { ActivityType, ManagerBase, SysRef } from '#game';

const BOARD = 65;

/** Has no panel: whoever comes from a battle is led back to the board, in the festival that runs. */
export class AdventureAfterFightManager extends ManagerBase {
  override openMe(): boolean {
    const { festActManager, festBAct } = SysRef;
    if (festActManager.actIsOpen) festActManager.jumpToBottomView(ActivityType.FEST, BOARD);
    else if (festBAct.actIsOpen) festBAct.jumpToBottomView(ActivityType.FEST_ACT2, BOARD);
    return false;
  }
}
