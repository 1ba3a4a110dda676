/*
 * Shows a letter that is one picture, with a button to close.
 */
import { Button, Dialog } from '#kit';

export default (
  <Dialog title="天外来信">
    <picture var="imgContent" width={470} height={560} />
    <Button var="btnClose" kind="neutral" label="关闭" />
  </Dialog>
);
