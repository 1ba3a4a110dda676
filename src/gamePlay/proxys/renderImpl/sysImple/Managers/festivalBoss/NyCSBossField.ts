import type { ManagerBase } from '#game';
import { ActivityType, MapActType, ModeField, SysRef } from '#game';

const TAB = 110;

/** Where the boss of the lantern fair is fought. */
export class NyCSBossField extends ModeField {
  protected override get playsType(): number {
    return MapActType.NYCSBOSSRANK;
  }
  protected override get home(): ManagerBase {
    return SysRef.newCardFrame;
  }

  override get damageTold(): number {
    return SysRef.newCardFrame.nyCSBoss?._dmg ?? 0;
  }

  /** Back to the boss, not to the window's first tab. */
  override checkCloseFieldRelative(openPanel = false): void {
    const { isOpen } = this;
    super.checkCloseFieldRelative(false);
    if (isOpen || openPanel) SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, TAB);
  }
}
