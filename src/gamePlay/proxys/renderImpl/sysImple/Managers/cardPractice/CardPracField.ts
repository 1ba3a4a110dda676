import { ActivityType, CombatFieldBase, MapActType, SysRef } from '#game';

const TAB = 1;

/** Where the stages of the practice are fought. */
export class CardPracField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    const { combatChlgManager } = SysRef;
    combatChlgManager.registerChlgField(MapActType.CARD_PRAC, this);
    combatChlgManager.registerChlgRetListener(MapActType.CARD_PRAC, this, this.handleChlgRet);
  }

  /** Back to the way through the chapter. */
  override checkCloseFieldRelative(openPanel = true): void {
    super.checkCloseFieldRelative(openPanel);
    if (openPanel) SysRef.newCardFrame.jumpToBottomView(ActivityType.NEW_CARD, TAB);
  }
}
