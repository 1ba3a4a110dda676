import { FullList, FullPanel, RankRewardRow } from '#kit';

/** What the places of the peak get. */
export default (
  <FullPanel title="巅峰奖励" coins={[]}>
    <FullList var="listRank" cell={<RankRewardRow />} gapY={8} />
    <picture free var="imgRankNext" skin="arrow-down" centerX={0} bottom={-14} visible={false} />
  </FullPanel>
);
