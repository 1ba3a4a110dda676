/*
 * Invites the player to record a clip and share it for a reward; `labChance` is left empty for the
 * code that opens it to fill.
 */
import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="录屏有礼">
    <label size="name" wrap height={68} textAlign="center" text="录下这一刻，分享出去就有谢礼" />
    <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
    <label var="labChance" size="second" tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnRecord" label="开始录制" />
    </Actions>
  </Dialog>
);
