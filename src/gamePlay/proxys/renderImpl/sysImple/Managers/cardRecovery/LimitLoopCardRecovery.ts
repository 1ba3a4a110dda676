import { ActivityType, SysRef } from '#game';
import { EventRecovery } from './EventRecovery';

/** Again and again, for some days. */
export class LimitLoopCardRecovery extends EventRecovery {
  constructor() {
    super(ActivityType.LIMIT, SysRef.limitManager);
  }
}
