import { OverLordRankBox } from '#classes';
import { FullList, place, RankedRow, RankingPanel, RankRewardRow, SubTabs, whole } from '#kit';

/** The ranking of the season. */
export default (
  <RankingPanel title="霸主榜">
    <box height={72} mouseThrough>
      <SubTabs var="tabType" items={['排名', '奖励']} />
      <label {...place(420, 20, 110, 32)} tone="soft" textAlign="right" text="当前通关" />
      <label var="labFloor" {...place(540, 18, 138, 36)} size="name" bold tone="notice" />
    </box>
    <box grow>
      <box var="boxRank" flow="column" gap={18} {...whole}>
        <FullList var="listRank" cell={<RankedRow as={OverLordRankBox} />} gapY={8} />
        <RankedRow var="boxMy" as={OverLordRankBox} own />
      </box>
      <box var="boxRwd" flow="column" gap={10} {...whole} visible={false}>
        <FullList var="listRwd" cell={<RankRewardRow />} gapY={8} />
        <label size="note" tone="soft" textAlign="center" text="注：保持排名可获得奖励，奖励在活动结束通过邮件发放！" />
      </box>
    </box>
  </RankingPanel>
);
