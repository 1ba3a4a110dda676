import { feature } from '#game';
import { PeachReward } from './PeachReward';
import { PeachSweeping } from './PeachSweeping';

export default feature({ managers: { peachReward: PeachReward, peachSweeping: PeachSweeping } });
