import { Button, Dialog, place, Row } from '#kit';
import itemCell from '#scenes/itemCell';

/** How a riddle ended: its lantern burns, or it doesn't. */
export default (
  <Dialog title="猜着了">
    <box width={470} height={190}>
      <picture var="imgRays" skin="ui/mini/riddleRays.png" {...place(110, -30, 250, 250)} />
      <picture var="imgLamp" skin="ui/mini/riddleRound.png" {...place(163, 0, 144, 180)} />
    </box>
    <label var="labWords" width={470} height={40} size="name" bold textAlign="center" />
    <box width={470} height={100}>
      <list var="listRwd" {...place(0, 0, 470, 100)} gapX={16} columns={4} cell={itemCell} />
    </box>
    <box width={470} height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnBack" kind="neutral" label="歇一会儿" />
        <Button var="btnGo" label="下一题" />
      </Row>
    </box>
  </Dialog>
);
