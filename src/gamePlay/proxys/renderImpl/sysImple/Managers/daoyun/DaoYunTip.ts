/*
 * Shows the talent of one card and leads to what can be done with it. The card arrives through
 * `open` as `_info`, and `renderInfo` fills the view from it. Changing, raising and viewing levels
 * close the tip and hand the card on, while a reset first asks in a second window. The manager's
 * `daoyun_refresh` is bound to `refresh`, so that an accepted request shows here.
 */
import type { Card } from '#game';
import { BackPrevTip2, CardTool, onInk, SkillLevelsTip, SkillTpl, StrTools, SysRef, Texts, TipsBase } from '#game';
import { daoyuntipUI } from '#views';
import { DaoYunBag } from './DaoYunBag';
import { DaoYunTpl } from './DaoYunTpl';
import { DaoYunUp } from './DaoYunUp';

const RESET = 999; // 重置
const RESET_DESC = 1187; // 重置后道韵恢复初始等级，并返还以下材料：
/** Seconds before a reset can be confirmed. */
const WAIT = 3;

/** The talent that a hero wears, and what can be done with it. */
export class DaoYunTip extends TipsBase<daoyuntipUI, Card> {
  constructor() {
    super(daoyuntipUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ daoyun_refresh: this.refresh });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnChange, btnLevels, btnReset, btnUp } = this._ui;
    // `_info` is read at the click and after `closeMe`, so closing must leave the card in place.
    const leave = (act: (card: Card) => void) => (): void => {
      this.closeMe();
      act(this._info);
    };
    btnChange.on(
      'click',
      this,
      leave((card) => DaoYunBag.getMe().showMe(card)),
    );
    btnUp.on(
      'click',
      this,
      leave((card) => DaoYunUp.getMe().showMe(card)),
    );
    btnLevels.on('click', this, leave(showLevels));
    // Not wrapped in `leave`: the tip stays until the reset is confirmed.
    btnReset.on('click', this, this._askReset);
  }

  protected override renderInfo(): void {
    const { _info: card, _ui } = this;
    const { baseInfo } = card.DaoyunSkill ?? {};
    // Without a talent nothing is drawn, and the nodes keep what they showed before.
    if (!baseInfo) return;
    _ui.imgIcon.resID = `${baseInfo.resID}.png`;
    _ui.labName.text = baseInfo.name;
    _ui.labLev.text = StrTools.getLocalText(Texts.LEVEL, [card.DaoyunSkillLev]);
    _ui.htmlDesc.innerHTML = onInk(baseInfo.effDesc);
    this.fit(_ui.htmlDesc);
    // Compares the objects themselves: a card that is not the one held under its id shows its
    // talent but no buttons, even if its data are equal.
    _ui.boxOper.visible = card === CardTool.getCard(card.OnlyID);
    _ui.btnReset.visible = card.DaoyunSkillLev > 1;
    _ui.imgTipRpl.visible = SysRef.daoyunManager.checkTip(card);
  }

  private _askReset(): void {
    const { _info: card } = this;
    const items = DaoYunTpl.spentOn(card.DaoyunSkillId, card.DaoyunSkillLev);
    BackPrevTip2.getMe().open({
      items: items.map(({ dwBaseId, dwCount }) => ({ itemid: dwBaseId, itemcount: dwCount })),
      title: StrTools.getLocalText(Texts.HINT),
      doneText: StrTools.getLocalText(RESET),
      countdown: WAIT,
      desc: StrTools.getLocalText(RESET_DESC),
      cb: () => {
        // The manager works out the returns anew from the card's level at this moment; the items
        // above are for display.
        SysRef.daoyunManager.reset(card.OnlyID);
        this.closeMe();
      },
    });
  }
}

/** What each level of the talent does. */
function showLevels({ DaoyunSkillId, DaoyunSkillLev, Star }: Card): void {
  const levels = Object.values(SkillTpl.queryByID(DaoyunSkillId) ?? {});
  // Zero means that stars are no obstacle. For a hero of 13 stars, a level that needs 13 gives 0
  // and one that needs 14 gives 14.
  const starOf = (level: number): number => {
    const { condition = 0 } = DaoYunTpl.getTplBySkill(DaoyunSkillId, level) ?? {};
    return condition > Star ? condition : 0;
  };
  SkillLevelsTip.getMe().open({ levels, now: DaoyunSkillLev, starOf });
}
