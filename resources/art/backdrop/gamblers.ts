/*
 * Paints the settings for two games and the back of a card. The shop does not draw its own shelf:
 * it calls the painter of the curio shelf with the same washes and sets the result behind the lamp
 * at reduced opacity. The table top comes after the wall posts and the cone of light, and hides
 * their lower ends. Both large scenes are built around x = 339, half their width.
 */
import { cloudLine } from '../cloud';
import { cream, darkCinnabar, darker, deepJade, gold, ink, oldGold, paleGold } from '../palette';
import { lantern } from '../scene/architecture';
import { dot, fill, line, mirrored, oval, place, ring } from '../svg';
import { curioPictures } from './curios';
import type { Painter } from './parts';

/** The appraiser's shop: a shelf of old things, and a table with a cushion under the lamp. */
const appraiser: Painter = (w) =>
  fill('M0 0H678V1300H0Z', w.down('#2A1F2E', '#3B2A33', '#1B1722')) +
  line(Array.from({ length: 9 }, (_, i) => `M${i * 85} 0V700`).join(''), ink, 3, 0.4) +
  place('translate(21 90)', `<g opacity=".45">${curioPictures.curioShelf[1](w)}</g>`) +
  fill('M280 60L60 640H618L398 60Z', w.fadeDown('#FFE9A8', 0.5, 0.04)) +
  dot(339, 450, 230, w.glow('#FFE9A8', 0.7)) +
  line('M339 0V48', oldGold, 4) +
  lantern(w, 339, 92, 2.2) +
  fill('M-20 600C180 570 498 570 698 600V1300H-20Z', w.down('#7A4B36', '#55312A', '#2E1B1E')) +
  line('M-20 600C180 570 498 570 698 600', oldGold, 4, 0.8) +
  line(
    'M0 660C200 632 478 632 678 660M0 760C200 736 478 736 678 760M0 900C200 880 478 880 678 900',
    '#3A2220',
    2,
    0.5,
  ) +
  oval(339, 592, 170, 34, ink, 0.45) +
  fill(
    'M186 560C220 530 458 530 492 560C510 590 470 606 339 606C208 606 168 590 186 560Z',
    w.down('#A12A2A', darkCinnabar, '#5E1820'),
  ) +
  line('M190 568C230 596 448 596 488 568', gold, 3, 0.8) +
  dot(186, 576, 8, gold) +
  dot(492, 576, 8, gold);

/** The green cloth of a table for cards, seen from above. */
const flipTable: Painter = (w) =>
  fill('M0 0H678V1300H0Z', w.down('#0B3A36', '#12554B', '#0B3A36')) +
  dot(339, 560, 420, w.glow('#2CB48B', 0.45)) +
  place(
    'translate(339 0)',
    mirrored(cloudLine(-250, 330, 70, gold, 2.2, 0.35) + cloudLine(-240, 900, 76, gold, 2.2, 0.3)),
  ) +
  ring(339, 560, 300, gold, 2, 0.22) +
  ring(339, 560, 286, cream, 1.2, 0.16);

/** What all cards show until they are turned: two carps that chase each other. */
const cardBack: Painter = (w) => {
  // Drawn around the origin, so that turning it by 180 degrees gives the second fish facing the
  // first. Its eye stays in ink whatever the colour.
  const carp = (colour: string) =>
    fill('M-34 -6C-30 -34 10 -42 30 -18C36 -10 34 2 26 8C20 -8 0 -14 -14 -2C-22 4 -30 4 -34 -6Z', colour) +
    fill('M26 6C38 10 44 22 40 34C32 28 26 20 22 12Z', colour) +
    dot(-20, -14, 3, ink);
  // The corners curve inwards by 10, so the picture stays empty there and what lies behind it
  // shows. The gold line follows the same shape 5 further in.
  return (
    fill(
      'M10 0H130C130 6 134 10 140 10V174C134 174 130 178 130 184H10C10 178 6 174 0 174V10C6 10 10 6 10 0Z',
      w.slant('#1D4A5E', ink, '#2A2344'),
    ) +
    line(
      'M15 5H125C126 10 130 14 135 15V169C130 170 126 174 125 179H15C14 174 10 170 5 169V15C10 14 14 10 15 5Z',
      gold,
      2.4,
    ) +
    line('M22 20H118V164H22Z', paleGold, 1.2, 0.5) +
    dot(70, 92, 46, darker(deepJade, 0.2)) +
    ring(70, 92, 46, gold, 2) +
    place('translate(70 90)', carp('#CF4343'), place('rotate(180)', carp(cream))) +
    cloudLine(44, 34, 16, gold, 1.6, 0.7) +
    cloudLine(96, 156, 16, gold, 1.6, 0.7)
  );
};

/**
 * The size stands first and the painter second, the order on which the shop relies when it takes
 * entry 1 of the shelf.
 */
export const gamblerPictures = {
  appraiser: [[678, 1300], appraiser],
  flipTable: [[678, 1300], flipTable],
  cardBack: [[140, 184], cardBack],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
