/*
 * Names the kind of play for beast fights and brings the player back from them. handleChlgRet
 * takes chapter and event from the main manager, closes the field, opens the map and last the
 * result panel; without info it does nothing.
 */
import type { ManagerBase } from '#game';
import { ItemTool, MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { ShanHaiJingTravelRwd } from '../ShanHaiJingTravelRwd';

/** Where beasts are fought. */
export class ShanHaiJingBeastField extends ModeField {
  protected override get playsType(): number {
    return MapActType.SHANHAIJING_BEAST;
  }
  protected override get home(): ManagerBase {
    return SysRef.shanHaiJing;
  }

  /** The player stands in the chapter again, and reads there how it went. */
  override handleChlgRet(info: pbQueryFightResultRet | null): void {
    if (!info) return;
    const { shanHaiJing } = SysRef;
    const { lastEnterChapter: chapter, lastEvent: event } = shanHaiJing;
    // Read before the field is closed, since the map opens only if the field was open until now.
    const { isOpen } = this;
    if (event) this.checkCloseFieldRelative(false);
    if (isOpen) shanHaiJing.open({ chapter });
    if (event)
      ShanHaiJingTravelRwd.getMe().openWithInfo({ rewards: ItemTool.srv2Client(info.items), win: info.win, event });
  }
}
