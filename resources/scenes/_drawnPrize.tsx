import { DrawnPrize } from '#classes';
import { ItemBox, place } from '#kit';

/** Something that a draw can give, with its name and its share: the cell of all lists that tell odds. */
export const drawnPrize = (
  <DrawnPrize width={124} height={164}>
    <ItemBox name="ctn" side={96} x={14} y={0} />
    <label name="name" {...place(-4, 100, 132, 28)} size="note" textAlign="center" />
    <label name="labRate" {...place(0, 128, 124, 28)} bold tone="notice" textAlign="center" />
  </DrawnPrize>
);
