/*
 * Lays out the ranking: the podium in GuildTop3Box, later places in listRank, the player's own row
 * in boxMy.
 */
import { BossHarmRow, GuildTop3Box } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';

export default (
  <RankingPanel title="讨伐榜" as={GuildTop3Box}>
    <FullList var="listRank" cell={<RankedRow as={BossHarmRow} />} empty="三名之后，虚位以待" ink="tea" />
    <RankedRow var="boxMy" as={BossHarmRow} own />
  </RankingPanel>
);
