import { EventWareCell } from '#classes';
import { EventPage, FullList, Help, Row, ShopWare } from '#kit';

/** What idle rewards are exchanged for. */
export default (
  <EventPage>
    <Row height={52} gap={12}>
      <label var="labCoin" width={170} tone="soft" />
      <label var="labNum" grow size="name" bold />
      <Help free var="btnIntro" right={0} top={0} />
    </Row>
    <FullList var="listItem" cell={<ShopWare as={EventWareCell} />} columns={3} />
  </EventPage>
);
