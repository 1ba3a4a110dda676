/*
 * Lays out the dialog with somebody's line-up: portrait, name, level and power on top, and six
 * hero cells in three columns and two rows below. The parts with a var are left empty here, to be
 * filled by the code that opens it.
 */
import { CsCardCell } from '#classes';
import { Actions, ArrayMark, Button, Column, Dialog, Fact, ItemBox, Row } from '#kit';

/**
 * The inner box takes no mouse input, so a tap lands on the cell around it.
 */
const hero = (
  <CsCardCell width={124} height={124} mouseEnabled>
    <ItemBox name="ctn" side={124} mouseEnabled={false} />
  </CsCardCell>
);

/** The last line-up of somebody in the ranking between servers. */
export default (
  <Dialog title="阵容">
    <Row gap={20}>
      <box width={130} height={130}>
        <picture var="imgBG" skin="cell-empty" x={13} y={13} width={104} height={104} />
        <picture var="imgHead" x={13} y={13} width={104} height={104} />
        <picture var="imgBorder" skin="icon/frame_1.png" x={0} y={0} width={130} height={130} />
      </box>
      <Column width={250} gap={6}>
        <label var="labName" width={250} size="head" bold />
        <Fact label="等级" value="labLev" />
        <Fact label="战力" value="labCP" />
      </Column>
      <ArrayMark var="boxZhenfa" />
    </Row>
    <list var="listCard" cell={hero} columns={3} rows={2} gapX={26} gapY={14} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
