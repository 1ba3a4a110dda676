import { GamePlayTpl, MyLogicData, SendMsgTools, TipsBase } from '#game';
import { yibaochongzhuUI } from '#views';
import type { Treasure } from './Treasure';
import { backOf } from './Treasure';

const PRICE = 380;
const JADE = 2;
const COLUMNS = 4;

/** Sets a treasure back to its beginning, and gives back what it was raised with. */
export class JewelRedoManager extends TipsBase<yibaochongzhuUI, Treasure> {
  constructor() {
    super(yibaochongzhuUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '3.138': ({ retCode }) => SendMsgTools.msgByOper('3.138', retCode) });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnOper.on('click', this, () => {
      const { itemId, onlyId } = this._info;
      if (MyLogicData.isNotEnough([{ dwBaseId: JADE, dwCount: GamePlayTpl.queryValueByID(PRICE) }], true)) return;
      this.sendRpcNotice('3.137', { cardonlyId: onlyId, itemonlyid: itemId });
      this.closeMe();
    });
  }

  protected override renderInfo(): void {
    const { boxCost, listItem } = this._ui;
    const items = backOf(this._info);
    listItem.array = items;
    listItem.width = Math.min(items.length, COLUMNS) * listItem.cellWidth - listItem.spaceX;
    listItem.centerX = 0;
    boxCost.setItem({ dwBaseId: JADE, dwCount: GamePlayTpl.queryValueByID(PRICE) });
  }
}
