import { Actions, Button, Dialog, ItemBox, PriceButton } from '#kit';

/** The pack of a day. */
export default (
  <Dialog title="">
    <ItemBox var="icon" side={120} />
    <label var="labName" width={420} size="name" bold textAlign="center" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="" />
      <PriceButton var="btnBuy" width={220} label="" />
    </Actions>
  </Dialog>
);
