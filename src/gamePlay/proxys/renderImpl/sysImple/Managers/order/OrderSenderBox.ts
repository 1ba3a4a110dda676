/*
 * A grid cell for one hero, marked as on the way or as chosen. A tap asks the send panel to add or
 * drop the hero. Only when the panel agrees does the cell flip `select` on the sender object and
 * redraw its marks, so a refusal leaves both as they were.
 */
import type { Card } from '#game';
import { CardGrid, SendMsgTools } from '#game';
import { OrderSendPanel } from './OrderSendPanel';

export interface Sender {
  readonly card: Card;
  /** On another order. */
  readonly going: boolean;
  select: boolean;
}

const ON_THE_WAY = 1912; // 该英雄正在派送其他订单

/** A hero who may be sent. */
export class OrderSenderBox extends CardGrid<Sender> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tap);
  }

  protected override cardOf(sender: Sender): Card | null {
    return sender?.card ?? null;
  }

  override set dataSource(sender: Sender) {
    super.dataSource = sender;
    // An emptied cell stops here, since `_mark` takes the sender apart.
    if (!sender) return;
    this.showMark('tip', false);
    this._mark(sender);
  }

  private _mark({ going, select }: Sender): void {
    this.showMark('onWay', going);
    this.showMark('select', select);
    this.showMark('imgMask', going || select);
  }

  private _tap(): void {
    const { dataSource: sender } = this;
    if (!sender) return;
    const panel = OrderSendPanel.getMe();
    if (sender.going) SendMsgTools.messageLocalText(ON_THE_WAY);
    else if (sender.select ? panel.delMember(sender) : panel.addMember(sender)) {
      sender.select = !sender.select;
      this._mark(sender);
    }
  }
}
