import type { PageHost } from '#game';
import { feature } from '#game';
import { FundManager } from './FundManager';
import { JijinzhuManager } from './JijinzhuManager';

declare module '#game' {
  interface PageHosts {
    jijinzhuManager: PageHost;
  }
}

export default feature({
  managers: { jijinzhuManager: JijinzhuManager, fundManager: FundManager },
  redDots: ['FUND_ALL', 'FUND_1', 'FUND_2', 'FUND_3'],
});
