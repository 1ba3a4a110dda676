/*
 * Shows one way to an item in a list cell and follows it on a tap. Setting the data decides
 * whether the way is open, and the button's visibility carries that decision over to `_go`.
 */
import type { Button } from '#engine';
import { Box } from '#engine';
import { PfApi } from '#src/pf/PfApi';
import { GameAction } from '../../GameAction';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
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
    const { openDesc, textWay } = this.nodes;
    textWay.text = way.desc;
    const closed = SysRef.funcopenManager.panelOpenDesc(way.funid);
    // The reason why the panel is closed comes first. The action itself is asked only for ways
    // with a button, and an empty text means open.
    openDesc.text = closed || (way.showBtn > 0 ? GameAction.closedBy(way.id, `${entry.item}`) : '');
    openDesc.visible = openDesc.text !== '';
    this._button.visible = !openDesc.visible && way.showBtn > 0 && PfApi.getMe().canPay();
    this.on('click', this, this._go);
  }

  private get _button(): Button {
    return this.nodes.btnGoto;
  }

  private _go(): void {
    // The whole cell listens for taps, so a way without a visible button has to be turned down
    // here.
    if (!this._button.visible) return;
    // Shops and events have more than one place where it could be.
    const { item, way } = this.dataSource;
    const tip = UIStage.getMe().windowAround(this);
    // The window around the cell stays open when the action reports that it did nothing.
    if (GameAction.doAction(way.id, { value: `${item}` })) tip?.closeMe();
  }
}
