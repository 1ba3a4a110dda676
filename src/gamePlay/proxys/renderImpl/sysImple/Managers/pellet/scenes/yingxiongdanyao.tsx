/*
 * Lays out the pill page: attribute rows in a card, the price with the button for giving back, and
 * two buttons for taking pills. The price box stands at 252 while btnBack is hidden. PelletManager
 * moves it to 102 when the button shows, because at 252 it would reach to 452 and overlap the
 * button, which starts at 390.
 */
import { PelletAttrCell } from '#classes';
import { Button, Card, HeroSheet, ItemBox, Progress, Row } from '#kit';

/**
 * Three rows of 54 with two gaps of 8 make the list's height of 178.
 */
const attr = (
  <PelletAttrCell width={620} height={54}>
    <label name="labName" x={0} y={0} width={200} height={30} bold />
    <label name="labAttr" right={40} y={0} width={260} height={30} textAlign="right" />
    <Progress name="bar" x={0} y={34} width={620} height={20} />
    <picture name="imgMax" skin="check-on" right={0} y={0} width={32} height={32} visible={false} />
  </PelletAttrCell>
);

/** Pills make a hero stronger for good, each kind up to what its stars bear. */
export default (
  <HeroSheet>
    <Card>
      <list var="listAttr" cell={attr} rows={3} gapY={8} width={620} height={178} />
    </Card>
    <label var="labRule" height={28} size="second" tone="soft" textAlign="center" />
    <box height={88}>
      <box var="boxCost" x={252} y={0} width={200} height={88}>
        <ItemBox var="ctnPill" side={88} x={0} y={0} />
        <label x={104} y={14} width={96} height={30} tone="soft" text="持有" />
        <label var="labCnt" x={104} y={46} width={96} height={36} size="name" bold />
      </box>
      <Button var="btnBack" kind="neutral" label="返还" x={390} y={4} visible={false} />
    </box>
    <Row justify="center" gap={30}>
      <Button var="btnEat" kind="neutral" label="服用" />
      <Button var="btnEatMany" label="服用10颗" />
    </Row>
  </HeroSheet>
);
