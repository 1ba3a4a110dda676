import { feature, SysRef } from '#game';
import { MarkCrossManager } from './MarkCrossManager';
import { MarketManager } from './MarketManager';

/** Guild: an auction (宗门拍卖) of what a guild has won. */
export default feature({
  managers: { markManager: MarketManager, markCrossManager: MarkCrossManager },
  pages: {
    clanLeaderMan: [
      { manager: MarketManager, tab: 1, label: '拍卖', dot: 'CLAN_AUCTION' },
      { manager: MarkCrossManager, tab: 2, label: '全服拍卖', shows: (): boolean => SysRef.markCrossManager.isHeld },
    ],
  },
});
