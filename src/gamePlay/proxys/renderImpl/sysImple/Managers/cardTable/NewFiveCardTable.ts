import { ActivityType, SysRef } from '#game';
import { FiveCardTable } from './FiveCardTable';

/** The same in the first days of a server, with heroes who come sooner. */
export class NewFiveCardTable extends FiveCardTable {
  constructor() {
    super(ActivityType.NEWSER, SysRef.newSerManager);
  }
}
