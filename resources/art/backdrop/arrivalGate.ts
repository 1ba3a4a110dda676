/*
 * Paints an open gate at dusk, with steps and a red carpet leading up to it. The painter works
 * from back to front: sky, wall, lit doorway, door leaves, roof and lanterns, then the ground with
 * the steps and the carpet over them. `leaf` places the bosses and the ring in flat coordinates,
 * and a matrix then narrows and slants them to fit a leaf that stands open. The second matrix is
 * the mirror of the first about x 339, half the width: a boss at 152 lands at 155.6 on the left
 * and at 522.4 on the right.
 */
import { cinnabar, cream, darkCinnabar, gold, oldGold, paleGold } from '../palette';
import { board, lantern, roof } from '../scene/architecture';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** Bosses of a door's leaf, and its ring. */
const leaf = (x: number, knocker: number): string =>
  [300, 360, 420, 480]
    .flatMap((y) => [0, 36, 72].map((dx) => dot(x + dx, y, 7, gold) + dot(x + dx - 2, y - 2, 2.4, cream)))
    .join('') +
  dot(knocker, 560, 15, oldGold) +
  ring(knocker, 578, 18, gold, 5);

/** A gate at dusk: its leaves stand open for whoever was asked to come. */
const arrivalGate: Painter = (w) =>
  fill('M0 0H678V1060H0Z', w.down('#1B2448', '#4A4470', '#B06A66', '#EBA873', '#3A2A40')) +
  sprinkle('gateStars', 50, 20, 260, 2, cream) +
  fill('M40 250H638V740H40Z', w.down('#C9BBA2', '#8F7F70')) +
  line('M40 330H638M40 420H638M40 510H638M40 600H638M40 690H638', '#6E6054', 1.6, 0.5) +
  fill('M130 232H548V744H130Z', w.down('#7A1E24', '#4B141C')) +
  fill('M226 252H452V744H226Z', w.down('#FFE9B0', '#FFF8E0', '#F6C98A')) +
  dot(339, 520, 230, w.glow('#FFF3C8', 0.9)) +
  fill('M150 252L226 276V730L150 744Z', w.across(darkCinnabar, cinnabar)) +
  fill('M528 252L452 276V730L528 744Z', w.across(cinnabar, darkCinnabar)) +
  place('matrix(0.8 0.06 0 1 34 -6)', leaf(152, 226)) +
  place('matrix(-0.8 0.06 0 1 644 -6)', leaf(152, 226)) +
  line('M130 232V744M548 232V744M226 252V744M452 252V744', gold, 3) +
  roof(w, 339, 236, 300, 120, '#1C4A4E') +
  board(339, 200, 150) +
  lantern(w, 90, 330, 3.2) +
  lantern(w, 588, 330, 3.2) +
  fill('M0 744H678V1060H0Z', w.down('#6A5668', '#2B2238', '#171528')) +
  [0, 1, 2, 3]
    .map((i) =>
      fill(
        at`M${150 - 28 * i} ${744 + 22 * i}H${528 + 28 * i}L${540 + 28 * i} ${766 + 22 * i}H${138 - 28 * i}Z`,
        i % 2 ? '#BFB09A' : '#D9CBB4',
      ),
    )
    .join('') +
  fill('M286 744H392L470 1060H208Z', w.down('#D8574E', '#8E2530', '#4E1622')) +
  line('M286 744L208 1060M392 744L470 1060', paleGold, 3) +
  oval(339, 770, 120, 20, w.glow('#FFE7AE', 0.9));

/**
 * The size comes first, then the painter; 678 by 1060 is the area that the sky and the ground
 * fill. The annotation widens the keys to any string, so a misspelt name is not caught by the
 * type.
 */
export const gatePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  arrivalGate: [[678, 1060], arrivalGate],
};
