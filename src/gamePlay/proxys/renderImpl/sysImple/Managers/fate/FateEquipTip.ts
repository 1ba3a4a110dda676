/*
 * Swaps a worn charm for another that fits the same cell. The panel opens only for a charm that
 * some hero wears. Hero and cell are looked up again for each offer and each put, and the request
 * itself goes through the fate manager.
 */
import type { Offer } from '#game';
import { ChoicePanel, SysRef } from '#game';
import { yunshigenghuanUI } from '#views';
import type { Charm, CharmChoice } from './Charm';
import { choiceOf } from './Charm';

/** Another charm in the place of one that a hero wears. */
export class FateEquipTip extends ChoicePanel<Charm, CharmChoice, yunshigenghuanUI> {
  constructor() {
    super(yunshigenghuanUI);
  }

  openCharm(charm: Charm): void {
    if (SysRef.fateManager.store.wearerOf(charm.onlyId)) this.open(charm);
  }

  protected get title(): string {
    return '更换运势';
  }

  protected get offer(): Offer<CharmChoice> {
    const { _info: charm, _place: place } = this;
    const { fateManager } = SysRef;
    const worn = choiceOf(charm);
    const choices = fateManager.choicesOf(place.card, place.cell);
    return { worn, choices, gainOf: fateManager.gainsFor(place.card, worn) };
  }

  protected put(choice: CharmChoice | null): void {
    const { card, cell } = this._place;
    // No choice, or no wearer found any more, leads to reqTakeOff, which sends nothing for a charm
    // that nobody wears.
    if (choice && card) SysRef.fateManager.reqtTakeOn(choice.item.onlyId, cell, card.OnlyID);
    else SysRef.fateManager.reqTakeOff(this._info.onlyId);
    this.closeMe();
  }

  /**
   * Ids are compared as text, so two forms of one id still match. The cell is 0 when there is no
   * wearer.
   */
  private get _place() {
    const { onlyId } = this._info;
    const card = SysRef.fateManager.store.wearerOf(onlyId);
    const worn = card?.Data.fates?.find((each) => `${each.onlyId}` === `${onlyId}`);
    return { card, cell: worn?.cellIndex ?? 0 };
  }
}
