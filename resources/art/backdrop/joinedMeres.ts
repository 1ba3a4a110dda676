/*
 * Paints one scene of two shores, two waters and a bridge, from the sky forward. The two water
 * shapes share the curve down the middle point for point, so they meet without a gap or an
 * overlap; whoever bends it has to change both paths and the pale lines along it. The houses come
 * from one loop in which the index picks the colours, red on the left and blue on the right.
 */
import { cream, darkCinnabar, gold, paleGold } from '../palette';
import { front, lantern, roof, terrace } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { blossomTree, pine } from '../scene/plants';
import { at, dot, fill, line, oval } from '../svg';
import type { Painter } from './parts';

/**
 * Distances from the middle of the bridge at x = 339. The deck ends 189 to either side, so values
 * have to stay within that.
 */
const LANTERNS = [-132, -68, 0, 68, 132] as const;

/** A bridge between the houses of two shores; below it a green water and a blue one become one. */
const joinedMeres: Painter = (w) =>
  fill('M0 0H678V900H0Z', w.down('#2B4C78', '#6C7FA6', '#E9B48E', '#F6DDB0')) +
  sun(w, 339, 300, 74, '#FFE3A0') +
  peak(w, 60, 440, 320, 250, '#3F6E7C', '#E9C9A8', 3) +
  peak(w, 626, 440, 340, 280, '#4B5F92', '#E9C9A8', 6) +
  mistBand(w, 339, 420, 780, 80, '#FBE6C8', 0.7) +
  cranes(470, 236, 0.5) +
  // The waters, and the line where they meet.
  fill('M0 440H339Q300 560 352 660Q404 770 330 900H0Z', w.down('#9AD0B4', '#2F8A78', '#0F4A48')) +
  fill('M678 440H339Q300 560 352 660Q404 770 330 900H678Z', w.down('#A9BFE0', '#3C62A0', '#16305C')) +
  line('M339 470Q300 560 352 660Q404 770 330 900', cream, 5, 0.75) +
  line('M322 500Q292 570 336 664Q384 766 312 900M358 500Q322 566 370 656Q424 770 350 900', cream, 2, 0.4) +
  [
    [90, 560, 70],
    [200, 640, 54],
    [120, 740, 90],
    [560, 570, 74],
    [490, 660, 50],
    [590, 750, 84],
  ]
    .map(([x, y, wide]) => line(at`M${x - wide} ${y}q${wide / 2} -9 ${wide} 0t${wide} 0`, cream, 2, 0.35))
    .join('') +
  // The shores
  [88, 590]
    .map(
      (x, i) =>
        terrace(w, x, 446, 96, 20, false) +
        front(w, x, 446, 66, 70, 3, i ? '#3C5288' : darkCinnabar) +
        roof(w, x, 382, 92, 46, i ? '#2E4478' : undefined),
    )
    .join('') +
  pine(w, 22, 470, 1.7) +
  blossomTree(w, 656, 474, 1.9) +
  // The bridge and its reflection
  oval(339, 508, 168, 16, '#0F2E40', 0.3) +
  fill('M150 470Q339 330 528 470V496H474Q339 388 204 496H150Z', w.down('#FFF6E2', '#C9B594')) +
  line('M150 470Q339 330 528 470', gold, 4) +
  line('M150 444Q339 304 528 444', darkCinnabar, 6) +
  LANTERNS.map((dx) => {
    // Follows the upper edge of the deck, whose curve is 400 at the middle and 470 at the ends: 70
    // / 189² is about 1 / 510. At a distance of 132 this gives 434.2, so the posts stand on the
    // arch. A change to the bridge's path needs a new divisor.
    const deck = 400 + (dx * dx) / 510;
    // The post rises 28, just past the rail 26 above the deck, and the lantern is placed 24 below
    // the deck's edge.
    return line(at`M${339 + dx} ${deck}v-28`, darkCinnabar, 6) + lantern(w, 339 + dx, deck + 24, 1.3);
  }).join('') +
  // Lights that drift from both sides
  [
    [70, 610],
    [250, 580],
    [180, 700],
    [430, 590],
    [610, 640],
    [500, 720],
  ]
    .map(([x, y]) => dot(x, y, 24, w.glow('#FFC27A', 0.8)) + oval(x, y, 10, 5, cream) + oval(x, y + 6, 14, 4, paleGold))
    .join('');

/**
 * The size has to match the 678 by 900 that the painter fills.
 */
export const meresPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  joinedMeres: [[678, 900], joinedMeres],
};
