/*
 * Turns a hero's places and the runes in them into the seats of a page, and the player's choice
 * into a request. What is worn is read from the card's data through runesOf at each call, so no
 * copy is kept here that could fall behind. put only sends; the page is drawn again later, on
 * runesChanged.
 */
import type { Card, Seat, Step } from '#game';
import { OpenGridTpl, SysRef, WornPage } from '#game';
import { fuwenyeUI } from '#views';
import { runesOf } from './RuneManager';
import { RuneSkillPanel } from './RuneSkillPanel';
import { RuneTips } from './RuneTips';
import type { RuneChoice } from './runeChoices';
import { runeChoice, runeChoices } from './runeChoices';
import { stepFor } from './runeSteps';

const { rune: RUNES } = OpenGridTpl.TYPE;

/** The runes that a hero wears. */
export class CardRune extends WornPage<RuneChoice, fuwenyeUI> {
  constructor() {
    super(fuwenyeUI, { tag: 'node20', place: 5, label: '符文', ground: 'ui/yingxiong/heroRune.webp' });
  }

  protected override initManager(): void {
    this.followOpen({ runesChanged: this.refreshLater });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnSkill.on('click', this, () => RuneSkillPanel.getMe().openMe());
    this._ui.btnForge.on('click', this, () => SysRef.runeForge.openMe());
  }

  protected seatsOf(card: Card): readonly Seat<RuneChoice>[] {
    return OpenGridTpl.queryAllGrid(RUNES).map((place) => {
      // A rune's pos is compared with the gid of a place, not with its index in the list.
      const rune = runesOf(card.Data).find(({ pos }) => pos === place.gid);
      return {
        worn: rune ? { ...runeChoice(rune), explain: () => RuneTips.getMe().open(rune) } : null,
        closed: OpenGridTpl.opensAt(card, place),
        dot: !!rune && !!stepFor(rune).dot,
      };
    });
  }

  /** A skill that two of them have counts once. */
  protected override together(_card: Card, things: readonly RuneChoice[]) {
    return {
      attrs: things.flatMap(({ attrs }) => attrs),
      skills: things.flatMap(({ item }) => item.skills),
    };
  }
  protected override kindOf(): unknown {
    return RUNES;
  }
  protected override idOf({ item }: RuneChoice): unknown {
    return `${item.onlyid}`;
  }
  /** Those with the same skill compete: the best of each count. */
  protected override suitOf({ item }: RuneChoice): number {
    // Only the first skill decides, and a rune without skills gives 0.
    return item.skills[0]?.dwBaseId ?? 0;
  }

  protected choicesFor(): readonly RuneChoice[] {
    return runeChoices();
  }

  /**
   * A choice is sent as 3.60 even where another rune is worn, with no 3.77 before it. Null takes
   * off what is worn there, and for an empty place sends nothing.
   */
  protected put({ OnlyID: cardonlyid, Data }: Card, pos: number, choice: RuneChoice | null): void {
    const worn = runesOf(Data).find((rune) => rune.pos === pos);
    if (choice) this.sendRpcNotice('3.60', { amuletonlyid: choice.item.onlyid, cardonlyid, pos });
    else if (worn) this.sendRpcNotice('3.77', { amuletonlyid: worn.onlyid, cardonlyid });
  }

  /**
   * Here seat is an index into the list of places, whereas put finds its rune by pos.
   */
  protected override sourceOf(seat: number): number {
    return OpenGridTpl.queryAllGrid(RUNES)[seat]?.getwayItemID ?? 0;
  }

  protected override stepOf(_card: Card, _seat: number, { item }: RuneChoice): Step {
    return stepFor(item);
  }
}
