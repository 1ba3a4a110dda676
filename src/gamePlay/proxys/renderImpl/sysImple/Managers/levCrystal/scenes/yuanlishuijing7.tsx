import { Button, Dialog, FullList, Row } from '#kit';
import heroCell from '#scenes/heroCell';

/** Heroes for the crystal. */
export default (
  <Dialog title="选择英雄">
    <box flow="column" width={430} height={560}>
      <FullList var="listCard" cell={heroCell} columns={3} selectEnabled empty="" />
      <label
        var="labNoCardTip"
        free
        left={0}
        right={0}
        top={220}
        height={60}
        tone="off"
        textAlign="center"
        text="没有符合条件的英雄"
      />
    </box>
    <box height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnCancel" kind="neutral" label="取下" />
        <Button var="btnDone" label="确定" />
      </Row>
    </box>
  </Dialog>
);
