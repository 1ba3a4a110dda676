import { ActivityType, SysRef } from '#game';
import { FiveCardTable } from './FiveCardTable';

/** The same in the first days of a server, with heroes who come sooner. */
export class NewFiveCardTable extends FiveCardTable {
  protected override readonly ground = 'ui/common/skyBridge.webp';

  constructor() {
    super(ActivityType.NEWSER, SysRef.newSerManager);
  }
}
