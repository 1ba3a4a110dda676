import { feature } from '#game';
import { LimitLoopCardRecovery } from './LimitLoopCardRecovery';
import { NewSerCardRecovery } from './NewSerCardRecovery';

/** Events: heroes go back a few stars for some days, and nearly all that they cost comes back. */
export default feature({
  managers: { newSerCardRecovery: NewSerCardRecovery, limitLoopCardRecovery: LimitLoopCardRecovery },
});
