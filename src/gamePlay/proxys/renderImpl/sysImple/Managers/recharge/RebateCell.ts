import { Box } from '#engine';
import { GameAction, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import { RebateTpl } from './RebateTpl';

export interface Rebate {
  readonly tpl: RebateTpl;
  /** Yuan that count for it. */
  readonly rmb: number;
  readonly got: boolean;
}

const TO_RECHARGE = 108;
const ON_ITS_WAY = 2070; // 已达到返利条件，奖励会发送至邮箱

/** A reward for what the player pays. */
export class RebateCell extends Box<Rebate> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._clicked);
  }

  override set dataSource(rebate: Rebate) {
    super.dataSource = rebate;
    if (!rebate) return;
    const { got, rmb, tpl } = rebate;
    const button = this.nodes.btnGet;
    const isReached = rmb >= tpl.reqMoney;
    const isByItself = tpl.type === RebateTpl.BY_ITSELF;
    this.nodes.desc.innerHTML = tpl.desc;
    this.nodes.rwd.array = tpl.rwd;
    this.nodes.labPro.text = isByItself ? '' : `${Math.min(rmb, tpl.reqMoney)}/${tpl.reqMoney}`;
    this.nodes.got.visible = isByItself && isReached;
    button.visible = !isByItself || !isReached;
    button.disabled = !isByItself && (got || !isReached);
    button.label = StrTools.getLocalText(isByItself ? Texts.GO : got ? Texts.CLAIMED : Texts.CLAIM);
    button.nodes.tip.visible = !isByItself && isReached && !got;
  }

  private _clicked(): void {
    if (!this.dataSource) return;
    const { got, rmb, tpl } = this.dataSource;
    const isReached = rmb >= tpl.reqMoney;
    if (tpl.type !== RebateTpl.BY_ITSELF) {
      if (isReached && !got) SysRef.sendRpcNotice('28.132', { type: tpl.type, order: tpl.order });
    } else if (isReached) SendMsgTools.messageLocalText(ON_ITS_WAY);
    else GameAction.doAction(TO_RECHARGE);
  }
}
