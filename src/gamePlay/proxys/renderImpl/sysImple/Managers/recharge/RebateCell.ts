import type { PerkLook } from '#game';
import { GameAction, PerkRow, StrTools, SysRef } from '#game';
import { RebateTpl } from './RebateTpl';

export interface Rebate {
  readonly tpl: RebateTpl;
  /** Yuan that count for it. */
  readonly rmb: number;
  readonly got: boolean;
}

const TO_RECHARGE = 108;
const BY_MAIL = 2070; // 已达到返利条件，奖励会发送至邮箱

/** A reward for what the player pays; the first one comes by mail, without a tap. */
export class RebateCell extends PerkRow<Rebate> {
  protected override lookOf({ got, rmb, tpl }: Rebate): PerkLook {
    const isReached = rmb >= tpl.reqMoney;
    const isSent = isReached && tpl.type === RebateTpl.BY_ITSELF;
    return {
      text: isSent ? StrTools.getLocalText(BY_MAIL) : tpl.desc,
      progress: [rmb, tpl.reqMoney],
      items: tpl.rwd,
      state: got || isSent ? 'got' : isReached ? 'ready' : 'open',
    };
  }

  protected override claim({ tpl: { order, type } }: Rebate): void {
    SysRef.sendRpcNotice('28.132', { type, order });
  }
  protected override go(): void {
    GameAction.doAction(TO_RECHARGE);
  }
}
