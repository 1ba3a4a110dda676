import type { Card, Seat, Step } from '#game';
import { CardPanel, OpenGridTpl, SysRef, WornPage } from '#game';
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
    this.followOpen({ runesChanged: this.refreshLater, petRefresh: this.refreshLater });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnSkill.on('click', this, () => RuneSkillPanel.getMe().openMe());
    this._ui.btnForge.on('click', this, () => SysRef.runeForge.openMe());
  }

  protected seatsOf(card: Card): readonly Seat<RuneChoice>[] {
    return OpenGridTpl.queryAllGrid(RUNES).map((place) => {
      const rune = runesOf(card.Data).find(({ pos }) => pos === place.gid);
      return {
        worn: rune ? { ...runeChoice(rune), explain: () => RuneTips.getMe().open(rune) } : null,
        closed: OpenGridTpl.opensAt(card, place),
        dot: CardPanel.getMe().checkTipRunePos(card, place.gid) || (!!rune && !!stepFor(rune).dot),
      };
    });
  }

  protected choicesFor(): readonly RuneChoice[] {
    return runeChoices();
  }

  protected put({ OnlyID: cardonlyid, Data }: Card, pos: number, choice: RuneChoice | null): void {
    const worn = runesOf(Data).find((rune) => rune.pos === pos);
    if (choice) this.sendRpcNotice('3.60', { amuletonlyid: choice.item.onlyid, cardonlyid, pos });
    else if (worn) this.sendRpcNotice('3.77', { amuletonlyid: worn.onlyid, cardonlyid });
  }

  protected override sourceOf(seat: number): number {
    return OpenGridTpl.queryAllGrid(RUNES)[seat]?.getwayItemID ?? 0;
  }

  protected override stepOf(_card: Card, _seat: number, { item }: RuneChoice): Step {
    return stepFor(item);
  }
}
