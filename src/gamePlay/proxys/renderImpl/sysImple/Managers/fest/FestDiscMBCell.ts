/*
 * Turns one goal of the wheel into a row with its progress and reward, and sends the claim when
 * asked to.
 */
import type { ActivitySubTpl, PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';

interface DiscGoal {
  readonly tpl: ActivitySubTpl;
  /** Throws so far. */
  readonly count: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** So many throws, and what they bring. */
export class FestDiscMBCell extends PerkRow<DiscGoal> {
  protected override lookOf({ canGet, count, hasGet, tpl }: DiscGoal): PerkLook {
    // `canGet` is looked at first, so a reward that can be claimed shows as ready before anything
    // else.
    return {
      text: tpl.desc,
      progress: [count, tpl.param1],
      items: tpl.rwd0,
      state: canGet ? 'ready' : hasGet ? 'got' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ tpl }: DiscGoal): void {
    SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
  }
}
