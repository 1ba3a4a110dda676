import { Button, GrowingDialog } from '#kit';

/** Ways to call others to a beast. */
export default (
  <GrowingDialog title="邀道友">
    <Button var="btn_shareWorld" x={160} width={320} label="世界频道" />
    <Button var="btn_shareCross" kind="neutral" x={160} width={320} label="跨泽频道" />
    <Button var="btn_copy" kind="neutral" x={160} width={320} label="复制邀请" />
    <Button var="btn_shareVX" kind="gold" x={160} width={320} label="分享给好友" />
  </GrowingDialog>
);
