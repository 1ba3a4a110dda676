import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { DayChargeTpl } from './DayChargeTpl';
import { FChargeCmd } from './FChargeCmd';

export interface DayGift {
  readonly tpl: DayChargeTpl;
  readonly hasGot: boolean;
  readonly canGet: boolean;
  /** Yuan paid today, or days with a payment. */
  readonly count: number;
  readonly goal: number;
}

/** A gift for payments: claims it, or leads to where money is paid. */
export class DayChargeCell extends PerkRow<DayGift> {
  protected override lookOf({ canGet, count, goal, hasGot, tpl }: DayGift): PerkLook {
    return {
      text: tpl.word,
      progress: [count, goal],
      items: tpl.rwds,
      state: hasGot ? 'got' : canGet ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: DayGift): void {
    SysRef.sendRpcNotice(FChargeCmd.REQ_DAY_RWD, { type: tpl.type, order: tpl.gear });
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
