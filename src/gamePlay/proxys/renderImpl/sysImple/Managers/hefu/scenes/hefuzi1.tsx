import { IconBox } from '#classes';
import { Button, EventPage, ItemBox, Row, Space } from '#kit';

const gift = (
  <IconBox width={120} height={120}>
    <ItemBox name="ctn" side={120} />
  </IconBox>
);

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
      <list var="listPrevRwd" width={380} height={120} scroll="horizontal" gapX={10} cell={gift} />
    </Row>
    <Space />
    <Row justify="center">
      <Button var="btnLibao" kind="gold" label="积分礼包" dot="imgTipRwd" />
    </Row>
  </EventPage>
);
