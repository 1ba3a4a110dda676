import type { PageHost } from '#game';
import { feature } from '#game';
import { FundManager } from './FundManager';
import { JijinzhuManager } from './JijinzhuManager';

declare module '#game' {
  interface PageHosts {
    jijinzhuManager: PageHost;
  }
}

/** Shops: funds (基金), bought once, which pay for how far the player comes. */
export default feature({
  managers: { jijinzhuManager: JijinzhuManager, fundManager: FundManager },
  redDots: ['FUND_ALL', 'FUND_1', 'FUND_2', 'FUND_3'],
});
