import { ActivityType, SysRef } from '#game';
import { EventRecovery } from './EventRecovery';

/** While the server is new. */
export class NewSerCardRecovery extends EventRecovery {
  constructor() {
    super(ActivityType.NEWSER, SysRef.newSerManager);
  }
}
