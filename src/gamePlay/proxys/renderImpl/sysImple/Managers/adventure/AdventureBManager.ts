import { ActivityType, SysRef } from '#game';
import { AdventureManager } from './AdventureManager';

/** The same way at the second festival. */
export class AdventureBManager extends AdventureManager {
  constructor() {
    super(ActivityType.FEST_ACT2, undefined, SysRef.festBAct);
  }
}
