/*
 * Checks how CellGrid counts, places and finds cells, with numbers small enough to follow by hand.
 * Cells and gaps make a pitch of 60 across and 100 down, from which the expected values follow.
 */
import { describe, expect, it } from 'vitest';
import { Point } from '../core/Point';
import { CellGrid } from './CellGrid';

/** Cells of 50 x 90 with gaps of 10. */
function grid(props: { axis?: 'x' | 'y'; room?: [number, number]; repeat?: [number, number] }): CellGrid {
  const made = new CellGrid();
  made.axis = props.axis ?? 'y';
  made.cell.set(50, 90);
  made.space.set(10, 10);
  if (props.room) made.room.set(...props.room);
  if (props.repeat) made.repeat.set(...props.repeat);
  return made;
}

describe('cells beside each other', () => {
  // A row needs no gap after its last cell, and one pixel is forgiven: (169 + 10 + 1) / 60 is just
  // 3.
  it.each([
    ['what the width holds', { room: [170, 400] }, [3, 4]],
    ['a pixel less for rounding', { room: [169, 389] }, [3, 4]],
    ['as set, whatever the size', { room: [170, 400], repeat: [2, 7] }, [2, 7]],
    ['at least one', { room: [20, 20] }, [1, 1]],
    ['no limit without a size', {}, [0, 0]],
  ] as const)('%s', (_, props, expected) => {
    const made = grid(props as Parameters<typeof grid>[0]);
    expect([made.fits('x'), made.fits('y')]).toEqual(expected);
  });
});

describe('places and sizes', () => {
  // With two columns, entry 3 is the second cell of the second row, at 60, 100. Four cells measure
  // 2 * 60 - 10 by 2 * 100 - 10.
  it.each([
    ['one column', {}, 3, [0, 300], [50, 390]],
    ['two columns', { repeat: [2, 0] }, 3, [60, 100], [110, 190]],
    ['at most two rows', { repeat: [2, 2] }, 3, [60, 100], [110, 190]],
    ['to the right, two below each other', { axis: 'x', repeat: [0, 2] }, 3, [60, 100], [110, 190]],
  ] as const)('%s', (_, props, index, place, size) => {
    const made = grid(props as Parameters<typeof grid>[0]);
    const { x, y } = made.place(index, new Point());
    expect([
      [x, y],
      [made.size('x', 4), made.size('y', 4)],
    ]).toEqual([place, size]);
  });

  it('what a wide list holds without scrolling fills row after row', () => {
    // The room holds 3 by 2 cells. Up to 6 entries run along the rows; with 7 it has to scroll,
    // and they run down the columns.
    const made = grid({ axis: 'x', room: [170, 190] });
    const at = (index: number, count: number) => {
      const { x, y } = made.place(index, new Point(), count);
      return [x, y];
    };
    expect([at(1, 4), at(3, 4)]).toEqual([
      [60, 0],
      [0, 100],
    ]);
    expect([at(1, 7), at(3, 7)]).toEqual([
      [0, 100],
      [60, 100],
    ]);
  });

  // The end itself is outside: 0 to 100 touches one row, 0 to 101 two. A gap belongs to the row
  // before it, so 99 still finds the first, and the last row stops at the 7 entries there are.
  it.each([
    [0, 100, [0, 2]],
    [0, 101, [0, 4]],
    [99, 200, [0, 4]],
    [100, 200, [2, 4]],
    [350, 900, [6, 7]],
    [0, 0, [0, 0]],
  ])('from %i to %i of 7 in two columns', (from, to, expected) => {
    const { first, end } = grid({ repeat: [2, 0] }).between(from, to, 7);
    expect([first, end]).toEqual(expected);
  });

  it('rows of their own height move those behind them', () => {
    const made = grid({});
    // 90 is the height of a cell anyway, so it is no news. At 190, row 1 runs from 100 to 290 and
    // the next starts at 300, after the gap.
    expect(made.setLength(1, 90)).toBe(false);
    expect(made.setLength(1, 190)).toBe(true);
    expect([made.startOf(1), made.startOf(2), made.startOf(4), made.lengthOf(4)]).toEqual([100, 300, 500, 490]);
    expect(made.between(250, 310, 9)).toEqual({ first: 1, end: 3 });
  });
});
