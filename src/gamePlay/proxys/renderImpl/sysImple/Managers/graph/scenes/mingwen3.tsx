import { AttrCellB } from '#classes';
import { Actions, Button, Column, Cost, Dialog, ItemBox, Row } from '#kit';

const attr = (
  <AttrCellB width={400} height={36}>
    <label name="labName" x={60} centerY={0} width={110} tone="soft" />
    <label name="labAttr" x={180} centerY={0} width={90} bold />
    <label name="labAddAttr" x={280} centerY={0} width={110} bold tone="gain" />
  </AttrCellB>
);

export default (
  <Dialog title="升级铭文">
    <Row gap={30} justify="center">
      <ItemBox var="boxNow" />
      <picture var="imgArrow" skin="btn-arrow" width={48} height={48} />
      <ItemBox var="boxNext" />
    </Row>
    <label var="labName" size="name" bold textAlign="center" />
    <list var="listAttr" cell={attr} width={400} height={76} gapY={4} />
    <richText var="labSkill" size="body" wrap height={64} textAlign="center" />
    <label var="labMax" tone="soft" textAlign="center" text="已经升到最高" />
    <Column var="boxCost" gap={10} align="center">
      <Row gap={20} justify="center">
        <Cost var="costItem" width={170} />
        <Cost var="costCoin" width={170} />
      </Row>
      <Row gap={8} justify="center">
        <label width={180} tone="soft" textAlign="right" text="消耗同级同名铭文" />
        <label var="labOwn" width={80} bold text="0/0" />
      </Row>
    </Column>
    <Actions>
      <Button var="btnUp" label="升级" />
    </Actions>
  </Dialog>
);
