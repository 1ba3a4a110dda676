import { Button, Card, Cost, Page, Row, whole } from '#kit';
import { FallBack } from '#scenes/_fallBack';
import itemCell from '#scenes/itemCell';

/** A hero goes back to its first form, and its stars pay out. */
export default (
  <Page gap={16}>
    <FallBack />
    <Card title="返还材料" grow>
      <list var="listItems" cell={itemCell} columns={5} gapX={18} gapY={16} scroll="vertical" grow />
    </Card>
    <Row height={52} gap={16} justify="center">
      <Cost var="boxCost2" />
      <Cost var="boxCost1" />
      <box var="boxFreeTip" width={180} height={40}>
        <label var="labFree" {...whole} bold tone="gain" textAlign="center" />
      </box>
    </Row>
    <Row justify="between">
      <Row width={250} gap={10}>
        <label width={70} tone="soft" text="归元露" />
        <label var="labCnt" width={60} bold />
        <Button var="btnOutput" skin="btn-plus" />
      </Row>
      <Button var="btnDone" label="还原" />
      <Row width={150} justify="end">
        <Button var="btnTip" skin="btn-help" />
      </Row>
    </Row>
  </Page>
);
