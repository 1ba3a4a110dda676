/*
 * Joins a beauty's task rows with the player's progress; both go by the task's index, and missing
 * progress counts as 0.
 */
import { AchTpl } from '#game';
import type { pbBeautyInfo } from '#netData';
import type { BeautyTask } from './cells/BeautyTaskBox';
import type { BeautyTpl } from './tpl/BeautyTpl';

/** What befriends a beauty. */
export const tasksOf = (
  { id, task: ids }: Pick<BeautyTpl, 'id' | 'task'>,
  { task: claimed, vals }: Readonly<pbBeautyInfo>,
): BeautyTask[] =>
  ids.map((taskId, idx) => {
    const { cnt4Cpl, gameactionID, name, rwd } = AchTpl.queryByID(taskId)!;
    const nVal = Math.min(vals[idx] ?? 0, cnt4Cpl);
    // Bit idx tells a claimed task: 5 is binary 101, so tasks 0 and 2 are claimed.
    const hasGet = ((claimed >> idx) & 1) === 1;
    return {
      beautyId: id,
      idx,
      name,
      rwd: rwd[0],
      cnt4Cpl,
      gameactionID,
      nVal,
      hasGet,
      canGet: !hasGet && nVal >= cnt4Cpl,
    };
  });
