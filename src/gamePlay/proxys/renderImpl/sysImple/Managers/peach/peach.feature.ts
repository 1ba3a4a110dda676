import { feature } from '#game';
import { PeachField } from './PeachField';
import { PeachManager } from './PeachManager';
import { PeachReward } from './PeachReward';
import { PeachSweeping } from './PeachSweeping';

/** Battles: the peach garden (蟠桃园), a tree whose peaches have a guard each. */
export default feature({
  managers: { peach: PeachManager, peachField: PeachField, peachReward: PeachReward, peachSweeping: PeachSweeping },
  redDots: ['PEACH', 'PEACH_RWD'],
});
