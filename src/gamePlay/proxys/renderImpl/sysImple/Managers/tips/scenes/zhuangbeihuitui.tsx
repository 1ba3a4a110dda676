import { Actions, Button, Cost, Dialog, Row } from '#kit';
import itemCell from '#scenes/itemCell';

/** What gear gives back when its awakening is undone, and what that costs. */
export default (
  <Dialog title="还原">
    <richText var="labDesc" size="name" wrap height={68} />
    <list centred var="listItem" cell={itemCell} scroll="horizontal" width={470} height={100} gapX={14} />
    <Row live align="none" gap={24} height={40}>
      <Cost var="boxCost1" width={180} />
      <Cost var="boxCost2" width={180} />
    </Row>
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="还原" />
    </Actions>
  </Dialog>
);
