import { feature, SysRef } from '#game';
import { MarkCrossManager } from './MarkCrossManager';
import { MarketManager } from './MarketManager';

/** Guild: an auction (宗门拍卖) of what a guild has won. */
export default feature({
  managers: { markManager: MarketManager, markCrossManager: MarkCrossManager },
  redDots: ['MARKET', 'MARKET_CROSS'],
  pages: {
    clanLeaderMan: [
      { manager: MarketManager, tab: 1, label: '拍卖', dot: 'MARKET' },
      {
        manager: MarkCrossManager,
        tab: 2,
        label: '全泽拍卖',
        dot: 'MARKET_CROSS',
        shows: (): boolean => SysRef.markCrossManager.isHeld,
      },
    ],
  },
});
