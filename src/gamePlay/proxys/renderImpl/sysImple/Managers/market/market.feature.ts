import { feature } from '#game';
import { MarketManager } from './MarketManager';

/** Guild: an auction (宗门拍卖) of what a guild has won. */
export default feature({
  managers: { markManager: MarketManager },
  pages: { clanLeaderMan: [{ manager: MarketManager, tab: 1, label: '拍卖', dot: 'CLAN_AUCTION' }] },
});
