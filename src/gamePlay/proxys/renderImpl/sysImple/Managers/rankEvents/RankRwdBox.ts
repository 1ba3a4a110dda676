import type { PerkLook } from '#game';
import { PerkRow, StrTools, SysRef } from '#game';

/** A value to reach in a ranking event. */
export interface RankGoal {
  readonly mainID: number;
  readonly gemRankType: number;
  readonly rwd0: string;
  readonly count: number;
  readonly curCount: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly intro: string;
}

/** A value to reach, with what it gives. */
export class RankRwdBox extends PerkRow<RankGoal> {
  protected override lookOf({ canGet, count, curCount, hasGet, intro, rwd0 }: RankGoal): PerkLook {
    return {
      text: `${intro}${StrTools.getCurrencyStr(count)}`,
      progress: [curCount, count],
      items: rwd0,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ count: index, gemRankType: type, mainID: mainId }: RankGoal): void {
    SysRef.sendRpcNotice('28.225', { mainId, type, index });
  }
}
