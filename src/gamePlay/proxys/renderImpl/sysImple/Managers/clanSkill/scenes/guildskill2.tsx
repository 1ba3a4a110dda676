import { Actions, Amount, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="重置技能">
    <label var="labJob" width={470} height={32} size="name" bold textAlign="center" />
    <richText var="htmlDesc" width={470} height={68} wrap textAlign="center" />
    <list centred var="listBack" cell={rewardCell} columns={4} rows={1} gapX={14} width={396} />
    <Amount box="boxCost" var="labCost" icon="coin-jade" size="name" text="0" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="重置" />
    </Actions>
  </Dialog>
);
