import { Button, Column, Dialog } from '#kit';

/** Ways to call others to a beast. */
export default (
  <Dialog title="邀道友">
    <Column gap={18} align="center">
      <Button var="btn_shareWorld" label="世界频道" />
      <Button var="btn_shareCross" kind="neutral" label="跨泽频道" />
      <Button var="btn_copy" kind="mist" label="复制邀请" />
      <Button var="btn_shareVX" kind="gold" label="分享给好友" />
    </Column>
  </Dialog>
);
