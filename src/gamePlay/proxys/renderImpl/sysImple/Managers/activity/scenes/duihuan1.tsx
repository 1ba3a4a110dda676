import { EventWareCell } from '#classes';
import { Button, Dialog, FullList, Row, ShopWare } from '#kit';

/** The shelf of an event by itself. */
export default (
  <Dialog title="余庆铺" height={1000}>
    <Button free var="btnClose" skin="btn-close" right={10} top={-10} />
    <Row height={44} justify="center" gap={12}>
      <label var="labCoin" width={120} tone="soft" textAlign="right" />
      <label var="labNum" width={130} size="name" bold />
      <label var="labTime" width={190} size="second" tone="soft" textAlign="right" />
    </Row>
    <FullList var="listItem" cell={<ShopWare as={EventWareCell} />} columns={2} />
  </Dialog>
);
