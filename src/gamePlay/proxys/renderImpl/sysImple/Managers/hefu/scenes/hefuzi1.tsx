import { Button, EventPage, GiftItem, Row, Space } from '#kit';

/** Points, the next gift for them, and the way to all gifts. */
export default (
  <EventPage>
    <Space height={30} />
    <Row height={50} justify="center">
      <label var="labJifen" width={300} size="big" bold tone="notice" textAlign="right" text="0" />
      <label var="labJifenTotle" width={300} size="head" bold tone="soft" />
    </Row>
    <progressBar var="progBar" skin="progress-gold" height={32} value={0} />
    <label height={36} size="name" bold textAlign="center" text="下一份礼" />
    <Row height={120} justify="center">
      <list var="listPrevRwd" width={380} height={120} scroll="horizontal" gapX={10} cell={<GiftItem side={120} />} />
    </Row>
    <Space />
    <Row justify="center">
      <Button var="btnLibao" kind="gold" label="积分礼包" dot="imgTipRwd" />
    </Row>
  </EventPage>
);
