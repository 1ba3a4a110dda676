/*
 * Offers runes for one place on a hero, next to the one worn there, and turns the choice into a
 * request. Sending doesn't close the panel: it closes when 3.61 or 3.78 arrives with a `thecode`
 * of zero, so after any other code the player can choose again.
 */
import type { Offer } from '#game';
import { CardTool, ChoicePanel, StrTools, SysRef } from '#game';
import { fuwenbeibaoUI } from '#views';
import type { Rune } from './Rune';
import type { RuneChoice } from './runeChoices';
import { runeChoice, runeChoices } from './runeChoices';

/** A place on a hero, and what it wears there. */
interface RunePlace {
  readonly cardonlyid: number;
  readonly pos: number;
  readonly rune: Rune | null;
}

const TITLE = 2208; // 符文

/** Chooses a rune for a place of a hero. */
export class RuneBagPanel extends ChoicePanel<RunePlace, RuneChoice, fuwenbeibaoUI> {
  constructor() {
    super(fuwenbeibaoUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '3.61': ({ thecode }) => !thecode && this.closeMe(),
      '3.78': ({ thecode }) => !thecode && this.closeMe(),
    });
  }

  showMe(place: RunePlace): void {
    this.open(place);
  }

  protected get title(): string {
    return StrTools.getLocalText(TITLE);
  }

  protected get offer(): Offer<RuneChoice> {
    const { cardonlyid, rune } = this._info;
    const worn = rune && runeChoice(rune);
    return { worn, choices: runeChoices(), gainOf: SysRef.cardRune.gainsFor(CardTool.getCard(cardonlyid), worn) };
  }

  /**
   * Null means that the place should be empty: 3.77 takes off what is worn, and nothing is sent if
   * the place was empty already.
   */
  protected put(choice: RuneChoice | null): void {
    const { cardonlyid, pos, rune } = this._info;
    if (choice) this.sendRpcNotice('3.60', { amuletonlyid: choice.item.onlyid, cardonlyid, pos });
    else if (rune) this.sendRpcNotice('3.77', { amuletonlyid: rune.onlyid, cardonlyid });
  }
}
