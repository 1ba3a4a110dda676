import { claimPlace, TplTable } from '#game';
import type { stZhanXingDestinySync } from '#netData';
import { AstrologyTaskTpl } from './AstrologyTaskTpl';

export interface StarTask {
  readonly tpl: AstrologyTaskTpl;
  /** How far the player has come. */
  readonly taskCondition: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** Tasks as the server counts them: those that can be claimed first, claimed ones last. */
export function starTasks({ task: states }: Pick<stZhanXingDestinySync, 'task'>): readonly StarTask[] {
  return TplTable.getTbl(AstrologyTaskTpl)
    .getFlattenList()
    .map((tpl) => {
      const state = states.find(({ val1 }) => val1 === tpl.index);
      const taskCondition = state?.val3 ?? 0;
      return { tpl, taskCondition, canGet: taskCondition >= tpl.taskCondition, hasGet: !!state?.val2 };
    })
    .sort((a, b) => claimPlace(a) - claimPlace(b));
}
