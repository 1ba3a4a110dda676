import { feature } from '#game';
import { ActEntranManager } from './ActEntranManager';
import { FunEntranceManager } from './FunEntranceManager';
import { TopBannerManager } from './TopBannerManager';

export default feature({
  managers: {
    actEntranceManager: ActEntranManager,
    funEntranceManager: FunEntranceManager,
    topBannerManager: TopBannerManager,
  },
});
