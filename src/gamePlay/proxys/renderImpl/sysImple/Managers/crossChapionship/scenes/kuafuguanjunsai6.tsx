import { Actions, Button, Dialog } from '#kit';

/** A line that rolls over the fights. */
export default (
  <Dialog title="发弹幕">
    <label var="labTip" width={470} height={34} tone="soft" textAlign="center" />
    <textInput var="inputMsg" skin="field" width={470} height={72} prompt="给台上的人喊一句" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnEnter" label="发送" />
    </Actions>
  </Dialog>
);
