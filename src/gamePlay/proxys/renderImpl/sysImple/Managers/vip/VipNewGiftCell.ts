import type { PerkLook, VIPTpl } from '#game';
import { MyLogicData, PerkRow, StrTools, SysRef } from '#game';

/** What a VIP level gives once. */
export class VipNewGiftCell extends PerkRow<VIPTpl> {
  protected override lookOf({ level, recharge, reward }: VIPTpl): PerkLook {
    const isReached = MyLogicData.VipLev >= level;
    return {
      text: StrTools.getVIPStr(level),
      progress: [SysRef.vipManager.state.exp, recharge],
      items: reward,
      state: SysRef.vipManager.hasClaimed(level) ? 'got' : isReached ? 'ready' : 'open',
      hasNoWay: true,
    };
  }

  protected override claim({ level }: VIPTpl): void {
    SysRef.sendRpcNotice('2.23', { type: 0, index: level });
  }
}
