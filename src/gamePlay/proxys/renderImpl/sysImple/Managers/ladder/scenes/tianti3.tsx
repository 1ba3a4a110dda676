import { LadderRankBox } from '#classes';
import { Button, FullList, RankedRow, RankingPanel, RankRewardRow, SubTabs, whole } from '#kit';

const row = { as: LadderRankBox, border: 'border' };

export default (
  <RankingPanel title="云梯榜">
    <box height={72} mouseThrough>
      <SubTabs var="tabType" items={['排名', '赛季奖励', '每周奖励']} />
      {[270, 20, 510].map((x, i) => (
        <Button var={`btnVote${i}`} kind="neutral" small x={x} y={i ? -82 : -130} width={130} height={52} label="赞" />
      ))}
    </box>
    <box grow>
      <box var="boxRank" flow="column" gap={18} {...whole}>
        <FullList var="listRank" cell={<RankedRow {...row} />} gapY={8} />
        <RankedRow var="boxMy" {...row} own />
      </box>
      <box var="boxRwd" flow="column" gap={10} {...whole} visible={false}>
        <FullList var="listRwd" cell={<RankRewardRow />} gapY={8} />
      </box>
    </box>
  </RankingPanel>
);
