import { feature } from '#game';
import { PeachField } from './PeachField';
import { PeachManager } from './PeachManager';
import { PeachReward } from './PeachReward';
import { PeachSweeping } from './PeachSweeping';

export default feature({
  managers: { peach: PeachManager, peachField: PeachField, peachReward: PeachReward, peachSweeping: PeachSweeping },
  redDots: ['PEACH', 'PEACH_RWD'],
});
