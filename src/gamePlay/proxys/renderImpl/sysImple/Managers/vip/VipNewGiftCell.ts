/*
 * Describes a level's one-time reward to the shared perk row: claimed comes first, then ready or
 * open by the player's level. A claim sends the level itself as the index.
 */
import type { PerkLook, VIPTpl } from '#game';
import { MyLogicData, PerkRow, StrTools, SysRef } from '#game';

const SVIP = 1133;
const VIP = 1126; // VIP&0&
const HIGHEST_VIP = 10;

/** What a VIP level gives once. */
export class VipNewGiftCell extends PerkRow<VIPTpl> {
  protected override lookOf({ level, recharge, reward }: VIPTpl): PerkLook {
    const isReached = MyLogicData.VipLev >= level;
    // Levels above 10 count anew under the other name: 10 stays VIP 10, and 12 becomes SVIP 2.
    const [name, number] = level > HIGHEST_VIP ? [SVIP, level - HIGHEST_VIP] : [VIP, level];
    return {
      text: StrTools.getLocalText(name, [number]),
      progress: [SysRef.vipManager.state.exp, recharge],
      unit: '鸣玉',
      items: reward,
      state: SysRef.vipManager.hasClaimed(level) ? 'got' : isReached ? 'ready' : 'open',
      hasNoWay: true,
    };
  }

  protected override claim({ level }: VIPTpl): void {
    SysRef.sendRpcNotice('2.23', { type: 0, index: level });
  }
}
