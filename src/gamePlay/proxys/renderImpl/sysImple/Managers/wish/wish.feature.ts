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

export default feature({
  managers: { wishMan: WishMainManager, wishSummonMan: WishSummonManager, wishExchange: WishExchangeManager },
  pages: {
    wishMan: [
      { manager: WishSummonManager, tab: 0, label: '祈愿' },
      { manager: WishExchangeManager, tab: 1, label: '换缘' },
    ],
  },
});
