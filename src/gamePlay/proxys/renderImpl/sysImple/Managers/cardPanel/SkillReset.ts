import { tianfuchongzhiUI } from '#views';
import { ItemTpl } from '../../../../logicImpl/types/tpl/ItemTpl';
import { ManagerBase } from '../../ManagerBase';
import type { CardSkillTpl } from '../card/tpl/CardSkillTpl';
import { CoinType } from '../economy/CoinType';
import { CardPanel } from './CardPanel';
import { neighbours } from './neighbours';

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
    this.sendRpcNotice('3.98', { cardonlyid: CardPanel.getMe().currID, pos: neighbours.cardSkill?.pos ?? 0 });
    this.closeMe();
  }
}
