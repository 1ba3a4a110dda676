/*
 * Lays out the applications to a guild: a line of text on top, a list with a refuse and an accept
 * button on each row, and below it buttons that answer all of them at once. Rows are ClanApplyBox
 * cells.
 */
import { ClanApplyBox } from '#classes';
import { Button, Caption, Column, Dialog, FullList, Row } from '#kit';

/**
 * The level caption comes after the portrait and overlaps its lower right corner. Its box ends at
 * 58 + 44 = 102, before the name begins at 108.
 */
const applicant = (
  <ClanApplyBox width={500} height={112}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgIcon" skin="icon/hero_9001.png" x={16} y={18} width={76} height={76} />
    <Caption name="labLev" x={58} y={76} width={44} height={24} size="note" />
    <label name="labName" x={108} y={22} width={170} height={32} bold />
    <label name="labCP" x={108} y={60} width={190} height={28} size="second" tone="soft" />
    <Button name="btnNo" kind="neutral" small x={292} y={20} width={92} label="婉拒" />
    <Button name="btnYes" kind="gold" small x={392} y={20} width={92} label="收下" />
  </ClanApplyBox>
);

export default (
  <Dialog title="入门申请">
    <label var="labAppNum" width={500} height={28} size="second" tone="soft" textAlign="right" />
    <Column width={500} height={470}>
      <FullList var="listApply" cell={applicant} empty="还没有人来敲门" ink="tea" />
    </Column>
    <box width={500} height={72}>
      <Row live centerX={0} y={0} gap={20}>
        <Button var="btnClose" kind="neutral" small label="返回" />
        <Button var="btnRefuse" kind="neutral" small label="全部婉拒" />
        <Button var="btnAgree" small label="全部收下" />
      </Row>
    </box>
  </Dialog>
);
