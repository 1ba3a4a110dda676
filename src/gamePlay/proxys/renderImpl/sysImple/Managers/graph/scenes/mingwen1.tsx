/*
 * Asks for a page name of at most 8 characters, with buttons to cancel or confirm.
 */
import { Actions, Button, Dialog } from '#kit';

export default (
  <Dialog title="改名">
    <textInput var="textName" skin="field" height={72} prompt="给这一页取个名字" maxChars={8} />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnDone" label="确定" />
    </Actions>
  </Dialog>
);
