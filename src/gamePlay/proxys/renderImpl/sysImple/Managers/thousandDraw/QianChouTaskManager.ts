import { GoalTab } from '#game';

/** What earns notes. */
export class QianChouTaskManager extends GoalTab {}
