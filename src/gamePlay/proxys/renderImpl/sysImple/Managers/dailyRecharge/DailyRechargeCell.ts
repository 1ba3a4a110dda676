/*
 * Maps a daily gift to the look that PerkRow draws, and supplies its two actions: claiming by
 * index, and going to the recharge window.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { DailyRechargeTpl } from './DailyRechargeTpl';

/** Fen in a yuan. */
const YUAN = 100;

export interface DailyGift {
  readonly tpl: DailyRechargeTpl;
  /** Fen paid today. */
  readonly cnt: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A gift for what was paid today. */
export class DailyRechargeCell extends PerkRow<DailyGift> {
  protected override lookOf({ canGet, cnt, hasGet, tpl }: DailyGift): PerkLook {
    const pf = PfApi.getMe();
    // Progress is converted from fen first: 600 of 3000 enters the exchange as 6 of 30. hasGet is
    // asked before canGet, since a claimed gift still has both.
    return {
      text: pf.changePriceUnit(tpl.text),
      progress: [pf.exchangeRate(cnt / YUAN), pf.exchangeRate(tpl.rechargeNum / YUAN)],
      items: tpl.rwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: DailyGift): void {
    SysRef.sendRpcNotice('28.146', { index: tpl.index });
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
