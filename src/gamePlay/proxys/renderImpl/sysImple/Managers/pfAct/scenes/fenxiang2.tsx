/*
 * Follows a finished recording and offers to share it; the words in `labDesc` are filled in from
 * outside.
 */
import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="录好了">
    <label var="labDesc" size="name" wrap height={68} textAlign="center" />
    <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="不了" />
      <Button var="btnShare" label="分享" />
    </Actions>
  </Dialog>
);
