import type { Button } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { PfApi } from '#src/pf/PfApi';
import { GameAction } from '../../GameAction';
import { UIStage } from '../../UIStage';
import { openLevelOf } from '../funcOpen/openLevelOf';
import type { GetItemTpl } from './tpl/GetItemTpl';

/** A way to get an item, and a button that leads there. */
export class GetItemCell extends Box<GetItemTpl> {
  override set dataSource(way: GetItemTpl) {
    super.dataSource = way;
    const level = openLevelOf(way.funid);
    const isLocked = MyLogicData.getLevel() < level;
    this.nodes.textWay.text = way.desc;
    const openDesc = this.nodes.openDesc;
    openDesc.visible = isLocked;
    openDesc.text = StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [level]);
    this._button.visible = !isLocked && way.showBtn > 0 && PfApi.getMe().canPay();
    this.on('click', this, this._go);
  }

  private get _button(): Button {
    return this.nodes.btnGoto;
  }

  private _go(): void {
    if (!this._button.visible) return;
    UIStage.getMe().closeALLFloatUI();
    GameAction.doAction(this.dataSource.id);
  }
}
