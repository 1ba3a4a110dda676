import { Button, Card, EventPage, Help, Row } from '#kit';
import { FallBack } from '#scenes/_fallBack';
import itemCell from '#scenes/itemCell';

/** A hero goes back a few stars. */
export default (
  <EventPage>
    <FallBack grow height={410} />
    <Card gap={8}>
      <Row justify="between" height={34}>
        <picture var="imgPrev" skin="arrow-down" rotation={90} anchorX={0.5} anchorY={0.5} />
        <label var="labReturns" width={300} size="name" bold textAlign="center" text="返还材料" />
        <picture var="imgNext" skin="arrow-down" rotation={270} anchorX={0.5} anchorY={0.5} />
      </Row>
      <list var="listItems" cell={itemCell} width={640} height={100} gapX={18} scroll="horizontal" />
    </Card>
    <Row justify="between" height={84}>
      <Row width={270} gap={8}>
        <box var="boxCost" width={150} height={44} mouseEnabled>
          <picture skin="icon/gourd_206021.png" x={0} y={0} width={44} height={44} />
          <label var="labCnt" x={52} y={6} width={98} height={32} size="name" bold />
        </box>
        <Button var="btnItemOutput" skin="btn-plus">
          <picture var="imgAni" skin="red-dot" right={-4} top={-4} mouseEnabled visible={false} />
        </Button>
      </Row>
      <Button var="btnRecovery" label="还原" />
      <Row width={150} justify="end">
        <Help free var="btnTip" right={0} top={0} />
      </Row>
    </Row>
  </EventPage>
);
