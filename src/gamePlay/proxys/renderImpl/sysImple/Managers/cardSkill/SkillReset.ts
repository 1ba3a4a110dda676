/*
 * Tells the price of a reset and what it gives back, then asks the server for it once the player
 * agrees. showPanel stores the skill before the view opens, since afterOpen and _reset both read
 * it from there. The hero and the place aren't passed in: _reset takes them from CardPanel and
 * SysRef.cardSkill at the moment of the tap.
 */
import type { CardSkillTpl } from '#game';
import { CardPanel, CoinType, ItemTpl, ManagerBase, MyLogicData, SysRef, UIStage } from '#game';
import { tianfuchongzhiUI } from '#views';

/** Asks before a learned skill is forgotten. */
export class SkillReset extends ManagerBase<tianfuchongzhiUI> {
  private _skill: CardSkillTpl | null = null;

  constructor() {
    super(tianfuchongzhiUI);
  }

  showPanel(skill: CardSkillTpl): void {
    this._skill = skill;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSure.on('click', this, this._reset);
    this._ui.btnCancel.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    const { _skill: skill, _ui } = this;
    if (!skill) return;
    const [currency, price] = skill.srcCost;
    const returns = skill.itemReturn.map(({ type, value }) => `${ItemTpl.queryByID(type)?.name}*${value}`);
    _ui.labReturn.text = returns.join(',');
    _ui.imgWealth.resID = CoinType.getCoinResId(Number(currency));
    _ui.labPrice.text = price;
  }

  private _reset(): void {
    // srcCost holds its two parts as text, so they become numbers for the check of what the player
    // has.
    const [id, count] = this._skill?.srcCost.map(Number) ?? [];
    if (id && MyLogicData.isNotEnough([{ id, count }], true)) return;
    this.sendRpcNotice('3.98', { cardonlyid: CardPanel.getMe().currID, pos: SysRef.cardSkill.pos });
    this.closeMe();
  }
}
