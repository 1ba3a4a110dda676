/*
 * Lays out the dialog for choosing inscriptions to resolve, with a count of those chosen. The list
 * has no selectEnabled, because several can be chosen at once and GraphResolveTip keeps them in a
 * set.
 */
import { GraphResolveGrid } from '#classes';
import { Actions, Button, Dialog, FullList, Row } from '#kit';
import { carving } from './_parts';

/**
 * The selected frame reaches 8 beyond each side, so it is 116 wide and the column gap of 18 leaves
 * 2 between neighbouring frames.
 */
const cell = (
  <GraphResolveGrid width={100} height={100}>
    {carving(100)}
    <picture name="worn" skin="check-on" x={-4} y={-4} width={36} height={36} visible={false} />
    <picture name="selected" skin="cell-selected" left={-8} right={-8} top={-8} bottom={-8} visible={false} />
  </GraphResolveGrid>
);

export default (
  <Dialog title="分解铭文">
    <box flow="column" height={424}>
      <FullList var="listBag" cell={cell} columns={4} gapX={18} gapY={14} empty="没有闲置的铭文" />
    </box>
    <Row gap={8} justify="center">
      <label width={70} tone="soft" text="已选择" />
      <label var="labCount" width={50} bold text="0" />
      <label width={130} tone="soft" size="second" text="长按查看" />
    </Row>
    <Actions>
      <Button var="btnResolve" label="分解" />
    </Actions>
  </Dialog>
);
