import { Actions, Button, Dialog } from '#kit';

/** The guild's race has begun. */
export default (
  <Dialog title="三界集结">
    <label height={80} size="name" textAlign="center" wrap text="三界已动，同门都在阵前等你。" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="稍后" />
      <Button var="btnGo" label="前往" />
    </Actions>
  </Dialog>
);
