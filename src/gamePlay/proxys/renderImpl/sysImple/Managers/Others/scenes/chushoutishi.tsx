/*
 * Lays out the dialog with its text, a scrolling row of items between two arrows, the cost, a hint
 * and two buttons. PublicResetTip reaches the widgets by their var names, so the two must change
 * together.
 */
import { IconBox } from '#classes';
import { Actions, Button, Cost, GrowingDialog, ItemBox, Row } from '#kit';

/**
 * Four cells of 88 with three gaps of 8 fill the list's 376 exactly.
 */
const cell = (
  <IconBox width={88} height={88}>
    <ItemBox name="ctn" side={88} />
  </IconBox>
);
/**
 * Anchored at its middle so that the negative scaleX of imgPrev mirrors it on the spot.
 */
const arrow = { skin: 'btn-arrow', width: 40, height: 40, anchorX: 0.5 } as const;

/** Lists what a step gives back, and what it costs. */
export default (
  <GrowingDialog title="重置">
    <richText var="labTip" x={85} width={470} size="name" wrap height={68} textAlign="center" />
    <Row x={85} width={470} height={88} gap={5}>
      <picture var="imgPrev" {...arrow} scaleX={-1} />
      <list var="listItems" cell={cell} scroll="horizontal" width={376} height={88} gapX={8} />
      <picture var="imgNext" {...arrow} />
    </Row>
    <Cost named var="boxUpgradeReqTool" centerX={0} />
    <label var="tipLab" x={85} width={470} height={28} size="second" tone="soft" textAlign="center" />
    <Actions x={85} width={470}>
      <Button var="btnCancel" kind="neutral" label="取消" />
      <Button var="btnSell" label="确定" />
    </Actions>
  </GrowingDialog>
);
