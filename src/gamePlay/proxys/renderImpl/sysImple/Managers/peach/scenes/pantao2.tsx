/*
 * Lays out the sweeping dialog, with a row of items, two texts below it and two actions at the
 * foot.
 */
import { Actions, Button, Column, Dialog } from '#kit';
import itemCell from '#scenes/itemCell';

/**
 * Items that don't fit in the width of 470 are reached by scrolling sideways. labAct lies inside
 * imgAct, so hiding the picture hides its text too.
 */
export default (
  <Dialog title="扫荡蟠桃园">
    <Column width={470} align="center" gap={14}>
      <list centred var="listItems" width={470} height={100} scroll="horizontal" gapX={14} cell={itemCell} />
      <richText var="labRestT" width={470} height={34} textAlign="center" />
      <picture var="imgAct" skin="card-dark" width={300} height={48} ground="ink">
        <label var="labAct" left={0} right={0} centerY={0} height={30} tone="notice" textAlign="center" />
      </picture>
    </Column>
    <Actions>
      <Button var="btnAct" kind="gold" label="激活战令" />
      <Button var="btnFreeCombat" label="扫荡" />
    </Actions>
    <Button free var="btnClose" skin="btn-close" right={10} top={30} />
  </Dialog>
);
