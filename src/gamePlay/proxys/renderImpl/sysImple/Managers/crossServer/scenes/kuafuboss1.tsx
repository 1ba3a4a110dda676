import { BossHarmRow, GuildTop3Box } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';

export default (
  <RankingPanel title="讨伐榜" as={GuildTop3Box}>
    <FullList var="listRank" cell={<RankedRow as={BossHarmRow} />} empty="还没有人动手" ink="cat" />
    <RankedRow var="boxMy" as={BossHarmRow} own />
  </RankingPanel>
);
