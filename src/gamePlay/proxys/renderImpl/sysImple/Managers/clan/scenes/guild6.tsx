/*
 * Lays out the confirmation of a recruiting call, with places for its price, a hint that this one
 * is free, and a line of small text under them.
 */
import { Actions, Button, Dialog } from '#kit';

/**
 * The price starts at 52, clear of the coin, which ends at 8 + 36 = 44.
 */
export default (
  <Dialog title="招募同门">
    <label var="labCostDesc" width={470} height={64} size="name" wrap textAlign="center" />
    <label var="labFreeTip" width={470} height={30} tone="gain" textAlign="center" text="这一次不用花鸣玉" />
    <box var="boxCost" width={240} height={52} ground="ink">
      <picture skin="pill" left={0} right={0} top={0} bottom={0} />
      <picture skin="coin-jade" x={8} y={8} width={36} height={36} />
      <label var="labCost" left={52} right={16} centerY={0} height={32} size="name" bold textAlign="center" />
    </box>
    <label var="labRestT" width={470} height={30} size="second" tone="soft" textAlign="center" />
    <Actions>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnConfirm" label="发布" />
    </Actions>
  </Dialog>
);
