/*
 * Lays out the dialog in which a part of a pile is chosen. `VaultTips` reaches the parts by their
 * `var` names and sets title, slider range and the label of `btnDone` for each item.
 */
import { Actions, Button, Dialog, ItemBox, Row } from '#kit';

export default (
  <Dialog title="储物袋">
    <label var="labPanelTitle" width={470} size="head" bold textAlign="center" />
    <ItemBox var="boxItem" />
    <label var="labNum" width={470} textAlign="center" />
    <Row width={470} gap={16}>
      <Button var="btnRec" skin="btn-minus" />
      <slider var="sliderNum" skin="slider" min={1} step={1} showLabel={false} grow />
      <Button var="btnAdd" skin="btn-plus" />
    </Row>
    <Actions>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnDone" label="存入" />
    </Actions>
  </Dialog>
);
