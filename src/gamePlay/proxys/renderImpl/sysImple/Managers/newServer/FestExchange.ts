import type { ActFrameManager } from '#game';
import { ActivityType, SysRef } from '#game';
import { AfkRwdActManager } from './AfkRwdActManager';

const EXCHANGE = 2;

/** The same exchange at the festival. */
export class FestExchange extends AfkRwdActManager {
  constructor(type: number = ActivityType.FEST, master: ActFrameManager = SysRef.festActManager) {
    super(type, EXCHANGE, master);
  }
}
