/*
 * Lays out a ranking dialog with two tabs, whose contents, `boxRank` and `listRwd`, cover the same
 * area and so have to be shown one at a time.
 */
import { ZhuwangRankCell } from '#classes';
import { FullList, RankedRow, RankingPanel, RankRewardRow, SubTabs } from '#kit';

/**
 * Shared by the list rows and `boxMy`, so that the player's own row is filled through the same
 * names.
 */
const row = { as: ZhuwangRankCell, border: 'border', score: 'labPoint' };

/** The best of the season, and what places get. */
export default (
  <RankingPanel title="同律榜">
    <SubTabs var="tabType" items={['名次', '季末奖励']} />
    <box grow mouseThrough>
      <box var="boxRank" flow="column" gap={12} left={0} right={0} top={0} bottom={0}>
        <FullList var="listRank" cell={<RankedRow {...row} />} gapY={8} empty="三名之后，虚位以待" ink="tea" />
        <RankedRow var="boxMy" {...row} own />
      </box>
      <list var="listRwd" cell={<RankRewardRow />} scroll="vertical" gapY={10} left={0} right={0} top={0} bottom={0} />
    </box>
  </RankingPanel>
);
