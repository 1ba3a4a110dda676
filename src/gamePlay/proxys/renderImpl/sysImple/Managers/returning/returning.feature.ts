import type { PageHost } from '#game';
import { feature } from '#game';
import { PlayerRegreHY } from './PlayerRegreHY';
import { PlayerRegressionGift } from './PlayerRegressionGift';
import { PlayerRegressionManager } from './PlayerRegressionManager';
import { PlayerRegressionShop } from './PlayerRegressionShop';
import { PlayerRegressionZL } from './PlayerRegressionZL';

declare module '#game' {
  interface PageHosts {
    playerRegressionManager: PageHost;
  }
}

/** Events: a welcome for players who were away for long (久别重逢), with tasks, packs and a pass. */
export default feature({
  managers: {
    playerRegressionManager: PlayerRegressionManager,
    playerRegreHY: PlayerRegreHY,
    playerRegressionGift: PlayerRegressionGift,
    playerRegressionShop: PlayerRegressionShop,
    playerRegressionZL: PlayerRegressionZL,
  },
  pages: {
    playerRegressionManager: [
      { manager: PlayerRegreHY, tab: 1, label: '归途', dot: 67642001 },
      { manager: PlayerRegressionGift, tab: 2, label: '接风' },
      { manager: PlayerRegressionShop, tab: 3, label: '包裹' },
      { manager: PlayerRegressionZL, tab: 4, label: '战令', dot: 67642004 },
    ],
  },
});
