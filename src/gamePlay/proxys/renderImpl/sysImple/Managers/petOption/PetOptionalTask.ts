import type { ActFrameManager } from '#game';
import { StockedGoals } from '#game';
import { zixuanzhaohuan6UI } from '#views';

/** Footprints in the hills: what is done brings whistles. */
export class PetOptionalTask extends StockedGoals<zixuanzhaohuan6UI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, zixuanzhaohuan6UI);
  }
}
