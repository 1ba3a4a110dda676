/*
 * Runs the dialog in which a player picks a deputy for one place of a hero, and tells other code
 * whether a hero serves or is served. showPlace notes the hero, the place and who sits there; taps
 * change just the local choice, and UpdataInfo redraws the dialog from these fields. Saving or
 * removing sends a request, and the new seating arrives in 2.88, which goes to Deputies. Places
 * count from 1 in the dialog's own fields, but from 0 in messages and sisCards.
 */
import type { Card, Reply } from '#game';
import {
  CardTool,
  CardTpl,
  GameAction,
  ManagerBase,
  SendMsgTools,
  SkillTpl,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { formatHTML, replaceAllColors } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { fujiang1UI } from '#views';
import { CardFukushoTips } from './CardFukushoTips';
import { canBecomeSisCard, fittingHeroes, sisCardMinStar, sortCandidates, wantedWords } from './candidates';
import { Deputies } from './Deputies';
import { bondOf, gainsOf } from './deputyGains';
import { showBond } from './showBond';

const CHOSEN = 1131; // 副将：&0&
const NOBODY = 1134; // 尚未选择副将
const MIN_STAR = 1135; // 副将需要达到&0&星
const ACTIVE = '#147558';
const NOT_YET = '#6B6B6B';

/** Knows which heroes serve others, and seats them: the dialog of one place. */
export class CardFukushoGrid extends ManagerBase<fujiang1UI> {
  private readonly _deputies = new Deputies();
  private _card: Card | null = null;
  /** From 1 on. */
  private _pos = 1;
  /** Who sat there when the dialog opened, and who is chosen; 0 is nobody. */
  private _sisOnlyId = 0;
  private _onlyId = 0;
  /**
   * Handed on to CardFukushoTips, where tier - 1 is the row marked as the present one; 0 marks
   * none.
   */
  private _tier = 0;
  /**
   * Kept in the order shown, because a tapped index is looked up here.
   */
  private _candidates: readonly Card[] = [];
  /** The player has asked for a change of this place. Heroes set free elsewhere are answered alike. */
  private _isAsked = false;

  constructor() {
    super(fujiang1UI);
  }

  protected override initManager(): void {
    this.follow({
      '2.88': (body) => this._deputies.set(body),
      '3.46': ({ cardinfo }) => this._deputies.grown(cardinfo?.cardonlyid ?? 0),
      cardAttrChange: ({ onlyid }) => this._deputies.grown(onlyid),
      '2.90': ({ thecode }: Reply<'2.90'>) => this._answered('2.90', thecode),
      '2.92': ({ thecode }: Reply<'2.92'>) => this._answered('2.92', thecode),
    });
    this.followOpen({
      updateCardState: this.UpdataInfo,
      petRefresh: this.UpdataInfo,
      formatrefresh: this.UpdataInfo,
      cardrefresh: this.UpdataInfo,
    });
  }

  // --- For all who use heroes up or move them
  isSISCard(onlyId: number, tip = false): boolean {
    // Answered from the map that the last 2.88 filled. With tip the player is asked whether to end
    // the service, but the result is true whatever the reply, so a caller has to stop there.
    return this._deputies.serves(onlyId, tip);
  }
  canHasSisCard(onlyId: number, tip = false): boolean {
    // Goes by the hero's own sisCards, not by the map of who serves whom.
    return this._deputies.isServed(onlyId, tip);
  }

  // --- The dialog
  showPlace(card: Card, pos: number): void {
    this._card = card;
    this._pos = pos;
    // Place 1 is Index 0. An empty place has no entry and gives 0.
    this._sisOnlyId = card.sisCards.find(({ Index }) => Index === pos - 1)?.BagId ?? 0;
    this._onlyId = this._sisOnlyId;
    this._isAsked = false;
    this.openMe();
  }

  /** Chooses a hero, or nobody. */
  renderfujiangCard(card: Card | null): void {
    this._onlyId = card?.OnlyID ?? 0;
    this.UpdataInfo();
  }

  protected override initPanel(): void {
    const { btnDetails, btnRemove, btnSummon, btnsave, imgtips, listCard } = this._ui;
    UIStage.getMe().setFree(this);
    listCard.on('select', this, (index: number) => {
      // Nothing stays selected, so that the same one can be tapped again.
      listCard.selectedIndex = -1;
      // The index -1 finds no hero, so clearing the selection can do no harm here.
      const card = this._candidates[index];
      if (card) this._tap(card);
    });
    btnsave.on('click', this, this._save);
    btnRemove.on('click', this, this._release);
    btnDetails.on('click', this, this._explain);
    btnSummon.on('click', this, () => GameAction.doAction(GameAction.eActionID.summonAdvance));
    // Passes the hero chosen now, saved or not, so that the tips agree with what the dialog shows.
    imgtips.on(
      'click',
      this,
      () => this._card && CardFukushoTips.getMe().showPanel(this._card, this._pos, this._onlyId, this._tier),
    );
  }

  protected override afterOpen(): void {
    this.UpdataInfo();
    // Belongs to opening alone. UpdataInfo also runs on taps and refreshes, and there the list
    // must stay where the player left it.
    this._ui.listCard.scrollTo(0);
  }

  UpdataInfo(): void {
    const { _card: card, _onlyId: chosen, _pos: pos, _sisOnlyId: seated, _ui } = this;
    if (!card) return;
    const deputy = CardTool.getCard(chosen);
    const { getLocalText } = StrTools;
    this._candidates = sortCandidates(fittingHeroes(card, pos - 1), seated);
    // The hero seated here is not greyed even when disOper finds it busy, since keeping it is
    // still a valid choice.
    _ui.listCard.array = this._candidates.map((each) => ({
      card: each,
      isChosen: each === deputy,
      isBusy: each.OnlyID !== seated && !canBecomeSisCard(each),
    }));
    _ui.labWants.text = `这里等一位${wantedWords(card, pos - 1)}`;
    _ui.labDes.text = getLocalText(MIN_STAR, [sisCardMinStar()]);
    for (const part of [_ui.boxChosen, _ui.boxGains, _ui.boxBond]) part.visible = deputy !== null;
    _ui._sisName.text = deputy ? getLocalText(CHOSEN, [deputy.Name]) : getLocalText(NOBODY);
    _ui.HeroLabel.text = deputy ? getLocalText(Texts.POWER, [groupDigits(deputy.Cp)]) : '';
    const gains = deputy && gainsOf(card.Sign, pos - 1, deputy);
    this._tier = gains?.tier ?? 0;
    _ui.listAttr.array = gains ? orNone(gains.star) : [];
    _ui.CpAttrList.array = gains ? orNone(gains.power) : [];
    _ui.btnRemove.visible = seated !== 0;
    // Emptying a filled place counts as a change: with hero 12 seated and 0 chosen the button
    // works, and _save turns that into a release.
    _ui.btnsave.disabled = chosen === seated;
    this._showBond(deputy);
  }

  /** The skill that the deputy lends, or will lend with more stars. */
  private _showBond(deputy: Card | null): void {
    const { boxSkill, isAct, nothingSkill, skillDesc, skillLv, skillName } = this._ui;
    const { isLater, skill } = bondShownOf(deputy);
    boxSkill.visible = skill !== null;
    nothingSkill.visible = !skill;
    nothingSkill.text = '这位英雄没有羁绊技能';
    if (!skill) return;
    // A skill that comes with a later form is grey, one that the deputy has now is green.
    const color = isLater ? NOT_YET : ACTIVE;
    isAct.visible = isLater;
    skillName.text = skill.name;
    skillLv.text = `Lv.${skill.level}`;
    skillDesc.innerHTML = formatHTML(replaceAllColors(skill.effDesc, color), color, 20);
  }

  private _explain(): void {
    const deputy = CardTool.getCard(this._onlyId);
    const { isLater, skill } = bondShownOf(deputy);
    // A skill still to come is passed with level 0, not with the level that the later form would
    // bring.
    if (deputy && skill) showBond(skill, deputy.Tpl, isLater ? 0 : skill.level);
  }

  /** A busy hero tells why, and offers what sets it free. */
  private _tap(card: Card): void {
    // The seated hero skips the check for being busy, so that it can be dropped and picked again.
    // A second tap on the chosen hero clears the choice.
    if (card.OnlyID !== this._sisOnlyId && card.disOper()) card.disOper(true);
    else this.renderfujiangCard(card.OnlyID === this._onlyId ? null : card);
  }

  private _save(): void {
    const { _card: card, _onlyId: targetonlyid, _pos: pos, _sisOnlyId: seated } = this;
    if (!card) return;
    // With nobody chosen there is no target for 2.89, so a filled place is emptied by 2.91
    // instead.
    if (seated && !targetonlyid) {
      this._release();
      return;
    }
    // Set before the request leaves, so that the answer is known to belong to this dialog.
    this._isAsked = true;
    this.sendRpcNotice('2.89', { srconlyid: card.OnlyID, targetonlyid, gridindex: pos - 1 });
  }

  private _release(): void {
    if (!this._card) return;
    this._isAsked = true;
    this._deputies.release(this._card.OnlyID, this._pos - 1);
  }

  /**
   * An error leaves the dialog open with its choice, so that the player can pick another. The flag
   * is cleared after either outcome; if it stayed set, the answer to a release from elsewhere
   * would close the dialog.
   */
  private _answered(cmd: '2.90' | '2.92', thecode: number): void {
    if (thecode) SendMsgTools.msgByOper(cmd, thecode);
    else if (this._isAsked && this.isOpen) this.closeMe();
    this._isAsked = false;
    SysRef.cardFukushoManager.refresh();
  }
}

/**
 * An empty list becomes a single empty row, which CardFukushoAttr shows as an unknown attribute.
 */
const orNone = <T extends object>(attrs: readonly T[]): readonly Partial<T>[] => (attrs.length ? attrs : [{}]);

/**
 * Takes the bond of the deputy's present form. If that has none, the first form of the same Sign
 * with a jibanSkill stands in: a hero of 4 stars whose skill comes at 6 shows the one from 6, with
 * isLater true.
 */
function bondShownOf(deputy: Card | null): { readonly skill: SkillTpl | null; readonly isLater: boolean } {
  const own = deputy && bondOf(deputy.Tpl);
  const later = own ? null : CardTpl.queryBySign(deputy?.Sign ?? 0).find(({ jibanSkill }) => jibanSkill);
  const bond = own ?? (later ? bondOf(later) : null);
  // isLater is true as well when there is no skill at all, so callers look at skill first.
  return { skill: bond && SkillTpl.queryByIDNLevel(bond.dwBaseId, bond.dwLevel), isLater: !own };
}
