/*
 * Turns a goal into the look of a row and claims it. Count and claimed state are asked of `man`,
 * not kept here.
 */
import type { ActivitySubTpl, PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';

/** So many rings of the bell, and what they bring. */
export interface SummonGoal {
  readonly tpl: ActivitySubTpl;
  /** Whose goal it is. */
  readonly man: { readonly smNum: number; rwdGot(subID: number): boolean };
}

export class FestSummonCell extends PerkRow<SummonGoal> {
  /**
   * Claimed goes before reached: with `param1` 10, 9 rings are 'open', 12 are 'ready', and 'got'
   * after the claim.
   */
  protected override lookOf({ man, tpl }: SummonGoal): PerkLook {
    return {
      text: `${tpl.bgRes}${tpl.param1}次`,
      progress: [man.smNum, tpl.param1],
      items: tpl.rwd0,
      state: man.rwdGot(tpl.subID) ? 'got' : man.smNum >= tpl.param1 ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim({ tpl }: SummonGoal): void {
    SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
  }
}
