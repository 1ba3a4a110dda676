import { Card, EventPage, ItemBox, PriceButton, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** One privilege of the day, with a gift on top. */
export default (
  <EventPage>
    <Card title="精选礼包">
      <list var="listItems" cell={rewardCell} columns={6} gapX={14} height={100} />
    </Card>
    <Card title="再领一份添头" grow>
      <box grow>
        <box var="boxEff" centerX={0} centerY={0} width={1} height={1} />
        <ItemBox var="boxBouns" side={140} centerX={0} centerY={0} />
      </box>
    </Card>
    <Row justify="center">
      <PriceButton var="btnDone" label="" width={320} />
    </Row>
  </EventPage>
);
