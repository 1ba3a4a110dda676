/*
 * Maps a lottery task to the look its inherited row draws; a claimed reward shows as got even
 * while canGet is still set.
 */
import type { LotteryTask } from './lotteryTasks';
import type { PerkLook } from './PerkRow';
import { PerkRow } from './PerkRow';

/** A task beside a lottery: it fills a `<GoalRow>`. */
export abstract class LotteryTaskCell extends PerkRow<LotteryTask> {
  protected lookOf({ canGet, condition, hasGet, tpl }: LotteryTask): PerkLook {
    return {
      text: tpl.desc,
      items: tpl.rwd,
      progress: [condition, tpl.condition],
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
    };
  }
}
