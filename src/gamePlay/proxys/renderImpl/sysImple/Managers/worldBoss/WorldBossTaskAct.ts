import type { ActFrameManager } from '#game';
import { StockedGoals } from '#game';
import { shijieshouling1UI } from '#views';

/** What there is to do before and after the boss. */
export class WorldBossTaskAct extends StockedGoals<shijieshouling1UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, shijieshouling1UI);
  }
}
