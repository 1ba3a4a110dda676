import { EventWareCell } from '#classes';
import { EventPage, FullList, Row, ShopWare } from '#kit';

/** The shelf of an event. */
export default (
  <EventPage>
    <Row height={36} justify="center" gap={12}>
      <label var="labCoin" width={220} tone="soft" textAlign="right" />
      <label var="labNum" width={220} size="name" bold />
    </Row>
    <FullList var="listItem" cell={<ShopWare as={EventWareCell} />} columns={3} />
  </EventPage>
);
