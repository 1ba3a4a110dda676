/*
 * Lays out the dialog that shows another player: portrait and facts on top, a grid of heroes
 * below, then two rows of buttons. It is layout only and handles no taps or data itself. The grid
 * draws each of its cells from one shared hero template.
 */
import { PartnerItem } from '#classes';
import { Button, Column, Dialog, Fact, ItemBox, Row } from '#kit';

/**
 * The name may stick out 10 on both sides, so it gets 140 in a cell of 120. The list's gapX of 30
 * still leaves 10 between the names of neighbours.
 */
const hero = (
  <PartnerItem width={120} height={154}>
    <ItemBox name="ctn" mouseEnabled={false} />
    <label name="labName" left={-10} right={-10} bottom={0} size="second" textAlign="center" />
  </PartnerItem>
);

export default (
  <Dialog title="道友">
    <Button
      free
      var="btnReport"
      skin="btn-round"
      x={474}
      y={90}
      width={72}
      height={72}
      label="举报"
      labelSize="note"
      labelTone="gilt"
      ground="ink"
    />
    <Row gap={20}>
      <box width={130} height={130}>
        <picture var="imgHead" skin="icon/hero_9001.png" x={13} y={13} width={104} height={104} />
        <picture var="imgBorder" skin="icon/frame_1.png" x={0} y={0} width={130} height={130} />
      </box>
      <Column width={320} gap={6}>
        <label var="labName" width={236} size="head" bold />
        <Fact label="等级" value="labLevel" />
        <Fact label="宗门" value="labGuild" />
        <Fact label="战力" value="labPower" />
      </Column>
    </Row>
    <list var="listHero" cell={hero} columns={3} rows={2} gapX={30} gapY={14} />
    <Row gap={10}>
      <Button var="btnTalk" kind="mist" small label="私聊" />
      <Button var="btnFriend" kind="mist" small label="结识" />
      <Button var="btnBlock" kind="mist" small label="避开" />
    </Row>
    <Row live height={80} gap={30}>
      <Button var="btnClose" kind="neutral" label="关闭" />
      <Button var="btnDuel" label="切磋" />
    </Row>
  </Dialog>
);
