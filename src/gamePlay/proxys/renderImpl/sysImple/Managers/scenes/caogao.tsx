import { Dialog } from '#kit';

/** For developers: whatever is to be tried. */
export default (
  <Dialog title="草稿">
    <label text="这里什么都可以试" />
  </Dialog>
);
