import { feature } from '#game';
import { ActEntranManager } from './ActEntranManager';
import { namedDots } from './cityBuildings';
import { FunEntranceManager } from './FunEntranceManager';
import { TopBannerManager } from './TopBannerManager';

/** City: the city itself, the bar below it and the one above with what the player owns. */
export default feature({
  managers: {
    actEntranceManager: ActEntranManager,
    funEntranceManager: FunEntranceManager,
    topBannerManager: TopBannerManager,
  },
  redDots: namedDots,
});
