import type { ManagerBase } from '#game';
import { ActivityType, MapActType, ModeField, SysRef } from '#game';

const TAB = 1;

/** Where the stages of the practice are fought. */
export class CardPracField extends ModeField {
  /** Nobody can make lent heroes stronger. */
  override readonly help = { hint: '英雄是借来的，换几位、换个站法再试' };

  protected override get playsType(): number {
    return MapActType.CARD_PRAC;
  }
  /** It is a tab of its event's window. */
  protected override get home(): ManagerBase | null {
    return null;
  }

  /** Back to the way through the chapter. */
  override checkCloseFieldRelative(openPanel = true): void {
    super.checkCloseFieldRelative(openPanel);
    if (openPanel) SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, TAB);
  }
}
