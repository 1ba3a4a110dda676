import type { AttrEntry } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { combineAttrs, splitAsPair } from '#src/gamePlay/proxys/logicImpl/types/attr/attrLists';
import { CardStarTask } from '../tpl/CardStarTask';
import { CardStarTpl } from '../tpl/CardStarTpl';

/** The star tasks that a hero has done: bit i of `task` belongs to the one at i. */
export const doneTasks = (cardId: number, task: number): number[] => doneOf(CardStarTpl.queryByID(cardId)?.task, task);

const doneOf = (ids: readonly number[] = [], task = 0): number[] => ids.filter((_, i) => (task >> i) & 1);

/** What they gave the hero, in the order of the attributes. */
export const taskAttrs = (cardId: number, task: number, field: 'attr' | 'fixAttr'): AttrEntry[] =>
  combineAttrs(
    [],
    doneTasks(cardId, task).flatMap((id) => splitAsPair(CardStarTask.queryByID(id)?.[field])),
  ).map(({ type, value }) => ({ type, value }));

export const taskLevels = (ids: readonly number[], task: number): number =>
  doneOf(ids, task).reduce((sum, id) => sum + (CardStarTask.queryByID(id)?.levMax ?? 0), 0);
