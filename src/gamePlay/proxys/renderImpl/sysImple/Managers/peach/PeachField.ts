/*
 * Ties the peach battles to the garden's play type and home screen, and quiets the garden's
 * reminder after a defeat.
 */
import type { InsTpl, ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';

/** Where peaches are fought for. */
export class PeachField extends ModeField {
  protected override get playsType(): number {
    return MapActType.PEACH;
  }
  protected override get home(): ManagerBase {
    return SysRef.peach;
  }

  override handleChlgRet(result: pbQueryFightResultRet, row: InsTpl): void {
    // A nonzero thecode is no defeat, so the reminder stays on then.
    if (result.thecode === 0 && !result.win) SysRef.peach.tip = false;
    super.handleChlgRet(result, row);
  }
}
