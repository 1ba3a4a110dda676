import { feature } from '#game';
import { RankCrossServerManager } from './RankCrossServerManager';
import { RankEntranManager } from './RankEntranManager';
import { RankInfoCus } from './RankInfoCus';
import { RankManager } from './RankManager';
import { RankRewardManager } from './RankRewardManager';

export default feature({
  managers: {
    rankManager: RankManager,
    rankentranManager: RankEntranManager,
    rankRewardManager: RankRewardManager,
    rankCrossServerManager: RankCrossServerManager,
  },
  decoders: { '16.2': RankInfoCus },
});
