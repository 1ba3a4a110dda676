/*
 * Lays out a dialog in which each option has its own counter: a label for what is left, a list in
 * three columns, and buttons to cancel or confirm.
 */
import { SelectNumGrid } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';

/**
 * The touch area begins 10 to the left of the button and 14 above it, so it is larger than the 48
 * by 48 drawn.
 */
const step = { width: 48, height: 48, hitArea: [-10, -14, 62, 76], repeats: 'counts' } as const;
const option = (
  <SelectNumGrid width={148} height={196}>
    <ItemBox name="ctn" side={100} x={24} y={0} />
    <label name="name" left={0} right={0} y={104} height={28} size="note" textAlign="center" />
    <Button name="red" skin="btn-minus" x={0} y={138} {...step} />
    <label name="num" x={50} y={138} width={48} height={48} size="name" bold textAlign="center" />
    <Button name="add" skin="btn-plus" x={100} y={138} {...step} />
  </SelectNumGrid>
);

/** The player chooses what comes out of boxes. */
export default (
  <Dialog title="选择奖励">
    <label var="labRest" size="name" tone="notice" bold textAlign="center" />
    <list var="listOption" cell={option} columns={3} height={404} scroll="vertical" gapX={12} gapY={12} />
    <Actions>
      <Button var="btnClose" kind="neutral" label="取消" />
      <Button var="btnDone" label="确定" />
    </Actions>
  </Dialog>
);
