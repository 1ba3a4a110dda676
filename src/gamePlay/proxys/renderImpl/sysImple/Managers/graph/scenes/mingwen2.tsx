/*
 * Shows inscriptions four to a row, 4 * 100 + 3 * 18 = 454 wide, with a hidden check mark that
 * overhangs the icon's corner by 4.
 */
import { GraphBagGrid } from '#classes';
import { Dialog, FullList } from '#kit';
import { carving } from './_parts';

const cell = (
  <GraphBagGrid width={100} height={100}>
    {carving(100)}
    <picture name="worn" skin="check-on" x={-4} y={-4} width={36} height={36} visible={false} />
  </GraphBagGrid>
);

export default (
  <Dialog title="铭文包">
    <box flow="column" height={652}>
      <FullList var="listBag" cell={cell} columns={4} gapX={18} gapY={14} selectEnabled empty="还没有铭文" />
    </box>
  </Dialog>
);
