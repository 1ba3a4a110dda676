/*
 * Lays out the damage ranking; listed rows and the player's own row below share one row class.
 */
import { BossHarmRow, GuildTop3Box } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';

export default (
  <RankingPanel title="伤害排名" as={GuildTop3Box}>
    <FullList var="listRank" cell={<RankedRow as={BossHarmRow} />} selectEnabled empty="三名之后，虚位以待" ink="tea" />
    <RankedRow var="boxMy" as={BossHarmRow} own />
  </RankingPanel>
);
