/*
 * Lays out a payment window: goods, price and balance, a small button for trying a failed payment,
 * then cancel and pay.
 */
import { Actions, Button, Dialog, Fact } from '#kit';

export default (
  <Dialog title="付款">
    <Fact label="商品" value="labGoodsName" width={470} />
    <Fact label="价格" value="labRMB" width={470} />
    <Fact label="余额" value="labRestRMB" width={470} />
    <Button var="btnFail" kind="mist" small label="试付失败" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnConfirm" label="付款" />
    </Actions>
  </Dialog>
);
