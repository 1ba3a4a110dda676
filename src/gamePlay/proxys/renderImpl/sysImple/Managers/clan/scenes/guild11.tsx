/*
 * Lays out the dialog for writing the guild's notice: a multi-line field that takes at most 200
 * characters, a right-aligned line of text under it, and buttons to cancel or post.
 */
import { Actions, Button, Dialog } from '#kit';

export default (
  <Dialog title="宗门公告">
    <textInput
      var="inputMsg"
      skin="field"
      width={470}
      height={400}
      size="second"
      prompt="写给同门的话"
      maxChars={200}
      multiline
      textAlign="left"
    />
    <label var="labNum" width={470} height={28} size="second" tone="soft" textAlign="right" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnEnter" label="贴出去" />
    </Actions>
  </Dialog>
);
