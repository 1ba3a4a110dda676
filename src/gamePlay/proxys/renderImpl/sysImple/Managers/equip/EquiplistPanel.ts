/*
 * Fills a choice list with the bag's gear for one slot of a hero and turns the player's pick into
 * a request. The slot that the panel was opened with decides the title, the candidates and the
 * worn piece they are compared to. Choices come from gearChoices, and what each would change from
 * cardEquipManager. Requests name the current hero of CardPanel.
 */
import type { Offer } from '#game';
import { CardPanel, CardTpl, ChoicePanel, carryGem, FuncOpenTpl, StrTools, SysRef } from '#game';
import { zhuangbeigenghuanUI } from '#views';
import type { Gear } from './Gear';
import { TREASURE } from './gearAttrs';
import type { GearChoice } from './gearChoices';
import { choiceOf, gearChoices } from './gearChoices';

/** A slot of a hero, and what it wears there. */
interface Slot {
  readonly index: number;
  readonly equip: Gear | null;
  /** The hero's template. */
  readonly cardid: number;
}

const TREASURES = 49;
const CHOOSE = 1202; // 选择
const CHOOSE_GEAR = 1203; // 选择装备

/** All gear of the bag that fits a slot, with what it would change. */
export class EquiplistPanel extends ChoicePanel<Slot, GearChoice, zhuangbeigenghuanUI> {
  constructor() {
    super(zhuangbeigenghuanUI);
  }

  protected get title(): string {
    if (this._info.index !== TREASURE) return StrTools.getLocalText(CHOOSE_GEAR);
    const name = FuncOpenTpl.queryByID(TREASURES)?.funcName;
    return name ? `${name}${StrTools.getLocalText(CHOOSE)}` : '';
  }

  protected get offer(): Offer<GearChoice> {
    const { cardid, equip, index } = this._info;
    // An unknown cardid falls back to the current hero's template, then to camp -1, which no mark
    // matches, as marks count from 0 up.
    const hero = CardTpl.queryByID(cardid) ?? CardPanel.getMe().card?.Tpl ?? { camp: -1 };
    const worn = equip && choiceOf(equip, hero.camp);
    const gainOf = SysRef.cardEquipManager.gainsFor(CardPanel.getMe().card, worn);
    return { worn, choices: gearChoices(index, hero), gainOf };
  }

  /** Closes when the server agrees. */
  protected put(choice: GearChoice | null): void {
    const cardonlyid = CardPanel.getMe().currID;
    if (choice) {
      carryGem(cardonlyid, this._info.index, choice.item);
      this.sendRpcNotice('3.6', { i64WearId: choice.item.i64ItemID, cardonlyid });
    } else if (this._info.equip) {
      this.sendRpcNotice('3.7', { itemid: this._info.equip.i64ItemID, cardonlyid });
      // Taking off closes the panel at once, without waiting for the answer.
      this.closeMe();
    }
  }
}
