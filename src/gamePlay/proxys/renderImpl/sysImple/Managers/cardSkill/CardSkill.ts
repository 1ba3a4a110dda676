/*
 * Shows the skills that a hero learns in extra places, and sends the requests to learn or raise
 * them. Drawing a card fills the places, then shows either the learned skill with its next level
 * or the skills that an empty place can take. Both ways end in one offer, which the two buttons
 * use alike. The chosen place and the offer are the state that ties drawing, choosing and learning
 * together.
 */
import type { Card } from '#game';
import { CardSkillTpl, CardTool, HeroPage } from '#game';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { yingxiongjuexueUI } from '#views';
import { SkillReset } from './SkillReset';
import { costOf, isPayable, nextOf, placesOf, skillsToLearn, wordsOf } from './skillPlaces';

/**
 * The code in the answer to "3.97" that means success. The answer to "3.99" uses 0 for that.
 */
const LEARNED = 6;
const onPaper = (text: string): string => formatHTML(text, '#242424', 22);

/** The page of skills that a hero learns besides its own. */
export class CardSkill extends HeroPage<yingxiongjuexueUI> {
  /** The place chosen. */
  pos = 0;
  private _shown: Card | null = null;
  /** What an empty place can take. */
  private _offers: readonly CardSkillTpl[] = [];
  /** What the button gives: the chosen skill, or the next level of a learned one. */
  private _next: CardSkillTpl | null = null;

  constructor() {
    super(yingxiongjuexueUI, { tag: 'node3', label: '绝学', dot: 206, ground: 'ui/yingxiong/heroSkills.webp' });
  }

  protected override initManager(): void {
    // Adds what learned skills give back to the returns of a hero. Each skill counts by its
    // present level, and one without a row in the table adds nothing.
    CardTool.bindReturns(({ tskill }) =>
      tskill
        .flatMap(({ lev, skillid }) => CardSkillTpl.queryByIDNLevel(skillid, lev)?.itemRecovery ?? [])
        .map(({ type, value }) => ({ dwBaseId: type, dwCount: value })),
    );
    this.follow({
      '3.97': ({ thecode }) => thecode === LEARNED && this.playEff(),
      '3.99': ({ thecode }) => thecode === 0 && this.playEff(),
    });
  }

  protected override initPanel(): void {
    const { btnLearn, btnReset, btnUp, listPlace, listSkill } = this._ui;
    listPlace.on('select', this, this._choosePlace);
    listSkill.on('select', this, (index: number) => this._offer(this._offers[index] ?? null));
    btnLearn.on('click', this, this._learn);
    btnUp.on('click', this, this._learn);
    btnReset.on('click', this, () => {
      const { skill } = this._place();
      if (skill) SkillReset.getMe().showPanel(skill);
    });
  }

  /**
   * Looks at all places of the card it is given, not at the one drawn, so it works for heroes who
   * are not shown.
   */
  override checkTip(card: Card): boolean {
    return placesOf(card).some(({ dot }) => dot);
  }

  /** Places may have opened. */
  checkGridOpen(): void {
    this.refresh();
  }

  /** A skill was learned or raised. */
  playEff(): void {
    if (this.isOpen) this.shine();
  }

  protected renderCard(card: Card): void {
    const { _ui } = this;
    // Another hero begins at the first place. Drawing the same one again, after learning for
    // instance, keeps the chosen place.
    if (card !== this._shown) this.pos = 0;
    this._shown = card;
    _ui.listPlace.array = placesOf(card);
    _ui.listPlace.selectedIndex = this.pos;
    const { closed, skill } = this._place();
    _ui.labClosed.text = closed;
    _ui.boxOpen.visible = !closed;
    _ui.listSkill.visible = !skill;
    _ui.boxLearned.visible = !!skill;
    _ui.labNextLevel.visible = !!skill;
    _ui.btnReset.visible = !!skill;
    _ui.btnUp.visible = !!skill;
    _ui.btnLearn.visible = !skill;
    if (skill) {
      const words = wordsOf(skill);
      _ui.icnLearned.dataSource = { baseInfo: words, act: true };
      _ui.labLearned.text = `${words.name} ${skill.lev}级`;
      _ui.htmlLearned.innerHTML = onPaper(words.effDesc);
      // A learned skill offers its next level. Where there is none, the offer is empty and labTop
      // takes its place.
      this._offer(nextOf(skill));
      return;
    }
    this._offers = skillsToLearn(card);
    _ui.listSkill.array = this._offers.map((offer) => ({ baseInfo: wordsOf(offer), act: true }));
    // The list may have no choice yet, which is -1; the first skill is then chosen. An earlier
    // choice is kept.
    _ui.listSkill.selectedIndex = Math.max(0, _ui.listSkill.selectedIndex);
    this._offer(this._offers[_ui.listSkill.selectedIndex]);
  }

  /**
   * Works the places out anew at each call, so it follows the hero's present skills. A card must
   * have been drawn before.
   */
  private _place() {
    return placesOf(this._shown!)[this.pos];
  }

  private _choosePlace(pos: number): void {
    // Drawing sets the chosen index too. Leaving out the place that is chosen already keeps this
    // from drawing once more; -1 means that nothing is chosen.
    if (pos < 0 || pos === this.pos) return;
    this.pos = pos;
    this.refresh();
  }

  private _offer(next: CardSkillTpl | null): void {
    const { _ui } = this;
    // Stored even when empty, so that the buttons cannot use the offer of a place shown before.
    this._next = next;
    _ui.boxNext.visible = !!next;
    _ui.labTop.visible = !next;
    if (!next) return;
    _ui.labNext.text = wordsOf(next).name;
    _ui.htmlNext.innerHTML = onPaper(wordsOf(next).effDesc);
    _ui.boxCost.setItem(costOf(next));
  }

  private _learn(): void {
    const { _next: next, _shown: card, pos } = this;
    // Nothing is sent without an offer, a card and the means to pay.
    if (!next || !card || !isPayable(next, true)) return;
    const { OnlyID: cardonlyid } = card;
    // A filled place is raised by its position alone, while an empty one must also name the skill
    // to put there.
    if (this._place().skill) this.sendRpcNotice('3.99', { cardonlyid, pos });
    else this.sendRpcNotice('3.97', { cardonlyid, pos, itemid: next.id });
  }
}
