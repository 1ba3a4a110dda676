/*
 * Shows what the next level of a card's talent brings and costs, and asks for it. `showMe` stores
 * the card, and `_show` draws everything from it, on opening and again with each followed notice.
 * The button merely sends the request through the manager; the new level appears once the answer
 * has come back as `daoyun_upgrade`.
 */
import type { Card } from '#game';
import {
  AttrType,
  CardTool,
  linesOf,
  ManagerBase,
  ResGetTools,
  risePairs,
  SkillTpl,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { daoyunshengjiUI } from '#views';
import { DaoYunTpl } from './DaoYunTpl';
import { nextOf } from './nextOf';

const ASCEND_TO = 1197; // 飞升至
const RISE_TO = 1198; // 升至
const SHINE = '1383';

/** Raises the talent that a hero wears. */
export class DaoYunUp extends ManagerBase<daoyunshengjiUI> {
  private _card: Card | null = null;

  constructor() {
    super(daoyunshengjiUI);
  }

  showMe(card: Card): void {
    this._card = card;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({
      daoyun_upgrade: () => {
        this._show();
        ResGetTools.playSkEffect(this._ui.spEff, SHINE);
      },
      petRefresh: this._show,
      itemCmdUpdateBagItem: this._show,
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnUp.on('click', this, () => this._card && SysRef.daoyunManager.upGrade(this._card));
  }

  protected override afterOpen(): void {
    this._show();
  }

  private _show(): void {
    const { _card: card, _ui } = this;
    const skill = card?.DaoyunSkill?.baseInfo;
    // A redraw can find the talent gone, so this is checked before anything is read from it.
    if (!card || !skill) {
      this.closeMe();
      return;
    }
    // Null stands for the top level: the arrow, cost and button are then hidden, and the pairs
    // have no second side.
    const next = nextOf(card);
    const grown = next && SkillTpl.queryByIDNLevel(next.skillId, next.lev);
    // Taken off its object, so it is called without `this` and must not depend on it.
    const { getLocalText } = StrTools;
    _ui.imgIcon.resID = `${skill.resID}.png`;
    _ui.labName.text = skill.name;
    _ui.labLev.text = getLocalText(Texts.LEVEL, [card.DaoyunSkillLev]);
    _ui.labNext.text = next ? getLocalText(Texts.LEVEL, [next.lev]) : getLocalText(Texts.TOP_LEVEL);
    _ui.imgTo.visible = next !== null;
    _ui.listPairs.array = risePairs(linesIn(skill), grown ? linesIn(grown) : null);
    _ui.listTalent.array = DaoYunTpl.getTplByJob(card.job).map(({ skillId, useCondition }) => ({
      baseInfo: SkillTpl.queryByIDNLevel(skillId, card.DaoyunSkillLev || 1),
      act: card.Star >= useCondition,
    }));
    // Stars alone decide whether the button works. With too few materials it stays usable, because
    // `upGrade` then tells the player and leads to what is missing.
    const hasStars = !!next && card.Star >= next.condition;
    const [cost] = next?.itemCost ?? [];
    _ui.costUp.visible = hasStars && cost !== undefined;
    if (hasStars && cost) _ui.costUp.setItem(cost);
    // From `riseStar` on the text speaks of ascending, below it of rising. The empty string clears
    // what an earlier draw has left.
    _ui.labCondition.text =
      next && !hasStars
        ? getLocalText(next.condition >= CardTool.riseStar ? ASCEND_TO : RISE_TO) + CardTool.starWords(next.condition)
        : '';
    _ui.btnUp.visible = next !== null;
    _ui.btnUp.disabled = !hasStars;
  }
}

const linesIn = ({ attrs }: SkillTpl) => linesOf(AttrType.splitAsArr(attrs));
