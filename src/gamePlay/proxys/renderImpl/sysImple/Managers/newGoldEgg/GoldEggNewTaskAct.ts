/*
 * Gives the task list of `StockedGoals` its `jindan4UI` view and inherits all other behaviour.
 */
import type { ActFrameManager } from '#game';
import { StockedGoals } from '#game';
import { jindan4UI } from '#views';

/** What earns hammers. */
export class GoldEggNewTaskAct extends StockedGoals<jindan4UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, jindan4UI);
  }
}
