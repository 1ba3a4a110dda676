import { NestHarmRow, NestTop3Cell } from '#classes';
import { FullList, RankedRow, RankingPanel } from '#kit';

/** Who has hurt a beast, and how much. */
export default (
  <RankingPanel title="伤害排名" as={NestTop3Cell}>
    <FullList var="listRank" cell={<RankedRow as={NestHarmRow} />} empty="三名之后，虚位以待" ink="tea" />
  </RankingPanel>
);
