/*
 * Lays out the dialog for breaking an item down: the item, an arrow and the gain in one row, the
 * step row below, then cancel and confirm.
 */
import { Actions, Button, Dialog, ItemBox, Row, StepRow } from '#kit';

export default (
  <Dialog title="分解">
    <Row justify="center" gap={40} height={110}>
      <ItemBox var="boxItem" side={110} />
      <picture skin="btn-arrow" width={56} height={56} />
      <ItemBox var="boxGain" side={110} />
    </Row>
    <box width={470} height={72}>
      <StepRow />
    </box>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnResolve" label="分解" />
    </Actions>
  </Dialog>
);
