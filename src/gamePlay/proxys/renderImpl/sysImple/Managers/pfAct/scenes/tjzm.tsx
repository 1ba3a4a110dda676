/*
 * Offers a reward for the game on the desktop; `btnOper` starts as the adding and is relabelled
 * once there is something to claim.
 */
import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="桌面有礼">
    <label size="name" wrap height={68} textAlign="center" text="把雾泽放到桌面上，下次一点就回来" />
    <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="以后再说" />
      <Button var="btnOper" label="添加到桌面" dot="imgTips" />
    </Actions>
  </Dialog>
);
