import { RingRankCell } from '#classes';
import { FullList, PreviewItem, RankedRow, RankingPanel, RankRewardRow, SubTabs, whole } from '#kit';

const row = { as: RingRankCell, medal: 'boxRank' };

export default (
  <RankingPanel title="擂台榜">
    <box height={72} mouseThrough>
      <SubTabs var="tabCsArenaRank" items={['排名', '赛季奖励', '每日奖励']} />
      <label
        right={110}
        centerY={0}
        width={130}
        height={30}
        size="second"
        tone="soft"
        textAlign="right"
        text="历史最高"
      />
      <label var="labHis" right={0} centerY={0} width={104} height={34} bold tone="notice" textAlign="right" />
    </box>
    <box grow>
      <box var="boxRank" flow="column" gap={18} {...whole}>
        <FullList var="listRank" cell={<RankedRow {...row} />} gapY={8} />
        <RankedRow var="boxMy" {...row} own />
      </box>
      <box var="boxRwds" flow="column" gap={10} {...whole} visible={false}>
        <FullList var="listRwds" cell={<RankRewardRow />} gapY={8} />
        <picture skin="row-selected" width={678} height={104}>
          <label var="labMyRwd" x={14} width={140} centerY={0} height={60} bold tone="gain" wrap textAlign="center" />
          <list var="listMyRwd" x={160} y={12} width={500} height={80} columns={6} gapX={10} cell={<PreviewItem />} />
        </picture>
      </box>
    </box>
  </RankingPanel>
);
