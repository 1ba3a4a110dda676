import { feature } from '#game';
import { RankCrossServerManager } from './RankCrossServerManager';
import { RankEntranManager } from './RankEntranManager';
import { RankInfoCus } from './RankInfoCus';
import { RankManager } from './RankManager';
import { RankRewardManager } from './RankRewardManager';

/** Friends: rankings (排行榜) of players and guilds, and rewards for whoever is the first. */
export default feature({
  managers: {
    rankManager: RankManager,
    rankentranManager: RankEntranManager,
    rankRewardManager: RankRewardManager,
    rankCrossServerManager: RankCrossServerManager,
  },
  decoders: { '16.2': RankInfoCus },
});
