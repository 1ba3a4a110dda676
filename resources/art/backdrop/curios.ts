/*
 * Paints an empty shelf and lists it beside the pictures of the things that can stand on it, which
 * are taken over unchanged from the item drawings. The bays, posts and boards are reckoned from
 * one corner and one bay size, while the case, its feet and the roof have fixed numbers. A change
 * to the grid therefore needs those numbers and the picture size changed as well.
 */
import { curios } from '../item/curios';
import { darker, deepJade, gold, oldGold, paleGold } from '../palette';
import { dot, fill, line, ring } from '../svg';
import type { Painter } from './parts';

/** A shelf of 7 x 5 bays behind lacquer posts. The bays are 84 wide and begin at (24, 43). */
const shelf: Painter = (w) => {
  const x0 = 24;
  const y0 = 43;
  const bay = 84;
  const right = x0 + 7 * bay;
  const foot = y0 + 5 * bay;
  const bays = Array.from({ length: 35 }, (_, i) => {
    // Counts row by row: bay 16 is in column 2 and row 2, so it begins at 192, 211.
    const x = x0 + (i % 7) * bay;
    const y = y0 + Math.floor(i / 7) * bay;
    // Each bay is drawn 3 smaller on all sides, which leaves a strip of 6 between neighbours for
    // the posts and boards, 4 thick. The second shape is a lighter floor, 10 high.
    return (
      fill(`M${x + 3} ${y + 3}H${x + bay - 3}V${y + bay - 3}H${x + 3}Z`, w.down('#12283A', '#1D4A4A')) +
      fill(`M${x + 3} ${y + bay - 13}H${x + bay - 3}V${y + bay - 3}H${x + 3}Z`, '#235252', 0.5)
    );
  }).join('');
  // The outer edges are left out here, because the pale gold frame runs along them.
  const posts = [1, 2, 3, 4, 5, 6].map((i) => `M${x0 + i * bay} ${y0}V${foot}`);
  const boards = [1, 2, 3, 4].map((i) => `M${x0} ${y0 + i * bay}H${right}`);
  return (
    fill('M28 462H78L72 490H34ZM558 462H608L602 490H564Z', w.down('#7A2F34', '#4A1E28')) +
    fill('M8 34H628V474H8Z', w.down('#8E3A3A', '#5E2830')) +
    line('M8 34V474H628V34', '#3A1820', 2) +
    fill(`M${x0 - 3} ${y0 - 3}H${right + 3}V${foot + 3}H${x0 - 3}Z`, '#3A1820') +
    bays +
    line([...posts, ...boards].join(''), '#6E3036', 4) +
    line(`M${x0 - 3} ${y0 - 3}H${right + 3}V${foot + 3}H${x0 - 3}Z`, paleGold, 2) +
    fill('M0 30C20 26 26 16 30 4H606C610 16 616 26 636 30V38H0Z', w.down(darker(deepJade, 0.2), deepJade)) +
    line('M0 30C20 26 26 16 30 4H606C610 16 616 26 636 30', gold, 2.4) +
    line(
      Array.from({ length: 25 }, (_, i) => `M${44 + i * 23} 6L${32 + i * 24} 32`).join(''),
      darker(deepJade, 0.5),
      2,
      0.7,
    ) +
    Array.from(
      { length: 26 },
      (_, i) => dot(18 + i * 24, 36, 6.5, darker(deepJade, 0.25)) + ring(18 + i * 24, 36, 6.5, oldGold, 1.6),
    ).join('')
  );
};

/** Old things as they stand on a shelf, and the shelf. */
export const curioPictures = {
  curioShelf: [[636, 490], shelf],
  curioVase: curios.vase,
  curioLamp: curios.lamp,
  curioInkstone: curios.inkstone,
  curioZither: curios.zither,
  curioBoard: curios.board,
  curioChime: curios.chime,
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
