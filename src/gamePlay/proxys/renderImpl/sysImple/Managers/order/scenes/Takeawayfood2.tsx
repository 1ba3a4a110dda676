/*
 * Lays out the dialog for automatic refreshing: a description, four qualities, a choice to skip
 * the dialog's question next time, and two buttons.
 */
import { Actions, Button, Choice, Dialog, Radios } from '#kit';

export default (
  <Dialog title="自动刷新">
    <richText var="htmlDesc" width={470} height={64} wrap textAlign="center" />
    <Radios var="listQuality" width={470} items={['珍品', '灵品', '仙品', '圣品']} />
    <Choice var="checkAuto" label="下次直接开始" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnConfirm" label="开始" />
    </Actions>
  </Dialog>
);
