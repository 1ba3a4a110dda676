/*
 * Lays out the dialog of point rewards: the camp's points on top, a scrolling ladder of steps, and
 * buttons to go back or claim. The vertical line stands before the list, so the steps are drawn
 * over it.
 */
import { PointRewardCell } from '#classes';
import { Actions, Button, Claimed, Dialog } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * The pill is 60 wide and the line behind the list runs from x 26 to 34, so both are centred on 30
 * and the line seems to thread the scores. imgOpen, imgWait and imgGet share one place at the
 * right: showing more than one at a time would print them over each other.
 */
const step = (
  <PointRewardCell width={470} height={120}>
    <picture skin="card" left={76} right={0} top={0} bottom={8} />
    <picture skin="pill" x={0} y={36} width={60} height={40} />
    <label name="labScore" x={0} y={36} width={60} height={40} ground="ink" bold textAlign="center" />
    <list name="listRwd" cell={itemCell} columns={2} rows={1} gapX={14} x={94} y={6} width={214} height={100} />
    <label
      name="imgOpen"
      right={20}
      width={120}
      centerY={-4}
      size="name"
      bold
      tone="gain"
      textAlign="center"
      text="可领取"
    />
    <label name="imgWait" right={20} width={120} centerY={-4} tone="off" textAlign="center" text="未达成" />
    <Claimed name="imgGet" right={20} width={120} height={34} centerY={-4} />
  </PointRewardCell>
);

/** What a camp's gallery points bring, step by step. */
export default (
  <Dialog title="谱分奖励">
    <hBox height={34} space={10}>
      <label var="camptitle" size="name" bold />
      <label size="name" tone="soft" text="谱分" />
      <label var="labPoints" size="name" bold tone="notice" />
    </hBox>
    <box width={470} height={600}>
      <picture var="imgLine" skin="progress" x={26} top={0} bottom={0} width={8} />
      <list var="listIntegral" cell={step} scroll="vertical" left={0} right={0} top={0} bottom={0} />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
      <Button var="btnGet" label="领取" />
    </Actions>
  </Dialog>
);
