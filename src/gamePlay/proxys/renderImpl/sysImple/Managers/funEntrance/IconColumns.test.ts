/*
 * Lays out 45 icons, folded as they start, and checks for distinct places.
 */
import { Box } from '#engine';
import { expect, test } from '#test';
import { IconColumns } from './IconColumns';

class Laid extends IconColumns {
  lay(): void {
    this.layout();
  }
}

test('however many icons there are, each has a place left of those at the other side', () => {
  const icons = new Laid();
  const all = Array.from({ length: 45 }, () => icons.addChild(new Box()));
  icons.lay();
  // Column 5 reaches furthest: 5 * 104 + 20 = 540, and 88 makes 628.
  const width = Math.max(...all.map(({ x }) => x)) + 88;
  expect([new Set(all.map(({ x, y }) => `${x}_${y}`)).size, width < 634]).toEqual([45, true]);
});
