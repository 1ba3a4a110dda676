import type { GemOperBox } from '#classes';
import { ItemBox } from '#kit';

/** How far the sign of its level stands out. */
const LEVEL = 8;

/** A gem of a list, ticked when it was chosen. */
export const gemPick = (Cell: typeof GemOperBox, side: number) => (
  <Cell width={side} height={side + LEVEL} mouseEnabled>
    <picture skin="cell-empty" left={0} right={0} top={LEVEL} bottom={0} />
    <ItemBox name="ctn" side={side} y={LEVEL} />
    <picture name="mask" skin="check-on" left={4} bottom={4} width={40} height={40} visible={false} />
  </Cell>
);
