/*
 * Draws one tier as a row, ready once the day's payments reach its amount. Claiming sends no
 * request: it shows a text, and tapping an unready row leads to the recharge panel.
 */
import type { PerkLook } from '#game';
import { PerkRow, SendMsgTools, SysRef } from '#game';
import { DRFLManager } from './DRFLManager';
import type { DRFLTpl } from './DRFLTpl';

const ASK_SERVICE = 2366; // 请联系客服领取返利

/** A tier of the day's rebate. */
export class DRFLCell extends PerkRow<DRFLTpl> {
  protected override lookOf({ reqRMB, rwd, title }: DRFLTpl): PerkLook {
    const { dayRMB } = DRFLManager.getMe();
    return {
      text: title,
      progress: [dayRMB, reqRMB],
      items: rwd,
      state: dayRMB >= reqRMB ? 'ready' : 'open',
    };
  }
  protected override claim(): void {
    SendMsgTools.messageLocalText(ASK_SERVICE);
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
