/*
 * Fills the parts of the hero panel that depend on the hero: talent, dao rhyme, linked partner and
 * the form it can turn into. show runs the four in turn, and each one hides its box when the hero
 * doesn't qualify. _showTalent also remembers the hero and the card whose talent is displayed,
 * which a later click on the talent hands to CardSkillTips.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { yingxiongxinxiUI } from '#views';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { CardTpl } from '../card/tpl/CardTpl';
import { CardSkillTips } from './CardSkillTips';
import { neighbours } from './neighbours';

const DAO_RHYME = 197;
const RANK_OPENS = 62524003; // &0&阶解锁
const STAR_OPENS = 62524010; // &0&星解锁
const TALENT = 3;

/** What only some heroes have: a talent, a dao rhyme, a link, a form to turn into. */
export class HeroExtras {
  /** Whose talent shows: the hero, or its first form that has one. */
  private _showSkillCard: Card | null = null;
  /**
   * Kept apart from _showSkillCard because the tips compare the hero's own star with that of the
   * card on display.
   */
  private _card: Card | null = null;

  constructor(private readonly _ui: yingxiongxinxiUI) {
    _ui.talentSkill.on('click', this, this._explain);
  }

  show(card: Card, isFirstTab: boolean): void {
    this._showTalent(card);
    this._showRhyme(card);
    this._showLink(card, isFirstTab);
    this._showTransfer(card, isFirstTab);
  }

  /** The fourth skill, which the stars bring. */
  private _showTalent(card: Card): void {
    const { _ui } = this;
    const forms = CardTpl.queryBySign(card.Sign);
    // A form has a talent when its '|' list holds a fourth entry, index 3.
    const talents = forms.filter(({ showSkills }) => showSkills.split('|').length > TALENT);
    const [first] = talents;
    // The last form must have the talent too; heroes without any talent form fail on the missing
    // first.
    _ui.talentSkill.visible = !!first && talents.at(-1) === forms.at(-1);
    if (!_ui.talentSkill.visible) return;
    this._card = card;
    // A hero below the talent's forms has no fourth skill to show, so a new card of the first form
    // with one stands in for it.
    this._showSkillCard = talents.some(({ star }) => star === card.Star) ? card : CardTool.getNewCard(first.id);
    const { baseInfo, dwLevel } = this._showSkillCard.showSkills[TALENT];
    // The rank is the third '_' part of the fourth entry, so 'a|b|c|7_1_4' gives 4; with no third
    // part it is 0.
    const rank = Number(first.showSkills.split('|')[TALENT].split('_')[2] ?? 0);
    const needsStar = card.Star < first.star;
    const isLocked = needsStar || card.Insqua < rank;
    _ui.imgTalentSkill.resID = `${baseInfo?.resID}.png`;
    _ui.labTanlentSkillLev.text = `${dwLevel}`;
    _ui.lock.visible = isLocked;
    _ui.boxTalent.gray = isLocked;
    // The star is named before the rank: if star 5 and rank 4 are needed, a hero of star 3 reads
    // the star condition, and one of star 5 with Insqua 2 reads the rank condition.
    const condition = needsStar
      ? StrTools.getLocalText(STAR_OPENS, [first.star])
      : StrTools.getLocalText(RANK_OPENS, [rank]);
    _ui.labTalent.text = isLocked ? condition : (baseInfo?.name ?? '');
  }

  private _showRhyme(card: Card): void {
    const { boxDaoYun, daoyunTips } = this._ui;
    const { daoyunManager } = neighbours;
    const isOpen = card.isRise && SysRef.funcopenManager.sysAvailable(DAO_RHYME);
    boxDaoYun.visible = !!daoyunManager && isOpen && !!card.DaoyunSkill;
    // Hidden boxes skip the check, so the dot can't be lit without its box.
    daoyunTips.visible = boxDaoYun.visible && !!daoyunManager?.checkTip(card);
  }

  /** Both only on the first tab. */
  private _showLink(card: Card, isFirstTab: boolean): void {
    const { boxCardLink, boxLink, labLink, labUnlink, linklock } = this._ui;
    const links = neighbours.cardLinkManager;
    // A card whose OnlyID is 0 gets no link box.
    boxLink.visible = card.OnlyID !== 0 && isFirstTab && !!links?.isShowFun();
    if (!links || !boxLink.visible) return;
    const partner = CardTool.getCard(card.linkOnlyId);
    linklock.visible = !links.isOpenFun();
    // The partner's card and the unlink label appear together, the link label only in their
    // absence.
    boxCardLink.visible = labUnlink.visible = partner !== null;
    labLink.visible = partner === null;
    if (partner) boxCardLink.dataSource = { dwBaseId: 0, dwCount: 1, card: partner };
  }

  private _showTransfer({ transCardId }: Card, isFirstTab: boolean): void {
    const { boxCardTran, boxTranCard } = this._ui;
    // A transCardId of 0 means there is no other form, and no card is made for it.
    boxCardTran.visible = transCardId !== 0 && isFirstTab;
    if (boxCardTran.visible)
      boxTranCard.dataSource = { dwBaseId: 0, dwCount: 1, card: CardTool.getNewCard(transCardId) };
  }

  private _explain(): void {
    const { _card: card, _showSkillCard: showSkillCard } = this;
    // Nothing opens until a talent has been shown, as both fields start as null.
    if (card && showSkillCard) CardSkillTips.getMe().open({ showSkillCard, star: card.Star, sign: card.Sign });
  }
}
