import type { PerkLook } from '#game';
import { GameAction, PerkRow, SysRef } from '#game';
import { RebateTpl } from './RebateTpl';

export interface Rebate {
  readonly tpl: RebateTpl;
  /** Yuan that count for it. */
  readonly rmb: number;
  readonly got: boolean;
}

const TO_RECHARGE = 108;

/** A reward for what the player pays; the first one comes by mail, without a tap. */
export class RebateCell extends PerkRow<Rebate> {
  protected override lookOf({ got, rmb, tpl }: Rebate): PerkLook {
    const isReached = rmb >= tpl.reqMoney;
    const isGiven = got || (isReached && tpl.type === RebateTpl.BY_ITSELF);
    return {
      text: tpl.desc,
      progress: [rmb, tpl.reqMoney],
      items: tpl.rwd,
      state: isGiven ? 'got' : isReached ? 'ready' : 'open',
    };
  }

  protected override claim({ tpl: { order, type } }: Rebate): void {
    SysRef.sendRpcNotice('28.132', { type, order });
  }
  protected override go(): void {
    GameAction.doAction(TO_RECHARGE);
  }
}
