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

interface ItemWay {
  readonly way: GetItemTpl;
  readonly item: number;
}

/** A way to get an item, and a button that leads there. */
export class GetItemCell extends Box<ItemWay> {
  override set dataSource(entry: ItemWay) {
    super.dataSource = entry;
    const { way } = entry;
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
    // Shops and events have more than one place where it could be.
    const { item, way } = this.dataSource;
    GameAction.doAction(way.id, { value: `${item}` });
  }
}
