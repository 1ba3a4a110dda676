/*
 * Lays out a small dialog: one centred rich text above a cancel and a confirm button.
 */
import { Actions, Button, Dialog } from '#kit';

export default (
  <Dialog title="鸣钟">
    <richText var="labPrice" width={470} height={120} textAlign="center" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSure" label="确定" />
    </Actions>
  </Dialog>
);
