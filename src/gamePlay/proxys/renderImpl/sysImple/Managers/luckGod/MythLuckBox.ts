import type { PerkLook } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';
import type { LuckGodTpl } from './LuckGodTpl';
import { Operation } from './luckGodRules';

const SPENT = 700; // 累计消耗&0&鸣玉

interface MythTier extends Pick<LuckGodTpl, 'cost' | 'id' | 'rwd'> {
  readonly costyb: number;
  readonly hasGet: boolean;
  readonly canGet: boolean;
}

/** A reward for those who have bought enough jade. */
export class MythLuckBox extends PerkRow<MythTier> {
  protected override lookOf({ canGet, cost, costyb, hasGet, rwd }: MythTier): PerkLook {
    const isSpent = costyb >= cost;
    return {
      text: StrTools.getLocalText(SPENT, [cost]),
      items: rwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      // Whoever has spent enough still lacks a purchase.
      ...(isSpent ? {} : { progress: [costyb, cost], hasNoWay: true }),
    };
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
  protected override claim({ id }: MythTier): void {
    SysRef.sendRpcNotice('28.65', { opttype: Operation.CLAIM, prizeindex: id });
  }
}
