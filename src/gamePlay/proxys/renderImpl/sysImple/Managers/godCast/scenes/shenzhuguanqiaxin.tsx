/*
 * Lays out a dialog with up to six foes in two rows beside a formation mark; its title is set
 * through `labTitle`.
 */
import { FoeCell } from '#classes';
import { ArrayMark, ItemBox, PlacedDialog, place, whole } from '#kit';

/**
 * Three across take 3 x 120 + 2 x 14 = 388, the list's width.
 */
const foe = (
  <FoeCell width={120} height={120}>
    <picture skin="cell-empty" {...whole} />
    <ItemBox name="ctn" side={120} />
  </FoeCell>
);

/** Who holds one of both pillars. */
export default (
  <PlacedDialog width={600} height={450} titleVar="labTitle">
    <list var="listCard" cell={foe} columns={3} rows={2} gapX={14} gapY={14} {...place(106, 108, 388, 254)} />
    <ArrayMark var="boxZhenfa" x={30} y={100} />
  </PlacedDialog>
);
