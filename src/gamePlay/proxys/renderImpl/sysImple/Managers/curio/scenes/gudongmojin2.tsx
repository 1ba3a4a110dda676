/*
 * Shows the milestones of a hunt as a row of rewards under one progress bar. Bar and list share
 * their left edge and their width of 470, so that the bar's fill can be matched to the rewards
 * below it.
 */
import { CurioRwdBox } from '#classes';
import { Actions, Button, Dialog, ItemBox, Progress, Row } from '#kit';

/**
 * Six cells of 72 with five gaps of 7 take 467 of those 470; a wider cell would no longer fit.
 */
const reward = (
  <CurioRwdBox width={72} height={160}>
    <ItemBox name="ctn" side={72} />
    <picture name="got" skin="check-on" x={32} y={32} width={40} height={40} visible={false} />
    <label name="labNeed" x={0} y={76} width={72} height={28} size="second" bold textAlign="center" />
    <Button name="btnGet" kind="gold" small x={0} y={106} width={72} height={54} label="领取" />
  </CurioRwdBox>
);

/** Rewards for many digs. */
export default (
  <Dialog title="寻宝目标">
    <Row height={36} gap={10} justify="center">
      <label var="labCountTip" width={110} tone="soft" textAlign="right" />
      <label var="labCount" width={90} size="name" bold tone="notice" />
    </Row>
    <label var="labTip" size="second" tone="soft" textAlign="center" />
    <box height={220}>
      <Progress var="proVal" skin="progress-gold" x={0} y={0} width={470} />
      <list var="listItem" cell={reward} columns={6} rows={1} gapX={7} x={0} y={34} width={470} height={180} />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
