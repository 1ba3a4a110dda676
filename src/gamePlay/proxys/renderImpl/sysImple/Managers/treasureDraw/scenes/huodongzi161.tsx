/*
 * Lays out a dialog whose four tabs stand over one scrolling list; each row, built from `prize`,
 * has an item box at the left and a name beside it, and the arrow at the foot starts hidden.
 */
import { ItemGetBox } from '#classes';
import { ItemBox, PlacedDialog, place, SubTabs, whole } from '#kit';

const prize = (
  <ItemGetBox width={500} height={112}>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" side={88} x={16} y={12} />
    <label name="labName" {...place(124, 38, 350, 36)} size="name" bold />
  </ItemGetBox>
);

/** What the cards can show. */
export default (
  <PlacedDialog title="灯带回的" width={640} height={620}>
    <SubTabs var="tabType" x={70} y={96} width={500} items={['一等', '二等', '三等', '寻常']} />
    <list var="listCard" cell={prize} gapY={10} scroll="vertical" {...place(70, 190, 500, 356)} />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={34} visible={false} />
  </PlacedDialog>
);
