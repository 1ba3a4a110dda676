import { ActivityType, SysRef } from '#game';
import { YYTransAct } from './YYTransAct';

/** The same while the server is new. */
export class NewSerYYTransAct extends YYTransAct {
  constructor() {
    super(ActivityType.NEWSER, SysRef.newSerManager);
  }
}
