import { ActivityType, SysRef } from '#game';
import { FestExchange } from './FestExchange';

/** And at the second one. */
export class FestBExchange extends FestExchange {
  constructor() {
    super(ActivityType.FEST_ACT2, SysRef.festBAct);
  }
}
