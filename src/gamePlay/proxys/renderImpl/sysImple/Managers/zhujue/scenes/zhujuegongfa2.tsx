/*
 * Lays out the dialog that turns experience into points: the item, a slider between a minus and a
 * plus button, the cost, and the two actions.
 */
import { Actions, Button, Cost, Dialog, ItemBox, Row } from '#kit';

/**
 * The slider starts at 1 and moves by whole steps, which suits the exchange, as it refuses zero
 * and fractions.
 */
export default (
  <Dialog title="兑换功法点">
    <ItemBox var="boxIcon" />
    <label var="labNum" width={470} size="name" bold textAlign="center" />
    <Row width={470} gap={16}>
      <Button var="sBtn" skin="btn-minus" />
      <slider var="sliderNum" skin="slider" min={1} step={1} showLabel={false} grow />
      <Button var="aBtn" skin="btn-plus" />
    </Row>
    <box width={470} height={40}>
      <Cost named var="boxCost" centerX={0} />
    </box>
    <label width={470} size="second" tone="soft" textAlign="center" text="到了最高一级，多出来的修为才能兑换" />
    <Actions>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnExchange" label="兑换" />
    </Actions>
  </Dialog>
);
