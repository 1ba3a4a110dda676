import { Dialog } from '#kit';

/** Two lines to read. */
export default (
  <Dialog title="提示">
    <richText var="html1" width={470} height={44} textAlign="center" />
    <richText var="html2" width={470} height={44} textAlign="center" />
  </Dialog>
);
