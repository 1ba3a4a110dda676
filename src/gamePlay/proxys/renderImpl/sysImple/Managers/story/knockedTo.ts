type Cell = { readonly x: number; readonly y: number };

const FAR = 2;

/** The cell where a blow in this direction, 0 to 7, sends whoever stands in that one. */
export function knockedTo({ x, y }: Cell, dir: number): Cell {
  const across = dir > 0 && dir < 4 ? FAR : dir > 4 ? -FAR : 0;
  const down = dir > 2 && dir < 6 ? FAR : dir > 6 || dir < 2 ? -FAR : 0;
  return { x: x + across, y: y + down };
}
