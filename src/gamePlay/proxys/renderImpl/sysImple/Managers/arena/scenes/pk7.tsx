/*
 * Lays out the ranking's window: tabs with the remaining time beside them, and below them two
 * bodies in the same place, of which the second starts hidden. There are three tabs but two
 * bodies, so season and daily rewards share listRwd and the row of the player's own reward.
 */
import { ArenaRankInfoItem, ArenaRankRwdItem, ArenaTop3Box } from '#classes';
import { FullList, PreviewItem, RankedRow, RankingPanel, RankRewardRow, SubTabs, whole } from '#kit';

/**
 * Shared by the list's cells and the player's own row, so that the same class can fill both.
 */
const row = { as: ArenaRankInfoItem, medal: 'boxRank', border: 'imgPortBorder' };

export default (
  <RankingPanel title="论剑榜" as={ArenaTop3Box}>
    <box height={72} mouseThrough>
      <SubTabs var="tabArena" items={['排名', '赛季奖励', '每日奖励']} />
      <label
        var="labRestTime"
        right={0}
        centerY={0}
        width={230}
        height={30}
        size="second"
        tone="soft"
        textAlign="right"
      />
    </box>
    <box grow>
      <box var="boxRanks" flow="column" gap={18} {...whole}>
        <FullList var="listRank" cell={<RankedRow {...row} />} gapY={8} />
        <RankedRow var="boxMy" {...row} own />
      </box>
      <box var="boxRwds" flow="column" gap={10} {...whole} visible={false}>
        <FullList var="listRwd" cell={<RankRewardRow as={ArenaRankRwdItem} />} gapY={8} />
        <picture skin="row-selected" width={678} height={104}>
          <label var="labMyRwd" x={14} width={140} centerY={0} height={60} bold tone="gain" wrap textAlign="center" />
          <list var="listMyRwd" x={160} y={12} width={500} height={80} columns={6} gapX={10} cell={<PreviewItem />} />
        </picture>
      </box>
    </box>
  </RankingPanel>
);
