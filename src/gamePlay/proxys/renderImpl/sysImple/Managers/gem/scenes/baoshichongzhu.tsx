import { Actions, Button, Dialog } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="宝石分解">
    <richText var="labDesc" width={470} height={100} wrap textAlign="center" />
    <box width={470} height={100}>
      <list var="listItem" cell={rewardCell} x={0} width={470} height={96} gapX={14} rows={1} scroll="horizontal" />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnOper" label="分解" />
    </Actions>
  </Dialog>
);
