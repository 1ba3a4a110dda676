/*
 * Lays out the member list of a guild: a count with buttons for joining terms and applications,
 * the members themselves, and the buttons to dissolve or leave the guild. Each row is a
 * ClanPalBox, whose parts carry a `name`, while the parts of the panel carry a `var`.
 */
import { ClanPalBox } from '#classes';
import { Button, Caption, FullList, FullPanel, Row } from '#kit';

/**
 * The frame comes after the portrait and so lies over it, 10 wider on each side: 20 to 124 around
 * 30 to 114. `labState` sits inside `labName` and counts from there, so its x is 142 + 120 = 262
 * in the row.
 */
const member = (
  <ClanPalBox width={678} height={136} mouseEnabled>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgIcon" skin="icon/hero_9001.png" x={30} y={24} width={84} height={84} />
    <picture name="imgBorder" skin="icon/frame_1.png" x={20} y={14} width={104} height={104} />
    <Caption name="labLev" x={78} y={96} width={50} height={26} size="note" />
    <label name="labName" x={142} y={16} width={380} height={32} size="name" bold>
      <label name="labState" x={120} y={4} width={200} height={26} size="second" />
    </label>
    <label name="job" x={142} y={54} width={180} height={28} size="second" tone="soft" />
    <label name="labActiveLev" x={330} y={54} width={180} height={28} size="second" tone="soft" />
    <label name="labContr" x={142} y={88} width={186} height={28} size="second" tone="soft" />
    <label name="labCurContr" x={330} y={88} width={180} height={28} size="second" tone="soft" />
    <Button name="btnOper" kind="neutral" small x={526} y={32} width={128} label="管理" />
  </ClanPalBox>
);

export default (
  <FullPanel title="同门" coins={[]}>
    <Row gap={12} height={72}>
      <label var="labCnt" grow height={32} tone="soft" />
      <Button var="btnJoin" kind="neutral" small width={140} label="入门条件" />
      <Button var="btnApply" kind="gold" small width={140} label="申请" dot="imgTipApply" />
    </Row>
    <FullList var="listMember" cell={member} empty="山门里静悄悄的" ink="tea" />
    <box height={80}>
      <Row live centerX={0} gap={30}>
        <Button var="btnDissolve" kind="negative" label="解散宗门" />
        <Button var="btnLeave" kind="neutral" label="离开宗门" />
      </Row>
    </box>
  </FullPanel>
);
