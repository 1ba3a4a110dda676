/*
 * Lays out the battle report: tabs for damage and healing, a row of battle numbers, and two lists
 * of fighters side by side, 225 + 20 + 225 = 470 wide. Both tabs use the same fighter cell, where
 * `progHarm` and `progHeal` share one place and healing starts hidden, so just one of them should
 * be visible at a time. The numbers and both arrows start hidden too. Six fighters fit without
 * scrolling: 6 × 88 + 5 × 4 = 548 of 552.
 */
import { FellowGrid, StatisticsCell } from '#classes';
import { Actions, Button, GrowingDialog, Row, SubTabs } from '#kit';

/** A fighter of one side: the head, and how much they have done. */
const fighter = (
  <StatisticsCell width={225} height={88}>
    <FellowGrid name="ctn" x={0} y={6} width={76} height={76} />
    <label name="labName" x={86} y={2} width={139} height={28} size="second" />
    <progressBar name="progHarm" skin="hp-foe" x={86} y={32} width={139} height={18} value={0} />
    <progressBar name="progHeal" skin="hp" x={86} y={32} width={139} height={18} value={0} visible={false} />
    <label name="labValue" x={86} y={54} width={139} height={28} size="second" bold tone="notice" />
  </StatisticsCell>
);

/**
 * One entry of `listBattle`. Ten of them fit its single row, as 10 × 43 + 9 × 4 = 466 of 470; a
 * cell only one wider would no longer leave room for the tenth.
 */
const number = (
  <box width={43} height={72}>
    <picture name="selectBox" skin="cell-selected" x={0} y={12} width={43} height={48} visible={false} />
    <label name="labBattle" left={0} right={0} top={12} height={48} size="name" bold textAlign="center" />
  </box>
);

/** What each fighter of a battle has done. */
export default (
  <GrowingDialog title="战报">
    <Row x={85} width={470} justify="center">
      <SubTabs var="tabValueType" items={['伤害', '治疗']} />
    </Row>
    <list
      var="listBattle"
      x={85}
      width={470}
      height={72}
      columns={10}
      gapX={4}
      selectEnabled
      cell={number}
      visible={false}
    />
    <Row x={85} width={470} gap={20}>
      <label var="labMyName" width={225} size="name" bold tone="gain" />
      <label var="labTargetName" width={225} size="name" bold tone="lack" />
    </Row>
    <Row var="boxSides" x={85} width={470} gap={20} align="start">
      <list var="listSelf" width={225} height={552} gapY={4} scroll="vertical" cell={fighter} />
      <list var="listTarget" width={225} height={552} gapY={4} scroll="vertical" cell={fighter} />
    </Row>
    <Actions x={85} width={470}>
      <Button var="btnPrev" skin="btn-arrow" width={72} height={72} visible={false} />
      <Button var="btnConfirm" label="确定" />
      <Button var="btnNext" skin="btn-arrow" width={72} height={72} visible={false} />
    </Actions>
  </GrowingDialog>
);
