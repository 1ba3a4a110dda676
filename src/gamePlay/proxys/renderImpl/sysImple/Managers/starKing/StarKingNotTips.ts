import { GetWayTip, ManagerBase, QueryTools, UIStage } from '#game';
import { xingjun05UI } from '#views';
import { StarKingUnit } from './StarKingUnit';
import type { StarkingTpl } from './StarkingTpl';

const SOURCE = '来源';

/** Tells of a star lord that hasn't come yet, and what calls it. */
export class StarKingNotTips extends ManagerBase<xingjun05UI> {
  private _lord: StarkingTpl | null = null;

  constructor() {
    super(xingjun05UI);
  }

  openView(lord: StarkingTpl): void {
    this._lord = lord;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this.afterOpen });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnAlive } = this._ui;
    btnAlive.on('click', this, () => {
      const [badge] = this._lord?.promotionConsumption ?? [];
      this.closeMe();
      if (badge && btnAlive.label === SOURCE) GetWayTip.getMe().openID(badge.dwBaseId);
    });
  }

  protected override afterOpen(): void {
    const { _lord: lord, _ui } = this;
    const [badge] = lord?.promotionConsumption ?? [];
    if (!lord || !badge) return;
    const held = QueryTools.getItemCountByID(badge.dwBaseId);
    const skill = StarKingUnit.skillOf(lord);
    _ui.typeName.text = `【生肖属性-${StarKingUnit.getZY(lord.occupation)}】`;
    _ui.item.resID = `${lord.icon}.png`;
    _ui.labName.text = lord.name;
    _ui.shuxing.text = '未激活';
    _ui.skillDes.text = skill ? `[${skill.name}]${skill.effSum}` : '';
    _ui.num.text = `当前：${held}/${badge.dwCount}`;
    _ui.num.color = held < badge.dwCount ? '#fa5050' : '#ffffff';
    const { name } = QueryTools.readItemTemplate({ ...badge }).baseInfo;
    _ui.LabelTips.text = `集齐${badge.dwCount}个${name}可激活此生肖`;
    _ui.btnAlive.label = held < badge.dwCount ? SOURCE : '前往激活';
  }
}
