import { Box, Button, Label, List, RichText } from '#engine';
import { GameAction, SendMsgTools, StrTools, SysRef } from '#game';
import { RebateTpl } from './RebateTpl';

export interface Rebate {
  readonly tpl: RebateTpl;
  /** Yuan that count for it. */
  readonly rmb: number;
  readonly got: boolean;
}

const TO_RECHARGE = 108;
const GO = 650; // 前往
const CLAIMED = 364; // 已领取
const CLAIM = 365; // 领取
const ON_ITS_WAY = 2070; // 已达到返利条件，奖励会发送至邮箱

/** A reward for what the player pays. */
export class RebateCell extends Box<Rebate> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnGet')!.on('click', this, this._clicked);
  }

  override set dataSource(rebate: Rebate) {
    super.dataSource = rebate;
    if (!rebate) return;
    const { got, rmb, tpl } = rebate;
    const button = this.getChildByName('btnGet', Button)!;
    const isReached = rmb >= tpl.reqMoney;
    const isByItself = tpl.type === RebateTpl.BY_ITSELF;
    this.getChildByName('desc', RichText)!.innerHTML = tpl.desc;
    this.getChildByName('rwd', List)!.array = tpl.rwd;
    this.getChildByName('labPro', Label)!.text = isByItself ? '' : `${Math.min(rmb, tpl.reqMoney)}/${tpl.reqMoney}`;
    this.getChildByName('got')!.visible = isByItself && isReached;
    button.visible = !isByItself || !isReached;
    button.disabled = !isByItself && (got || !isReached);
    button.label = StrTools.getLocalText(isByItself ? GO : got ? CLAIMED : CLAIM);
    button.getChildByName('tip')!.visible = !isByItself && isReached && !got;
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
