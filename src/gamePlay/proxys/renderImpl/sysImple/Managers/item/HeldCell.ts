import { Box } from '#engine';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { TipsWrapper } from '../tips/TipsWrapper';

/** Something in the bag that holds what the player lacks, and a button that leads to opening it. */
export class HeldCell extends Box<ItemRecord> {
  override set dataSource(item: ItemRecord) {
    super.dataSource = item;
    const { name, useStr } = item.baseInfo;
    this.nodes.labHeld.text = `背包里有${name}×${item.dwCount}`;
    this.nodes.btnUse.label = useStr;
    this.on('click', this, this._open);
  }

  private _open(): void {
    TipsWrapper.getMe().showTips(this.dataSource, null, true);
  }
}
