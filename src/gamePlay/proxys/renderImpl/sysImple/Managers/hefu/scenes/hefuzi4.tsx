import { Button, EventPage, GiftItem, Row, Space } from '#kit';

/** One reward for all who come. */
export default (
  <EventPage words={<richText var="htmlLab" x={28} y={76} width={350} height={56} />}>
    <Space height={90} />
    <Row height={120} justify="center">
      <list var="Listitem" width={380} height={120} columns={3} gapX={10} cell={<GiftItem side={120} />} />
    </Row>
    <Space />
    <Row justify="center">
      <Button var="btnGet" kind="gold" label="领取" dot="imgTip" />
    </Row>
  </EventPage>
);
