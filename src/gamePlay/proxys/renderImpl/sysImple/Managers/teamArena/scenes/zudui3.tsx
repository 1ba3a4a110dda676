/*
 * Builds the ranking dialog, whose two pages lie on top of each other in one growing box. The
 * reward page starts invisible, so a change of tab has to hide one page and show the other.
 */
import { TeamArenaRankBox, TeamArenaTop3Box } from '#classes';
import { FullList, PreviewItem, place, RankedRow, RankingPanel, RankRewardRow, SubTabs, whole } from '#kit';

/**
 * Shared by the rows of the list and the player's own row, so that class, score label and icon
 * stay the same in both.
 */
const row = {
  as: TeamArenaRankBox,
  score: 'labPoint',
  children: <picture name="imgPointIcon" {...place(446, 18, 48, 48)} />,
};

export default (
  <RankingPanel title="同行榜" as={TeamArenaTop3Box}>
    <SubTabs var="tabType" items={['排名', '赛季奖励']} />
    <box grow>
      <box var="boxRank" flow="column" gap={10} {...whole}>
        <FullList var="listRank" cell={<RankedRow {...row} />} gapY={8} />
        <RankedRow var="boxMy" {...row} own />
      </box>
      <box var="boxRwd" flow="column" gap={10} {...whole} visible={false}>
        <FullList var="listRwd" cell={<RankRewardRow />} gapY={8} />
        <picture skin="row-selected" width={678} height={104}>
          <label
            var="labMyRankPer"
            x={14}
            width={140}
            centerY={0}
            height={60}
            bold
            tone="gain"
            wrap
            textAlign="center"
          />
          <list var="listMyRwd" x={160} y={12} width={500} height={80} columns={6} gapX={10} cell={<PreviewItem />} />
        </picture>
      </box>
    </box>
  </RankingPanel>
);
