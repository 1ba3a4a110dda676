import { Button, Dialog, Row } from '#kit';
import itemCell from '#scenes/itemCell';

/** How a riddle ended. */
export default (
  <Dialog title="猜着了">
    <label var="labWords" width={470} height={40} textAlign="center" />
    <list free var="listRwd" x={85} top={150} width={470} height={100} gapX={16} columns={4} cell={itemCell} />
    <box width={470} height={90} />
    <box width={470} height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnBack" kind="neutral" label="歇一会儿" />
        <Button var="btnGo" label="下一题" />
      </Row>
    </box>
  </Dialog>
);
