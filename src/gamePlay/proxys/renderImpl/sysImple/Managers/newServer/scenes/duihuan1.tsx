import { AfkItemCell } from '#classes';
import { Button, Dialog, FullList, Row, ShopWare } from '#kit';

/** The shelf by itself. */
export default (
  <Dialog title="余庆铺" height={1000}>
    <Button free var="btnClose" skin="btn-close" right={10} top={-10} />
    <Row height={44} justify="center" gap={12}>
      <label var="labCoin" width={170} tone="soft" textAlign="right" />
      <label var="labNum" width={170} size="name" bold />
    </Row>
    <FullList var="listItem" cell={<ShopWare as={AfkItemCell} />} columns={2} />
  </Dialog>
);
