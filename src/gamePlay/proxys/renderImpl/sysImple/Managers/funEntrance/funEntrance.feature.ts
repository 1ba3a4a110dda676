import { feature } from '#game';
import { ActEntranManager } from './ActEntranManager';
import { namedDots } from './cityBuildings';
import { FunEntranceManager } from './FunEntranceManager';
import { TopBannerManager } from './TopBannerManager';

export default feature({
  managers: {
    actEntranceManager: ActEntranManager,
    funEntranceManager: FunEntranceManager,
    topBannerManager: TopBannerManager,
  },
  redDots: namedDots,
});
