import { Actions, Button, Dialog, Stakes } from '#kit';

/** The demon stands. */
export default (
  <Dialog title="惜败">
    <box var="imgEff" width={1} height={1} />
    <label textAlign="center" text="当前战斗：魔神挑战" />
    <label size="second" tone="soft" textAlign="center" text="获得奖励" />
    <Stakes var="listRwd" side={90} count={4} />
    <Actions gap={16}>
      <Button var="btnStatistics" kind="neutral" small width={140} label="战况" />
      <Button var="btnReturn" kind="neutral" small width={140} label="返回" />
      <Button var="btnSure" small width={140} label="确定" />
    </Actions>
  </Dialog>
);
