/*
 * Lays out the upgrade dialog: the present and the next icon, the attributes, the skill text, the
 * costs and the button. GraphUpTip fills it and shows either boxCost or labMax, depending on
 * whether a next level exists.
 */
import { AttrCellB } from '#classes';
import { Actions, Button, Column, Cost, GrowingDialog, ItemBox, Row } from '#kit';

/**
 * One attribute: its name, its present value and, in the gain tone, what the next level brings.
 */
const attr = (
  <AttrCellB width={400} height={36}>
    <label name="labName" x={60} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={180} centerY={0} width={90} bold />
    <label name="labAddAttr" x={280} centerY={0} width={110} bold tone="gain" />
  </AttrCellB>
);

/**
 * The blocks share the middle x 320, as 85 + 470 / 2 and 120 + 400 / 2 show. The height of
 * listAttr covers a single row here, and GraphUpTip sets it anew by the number of attributes.
 */
export default (
  <GrowingDialog title="升级铭文">
    <Row x={85} width={470} height={116} gap={30} justify="center">
      <ItemBox var="boxNow" />
      <picture var="imgArrow" skin="btn-arrow" width={48} height={48} />
      <ItemBox var="boxNext" />
    </Row>
    <label var="labName" x={85} width={470} height={34} size="name" bold textAlign="center" />
    <list var="listAttr" cell={attr} x={120} width={400} height={36} gapY={4} />
    <richText var="labSkill" x={85} width={470} size="body" wrap height={60} textAlign="center" />
    <label var="labMax" x={85} width={470} height={30} tone="soft" textAlign="center" text="已经升到最高" />
    <Column var="boxCost" x={85} width={470} gap={10} align="center">
      <Row gap={20} justify="center">
        <Cost var="costItem" width={170} />
        <Cost var="costCoin" width={170} />
      </Row>
      <Row gap={8} justify="center">
        <label width={180} tone="soft" textAlign="right" text="消耗同级同名铭文" />
        <label var="labOwn" width={80} bold text="0/0" />
      </Row>
    </Column>
    <Actions x={85} width={470}>
      <Button var="btnUp" label="升级" />
    </Actions>
  </GrowingDialog>
);
