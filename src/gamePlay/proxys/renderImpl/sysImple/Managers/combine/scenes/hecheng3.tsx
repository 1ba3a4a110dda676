/*
 * Lays out the dialog that merges heroes: the item, a row of steps, shortcuts to the fewest and
 * the most, and buttons to close or to merge.
 */
import { Actions, Button, Dialog, ItemBox, Row, StepRow } from '#kit';

export default (
  <Dialog title="合成英雄">
    <ItemBox var="boxItem" side={110} />
    <box width={470} height={72}>
      <StepRow />
    </box>
    <Row width={470} justify="between">
      <Button var="btnMin" kind="mist" small label="最少" width={110} />
      <Button var="btnMax" kind="mist" small label="最多" width={110} />
    </Row>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnCom" label="合成" />
    </Actions>
  </Dialog>
);
