import type { PerkLook } from '#game';
import { PerkRow, SendMsgTools, StrTools, SysRef, Texts } from '#game';
import { DRFLManager } from './DRFLManager';
import type { DRFLTpl } from './DRFLTpl';

const ASK_SERVICE = 2366; // 请联系客服领取返利

/** A tier of the day's rebate. */
export class DRFLCell extends PerkRow<DRFLTpl> {
  protected override lookOf({ reqRMB, rwd, title }: DRFLTpl): PerkLook {
    const isReached = reqRMB <= DRFLManager.getMe().dayRMB;
    return {
      text: title,
      items: rwd,
      state: isReached ? 'ready' : 'open',
      ...(isReached && { label: StrTools.getLocalText(Texts.CLAIM) }),
    };
  }
  protected override claim(): void {
    SendMsgTools.messageLocalText(ASK_SERVICE);
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
}
