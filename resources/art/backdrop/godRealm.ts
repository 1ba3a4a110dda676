import { cream, gold, ink } from '../palette';
import { front, roof } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { dot, ellipse, evenTurns, fade, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** Where the four guards stand, and between them who rules the floor. */
const courts = [
  [188, 330],
  [562, 330],
  [188, 700],
  [562, 700],
] as const;
const THRONE_X = 375;
const THRONE_Y = 515;

const hall = (w: Washes): string =>
  front(w, 0, 0, 150, 70, 5) + roof(w, 0, -70, 184, 60, '#4A4A8E') + roof(w, 0, -124, 96, 40, '#4A4A8E');

/** A court of stone with five places around its middle. */
const court = (w: Washes, x: number, y: number): string =>
  oval(x, y + 14, 178, 172, '#0E1030', 0.55) +
  oval(x, y, 176, 168, w.down('#5E5C9C', '#34346E')) +
  ellipse(x, y, 176, 168, gold, 2.2, 0.75) +
  ellipse(x, y, 160, 152, cream, 1, 0.25) +
  ring(x, y, 62, gold, 1.6, 0.5) +
  place(
    `translate(${x} ${y})`,
    evenTurns(5)
      .map((turn) => place(`rotate(${turn})`, line('M0 -64V-78', gold, 2, 0.6) + ring(0, -118, 40, cream, 1.2, 0.22)))
      .join(''),
  );

/** The half of a court of gods that has sunk: stars lie in its water, and its halls hang in it. */
const godRealm: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#2B2A66', '#4A4890', '#2E2C6C', '#1A1846', ink)) +
  dot(375, 150, 330, w.glow('#FFE9B0', 0.5)) +
  place('translate(375 176) scale(1.05)', hall(w)) +
  fade(0.4, place('translate(375 176) scale(1.05 -0.8)', hall(w))) +
  sprinkle('realm', 120, 190, 1300, 2.2, '#FFFFFF') +
  mistBand(w, 375, 184, 900, 60, '#C9C4F0', 0.6) +
  courts
    .map(([x, y]) => line(`M${x} ${y}L${THRONE_X} ${THRONE_Y}`, '#8E8AC4', 34, 0.5))
    .concat(courts.map(([x, y]) => line(`M${x} ${y}L${THRONE_X} ${THRONE_Y}`, gold, 2, 0.5)))
    .join('') +
  courts.map(([x, y]) => court(w, x, y)).join('') +
  dot(THRONE_X, THRONE_Y, 130, w.glow('#FFD98A', 0.55)) +
  dot(THRONE_X, THRONE_Y + 8, 92, '#0E1030', 0.6) +
  dot(THRONE_X, THRONE_Y, 90, w.down('#8A5A6A', '#4A2A4E')) +
  ring(THRONE_X, THRONE_Y, 90, gold, 3, 0.95) +
  ring(THRONE_X, THRONE_Y, 78, cream, 1.2, 0.4) +
  mistBand(w, 375, 900, 900, 90, '#8E8AC4', 0.4) +
  fill('M0 860H750V1334H0Z', w.fadeDown(ink, 0, 1));

/** Something lies under it as long as the guard of its court stands. */
const slab: Painter = (w) =>
  oval(55, 62, 48, 20, '#0E1030', 0.5) +
  oval(55, 54, 48, 22, w.down('#9A97C8', '#5A588E')) +
  ellipse(55, 54, 48, 22, cream, 1.6, 0.5) +
  line('M30 54C34 44 48 44 48 54C48 60 40 60 40 55M80 54C76 44 62 44 62 54C62 60 70 60 70 55', cream, 2, 0.55) +
  mistBand(w, 55, 46, 110, 40, '#E6E2FF', 0.55);

export const godRealmPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  godRealm: [[750, 1334], godRealm],
  realmSlab: [[110, 84], slab],
};
