import { ClanTaskRwdCell } from '#classes';
import { Actions, Button, Column, Dialog, FullList } from '#kit';
import rewardCell from '#scenes/rewardCell';

const reward = (
  <ClanTaskRwdCell width={500} height={156}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <richText name="desc" x={24} y={14} width={330} height={30} size="body" />
    <list name="listRwd" x={24} y={52} width={290} cell={rewardCell} columns={3} gapX={10} height={88} />
    <Button name="btn" kind="gold" small x={336} y={46} label="领取" />
    <label name="finish" x={336} y={66} width={150} height={32} tone="off" textAlign="center" text="已领取" />
  </ClanTaskRwdCell>
);

export default (
  <Dialog title="活跃奖励">
    <Column width={500} height={640}>
      <FullList var="listRwd" cell={reward} />
    </Column>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
    </Actions>
  </Dialog>
);
