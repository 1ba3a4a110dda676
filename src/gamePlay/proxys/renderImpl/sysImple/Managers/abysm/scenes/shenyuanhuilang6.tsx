import { Actions, Button, Dialog } from '#kit';

/** A stage that is still closed. */
export default (
  <Dialog title="灯还没亮">
    <hBox height={44} space={8}>
      <label height={36} size="name" text="再等" />
      <label var="time" height={36} size="name" bold tone="notice" />
    </hBox>
    <Actions>
      <Button var="btnClose" label="知道了" />
    </Actions>
  </Dialog>
);
