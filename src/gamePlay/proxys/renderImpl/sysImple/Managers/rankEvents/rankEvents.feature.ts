import { feature } from '#game';
import { CSPayRankFrameManager } from './CSPayRankFrameManager';
import { FateRankList } from './FateRankList';
import { FateRankRwd } from './FateRankRwd';
import { GodStoneRankManager } from './GodStoneRankManager';
import { MoJinRankManager } from './MoJinRankManager';
import { QiankunDashi } from './QiankunDashi';
import { RankGoals } from './RankGoals';
import { RankHall } from './RankHall';

/** Events: events whose point is their ranking. */
export default feature({
  managers: {
    rankGoals: RankGoals,
    fateRankList: FateRankList,
    fateRankRwd: FateRankRwd,
    moJinRank: MoJinRankManager,
    qiankunDashi: QiankunDashi,
    rankHall: RankHall,
    godStoneRankManager: GodStoneRankManager,
    csPayRank: CSPayRankFrameManager,
  },
  redDots: ['MOJIN_RANK', 'RANK_HALL'],
});
