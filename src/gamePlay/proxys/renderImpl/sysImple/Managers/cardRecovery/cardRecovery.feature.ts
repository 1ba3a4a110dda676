import { feature } from '#game';
import { LimitLoopCardRecovery } from './LimitLoopCardRecovery';
import { NewSerCardRecovery } from './NewSerCardRecovery';

export default feature({
  managers: { newSerCardRecovery: NewSerCardRecovery, limitLoopCardRecovery: LimitLoopCardRecovery },
});
