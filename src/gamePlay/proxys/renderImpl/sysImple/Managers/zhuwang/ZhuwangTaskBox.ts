/*
 * Turns a daily goal into the look of a perk row, and sends its claim by the goal's index or seeks
 * a fight.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { ZhuwangTaskTpl } from './ZhuwangTaskTpl';
import { ZhuwangAsk } from './zhuwangRules';

export interface DailyGoal {
  readonly tpl: ZhuwangTaskTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A goal of the day: it is claimed here, or leads to the next fight. */
export class ZhuwangTaskBox extends PerkRow<DailyGoal> {
  /**
   * Progress stops at the condition: 7 wins for a goal of 5 read as 5 of 5. `hasGet` is tested
   * first, so a claimed goal stays claimed even if `canGet` is set.
   */
  protected override lookOf({ canGet, hasGet, tpl }: DailyGoal): PerkLook {
    const { dailyWin, playtimes } = SysRef.zhuwang.Player;
    return {
      text: tpl.taskStr,
      progress: [Math.min(tpl.taskType ? dailyWin : playtimes, tpl.taskCondition), tpl.taskCondition],
      items: tpl.taskRwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
    };
  }
  protected override claim({ tpl }: DailyGoal): void {
    SysRef.zhuwang.ask(ZhuwangAsk.TASK, tpl.index);
  }
  protected override go(): void {
    SysRef.zhuwang.seek();
  }
}
