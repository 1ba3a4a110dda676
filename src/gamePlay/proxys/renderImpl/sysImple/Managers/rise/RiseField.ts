/*
 * Keeps the hero and its star while a tribulation is fought, and registers itself for battles of
 * type RISE and their results. On closing, it goes back to the hero's page and, if the star has
 * grown, shows the new realm.
 */
import type { Card } from '#game';
import { CardFormatType, CardPanel, CardTool, CombatFieldBase, MapActType, SysRef } from '#game';
import { RealmPanel } from './RealmPanel';

/** Where a hero meets its tribulation. */
export class RiseField extends CombatFieldBase {
  /** Who fights. */
  private _card: Card | null = null;
  /** Its star before the fight. */
  private _star = 0;

  set card(card: Card | null) {
    this._card = card;
    this._star = card?.Star ?? 0;
    if (!card) return;
    const { OnlyID: cardonlyid } = card;
    // The id is held by the closures themselves, so that both still work once closing has cleared
    // the card.
    this.fightAgain = () => this.sendRpcNotice('7.22', { cardonlyid });
    this.advice = { cardFormatManager: () => SysRef.riseFormatMan.openChlgID(CardFormatType.RISE, cardonlyid) };
  }

  protected override initManager(): void {
    super.initManager();
    const { combatChlgManager } = SysRef;
    combatChlgManager.registerChlgField(MapActType.RISE, this);
    combatChlgManager.registerChlgRetListener(MapActType.RISE, this, this.handleChlgRet);
  }

  /** Back to the hero, who may have become another one. */
  protected override afterClose(): void {
    super.afterClose();
    // Both are read first, because setting the card to null also resets the star to 0.
    const { _card: card, _star: star } = this;
    this.card = null;
    if (!card) return;
    CardPanel.getMe().openCardTabs(card.OnlyID, 0);
    const now = CardTool.getCard(card.OnlyID);
    if (now && now.Star > star) RealmPanel.getMe().show(now);
  }
}
