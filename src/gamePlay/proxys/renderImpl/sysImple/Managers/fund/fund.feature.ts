import { feature } from '#game';
import { FundManager } from './FundManager';
import { JijinzhuManager } from './JijinzhuManager';

export default feature({
  managers: { jijinzhuManager: JijinzhuManager, fundManager: FundManager },
  redDots: ['FUND_ALL', 'FUND_1', 'FUND_2', 'FUND_3'],
});
