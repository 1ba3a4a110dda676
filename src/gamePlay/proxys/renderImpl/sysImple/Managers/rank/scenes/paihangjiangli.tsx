import { RankAchCell } from '#classes';
import { Actions, Button, FullList, FullPanel, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const milestone = (
  <RankAchCell width={678} height={212}>
    <picture skin="row" {...whole} />
    <picture name="backReady" skin="card-parchment" {...whole} visible={false} />
    <richText name="htmlRewTips" x={24} y={18} width={630} height={32} />
    <box name="head" x={20} y={50} width={60} height={60} hitArea={[0, 0, 60, 60]}>
      <picture name="imgIcon" x={6} y={6} width={48} height={48} />
      <picture skin="avatar-frame" x={0} y={0} width={60} height={60} />
    </box>
    <label name="labName" x={92} y={62} width={300} height={34} bold />
    <label name="lev" x={392} y={62} width={100} height={34} size="second" tone="soft" />
    <list name="rwds" x={24} y={114} width={400} height={88} cell={rewardCell} columns={4} rows={1} gapX={10} />
    <Button name="scaBtnLook" kind="mist" small right={20} y={122} label="名单" />
    <label name="labGot" right={20} y={18} width={150} height={32} tone="off" textAlign="center" text="已领取" />
  </RankAchCell>
);

export default (
  <FullPanel title="达标奖励" coins={[]}>
    <label size="second" tone="soft" textAlign="center" text="只要有人先到，大家都有礼" />
    <FullList var="listRank" cell={milestone} gapY={12} />
    <Actions>
      <Button var="btnGet" kind="gold" width={420} label="全部领取" dot="imgTipGet" />
    </Actions>
  </FullPanel>
);
