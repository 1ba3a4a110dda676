import { IconGridNameCellL } from '#classes';
import { ItemBox } from '#kit';

/** Something that a box offers. */
export default (
  <IconGridNameCellL width={112} height={134} ground="ink">
    <ItemBox name="ctn" side={100} x={6} y={0} />
    <label name="name" left={-6} right={-6} bottom={0} size="note" textAlign="center" />
  </IconGridNameCellL>
);
