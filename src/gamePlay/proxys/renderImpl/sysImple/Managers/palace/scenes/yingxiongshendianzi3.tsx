import { Button, Card, Cost, Help, Page, Row, whole } from '#kit';
import { FallBack } from '#scenes/_fallBack';
import itemCell from '#scenes/itemCell';

/** A hero goes back to its first form, and its stars pay out. */
export default (
  <Page gap={16}>
    <FallBack grow height={566} />
    <Card title="返还材料" height={244}>
      <list var="listItems" cell={itemCell} columns={5} gapX={18} gapY={16} scroll="vertical" grow />
    </Card>
    <box height={52}>
      <Row live centerX={0} y={0} gap={16}>
        <Cost var="boxCost2" width={180} visible={false} />
        <Cost var="boxCost1" width={180} visible={false} />
        <box var="boxFreeTip" width={180} height={40} visible={false}>
          <label var="labFree" {...whole} bold tone="gain" textAlign="center" />
        </box>
      </Row>
    </box>
    <Row justify="between">
      <Row width={250} gap={10}>
        <label width={70} tone="soft" text="归元露" />
        <label var="labCnt" width={60} bold />
        <Button var="btnOutput" skin="btn-plus" />
      </Row>
      <Button var="btnDone" label="还原" />
      <Row width={150} justify="end">
        <Help free var="btnTip" right={0} top={0} />
      </Row>
    </Row>
  </Page>
);
