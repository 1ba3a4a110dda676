import type { Card } from '#game';
import { CardPanel, CombatFieldBase, MapActType, SysRef } from '#game';

/** Where a hero meets its tribulation. */
export class RiseField extends CombatFieldBase {
  /** Who fights. */
  card: Card | null = null;

  protected override initManager(): void {
    super.initManager();
    const { combatChlgManager } = SysRef;
    combatChlgManager.registerChlgField(MapActType.RISE, this);
    combatChlgManager.registerChlgRetListener(MapActType.RISE, this, this.handleChlgRet);
  }

  /** Back to the hero, who may have become another one. */
  protected override afterClose(): void {
    super.afterClose();
    const { card } = this;
    this.card = null;
    if (card) CardPanel.getMe().openCardTabs(card.OnlyID, 0);
  }
}
