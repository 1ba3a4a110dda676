/*
 * Lays out the master sheet: the four pieces with their progress, the master level now and next,
 * and the attributes of both side by side.
 */
import { SZIntensIcon } from '#classes';
import { Button, ItemBox, Progress, ResultPairs, Row, SmallSheet } from '#kit';

/**
 * Four cells of 150 and three gaps of 26 fill the 678 exactly, so a wider cell needs a smaller
 * gap. `labLev` here is a name within each cell, apart from the variable `labLev` that the sheet
 * itself declares for the master level.
 */
const piece = (
  <SZIntensIcon width={150} height={160} mouseEnabled>
    <ItemBox name="ctn" side={104} x={23} y={0} />
    <Progress name="bar" x={10} y={112} width={130} />
    <label name="labLev" x={0} y={134} width={150} height={26} size="second" bold textAlign="center" />
  </SZIntensIcon>
);

/** What four pieces give together. */
export default (
  <SmallSheet title="神装大师" height={860}>
    <list var="listEquip" cell={piece} width={678} height={160} columns={4} gapX={26} />
    <Row justify="center" gap={16} height={44}>
      <label var="labLev" width={110} size="head" bold textAlign="right" />
      <picture var="jiantouTop" skin="btn-arrow" width={36} height={36} />
      <label var="labLev2" width={110} size="head" bold tone="gain" />
    </Row>
    <ResultPairs heads={['现在', '下一级']} empty="再强化几级，四件便会相和" />
    <label var="labLevTotal" height={32} tone="notice" bold textAlign="center" />
    <label var="labFull" height={30} size="second" tone="soft" textAlign="center" text="四件神装已经合成一声" />
    <box height={80}>
      <Button var="btnTip" kind="neutral" label="规则" centerX={0} y={0} width={230} />
    </box>
  </SmallSheet>
);
