import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="通关礼">
    <label var="labReqDesc" width={470} size="name" textAlign="center" />
    <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="以后再说" />
      <Button var="btnAD" kind="gold" label="看广告领取" />
    </Actions>
  </Dialog>
);
