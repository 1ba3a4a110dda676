import { ThreeRealmsHonorCell } from '#classes';
import { FullList, RankingPanel, RankRewardRow } from '#kit';

/** The guilds that stood first in the last final, and what its places bring. */
export default (
  <RankingPanel title="三界荣誉" as={ThreeRealmsHonorCell}>
    <label height={40} size="name" bold textAlign="center" text="雾心敲钟 · 宗门名次奖励" />
    <FullList var="listRwd" cell={<RankRewardRow />} gapY={8} />
  </RankingPanel>
);
