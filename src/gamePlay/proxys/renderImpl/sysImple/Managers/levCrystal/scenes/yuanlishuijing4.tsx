import { Actions, Button, Dialog } from '#kit';

/** Ends the wait for a place. */
export default (
  <Dialog title="冷却中">
    <label height={80} wrap size="name" textAlign="center" text="这个位置还在冷却，要立即恢复吗？" />
    <Actions>
      <Button var="btnDone" label="立即恢复" />
    </Actions>
  </Dialog>
);
