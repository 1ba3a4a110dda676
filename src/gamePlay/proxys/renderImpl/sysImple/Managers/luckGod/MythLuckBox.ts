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
    return {
      text: StrTools.getLocalText(SPENT, [cost]),
      progress: [Math.min(costyb, cost), cost],
      items: rwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ id }: MythTier): void {
    SysRef.sendRpcNotice('28.65', { opttype: Operation.CLAIM, prizeindex: id });
  }
}
