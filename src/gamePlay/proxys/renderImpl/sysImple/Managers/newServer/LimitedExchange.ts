import { ActivityType, SysRef } from '#game';
import { AfkRwdActManager } from './AfkRwdActManager';

const EXCHANGE = 2;

/** The same exchange among the time-limited events. */
export class LimitedExchange extends AfkRwdActManager {
  constructor() {
    super(ActivityType.LIMIT, EXCHANGE, SysRef.limitManager);
  }
}
