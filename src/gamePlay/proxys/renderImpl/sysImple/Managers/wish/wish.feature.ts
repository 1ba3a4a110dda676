import type { PageHost } from '#game';
import { feature } from '#game';
import { WishExchangeManager } from './WishExchangeManager';
import { WishMainManager } from './WishMainManager';
import { WishSummonManager } from './WishSummonManager';

declare module '#game' {
  interface PageHosts {
    wishMan: PageHost;
  }
}

/** Draws: the altar under the wishing tree (祈愿), for heroes of a camp and for exchanging them. */
export default feature({
  managers: { wishMan: WishMainManager, wishSummonMan: WishSummonManager, wishExchange: WishExchangeManager },
  pages: {
    wishMan: [
      { manager: WishSummonManager, tab: 0, label: '祈愿' },
      { manager: WishExchangeManager, tab: 1, label: '换缘' },
    ],
  },
});
