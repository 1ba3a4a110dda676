/*
 * Asks the player to confirm a draw, naming its price and the gift that comes with it, and sends
 * the request on a yes. showPanel stores the draw before opening, because both the text and the
 * request are made from it.
 */
import { GamePlayTpl, ItemTpl, ManagerBase, StrTools, UIStage } from '#game';
import { zhaohuantishiUI } from '#views';
import { SummonCmd } from './SummonCmd';

interface AskedDraw {
  /** The pool. */
  readonly type: number;
  readonly price: number;
  readonly cnt: number;
  /** The hero that was chosen. */
  readonly itemid?: number;
}

const GIFT = 483; // 鸣钟附赠的道具
const AMOUNT = 484; // 鸣钟每次附赠的数量
const QUESTION = 1349; // 花费&0&鸣玉购买&1&，并获赠&2&次鸣钟，是否继续？

/** Tells what a draw costs and brings, and makes it. */
export class SummonTipPanel extends ManagerBase<zhaohuantishiUI> {
  private _draw: AskedDraw | null = null;

  constructor() {
    super(zhaohuantishiUI);
  }

  showPanel(info: AskedDraw): void {
    this._draw = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnSure.on('click', this, this._confirm);
  }

  protected override afterOpen(): void {
    if (!this._draw) return;
    const { cnt, price } = this._draw;
    const name = ItemTpl.queryByID(GamePlayTpl.queryValueByID(GIFT))?.name ?? '';
    // The gift grows with the draws: an amount of 2 for 10 draws gives 20, followed by the item's
    // name.
    const gift = `${GamePlayTpl.queryValueByID(AMOUNT) * cnt}${name}`;
    this._ui.labPrice.innerHTML = StrTools.getLocalText(QUESTION, [price, gift, cnt]);
  }

  private _confirm(): void {
    const draw = this._draw;
    this.closeMe();
    if (!draw) return;
    const { cnt, itemid = 0, type } = draw;
    // The server gets a flag, not a number: 1 for ten draws, 0 for any other count. Without a
    // chosen hero the id is 0.
    this.sendRpcNotice(SummonCmd.REQ_SUM, { choukatype: type, counttype: cnt === 10 ? 1 : 0, herocardid: itemid });
  }
}
