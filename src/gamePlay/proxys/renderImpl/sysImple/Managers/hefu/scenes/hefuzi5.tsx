import { Button, EventPage, GiftItem, Row, Space } from '#kit';

/** A gift for what was paid today. */
export default (
  <EventPage>
    <Space height={40} />
    <richText var="htmlStr" height={36} textAlign="center" />
    <Row height={50} justify="center">
      <label var="labRmb" width={300} size="big" bold tone="notice" textAlign="right" text="0" />
      <label var="labRmbTotle" width={300} size="head" bold tone="soft" />
    </Row>
    <Row height={120} justify="center">
      <list var="Listitem" width={250} height={120} columns={2} gapX={10} cell={<GiftItem side={120} />} />
    </Row>
    <Space />
    <box height={72}>
      <Button var="btnGet" kind="gold" label="领取" centerX={0} visible={false} />
      <Button var="btnGo" label="前往充值" centerX={0} visible={false} />
      <label var="btnGot" width={300} height={72} centerX={0} size="name" tone="off" textAlign="center" text="已领取" />
    </box>
  </EventPage>
);
