/*
 * Draws a star chart over ridges, the hill from which a lamp or two pupils look up, and three
 * small seats for stars. The painters take the washes and return one string, built back to front.
 * The hill takes a second function for whoever stands there and hands it the same washes, so two
 * pictures share one ground. The exported table ties each painter to its width and height.
 */
import { person } from '../figure';
import type { Being } from '../hero/look';
import { lookOf } from '../hero/look';
import { ridge } from '../mountain';
import { cream, paleGold } from '../palette';
import { lantern } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { Seed } from '../seed';
import { resting } from '../skeleton/pose';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

const RIVER =
  'M-40 700C120 560 250 470 400 330C520 220 600 90 640 -40H820C760 120 690 270 560 400C420 540 250 640 90 790Z';
const STREAM =
  'M40 720C190 590 330 480 450 360C560 250 650 110 690 -20H760C710 130 630 270 510 390C390 510 240 620 110 760Z';

/** The marks around the old instrument in the sky. */
const marks = Array.from({ length: 72 }, (_, i) => {
  // A step is 5 degrees, so 72 of them close the circle. x and y give the direction from the
  // centre, 375 500, which the rings in starNight share.
  const x = Math.cos((i * Math.PI) / 36);
  const y = Math.sin((i * Math.PI) / 36);
  // Every sixth mark, one for each 30 degrees, reaches in to 326 and is 24 long; the others stop
  // at 342 and are 8 long.
  const inner = i % 6 ? 342 : 326;
  return at`M${375 + x * 350} ${500 + y * 350}L${375 + x * inner} ${500 + y * inner}`;
}).join('');

const starNight: Painter = (w) =>
  fill('M0 0H750V930H0Z', w.down('#060A22', '#101B52', '#1F3F8A', '#4F86B4', '#A9D0CC')) +
  fill(RIVER, w.slant('#6F7FD8', '#B9A9F0'), 0.16) +
  fill(STREAM, '#D9D3FF', 0.1) +
  sprinkle('stars-far', 150, 0, 760, 1.7, '#DCE8FF') +
  sprinkle('stars-near', 34, 40, 700, 3, cream) +
  ring(375, 500, 350, paleGold, 1.6, 0.5) +
  ring(375, 500, 334, paleGold, 1, 0.35) +
  ring(375, 500, 236, paleGold, 1.2, 0.28) +
  line(marks, paleGold, 1.6, 0.55) +
  dot(375, 520, 330, w.glow('#5FA0F0', 0.35)) +
  fill(ridge(-60, 730, 870, 200, 12, 6), w.fadeDown('#27568F', 0.75, 0.2)) +
  fill(ridge(-20, 790, 800, 160, 35, 5), w.fadeDown('#1C4478', 0.9, 0.3)) +
  mistBand(w, 375, 880, 1000, 110, '#CFE9E6', 0.7);

/**
 * The post stands 12 to the right of x and its arm comes back to x, where the lantern is drawn
 * last, over post and glow.
 */
const lamp = (w: Washes, x: number, y: number): string =>
  dot(x, y + 18, 70, w.glow('#FFD98A', 0.75)) +
  line(at`M${x + 12} ${y + 60}V${y - 18}H${x}`, '#3A2430', 4) +
  lantern(w, x, y, 1.5);

/**
 * The path stays open: hill closes it with V210H0Z for the fill, but strokes it as it is, so that
 * only the brow gets the gold edge. With the shift of 60 the 210 lands on 270, the foot of the
 * picture.
 */
const BROW = 'M0 120C60 84 150 78 230 100C320 126 420 160 520 156C620 152 690 128 750 132';

/** The hill from which somebody looks up. */
const hill =
  (whoever: (w: Washes) => string): Painter =>
  (w) => {
    const seed = new Seed('stars', 'reeds');
    const reed = (x: number, y: number, high: number, lean: number): string =>
      line(at`M${x} ${y}Q${x + lean * 0.2} ${y - high * 0.6} ${x + lean} ${y - high}`, '#0A1230', 3) +
      oval(x + lean, y - high - 10, 4, 14, '#0A1230');
    // A reed takes its shift, height and lean from the one seed in that order, so an extra draw
    // here changes the reeds after it.
    const reeds = Array.from({ length: 9 }, (_, i) =>
      reed(640 + i * 13 + seed.between(-4, 4), 160, seed.between(50, 110), seed.between(-18, 16)),
    );
    return place(
      'translate(0 60)',
      fill(`${BROW}V210H0Z`, w.down('#14305A', '#070C26')),
      line(BROW, paleGold, 2, 0.75),
      ...reeds,
      reed(14, 130, 70, 10) + reed(30, 128, 52, -6),
      whoever(w),
    );
  };

const pupil = (id: string, camp: number, being: Being, [x, y, size]: readonly [number, number, number]) => {
  const { bones, parts, washes } = person(lookOf(id, camp, being));
  const pose = { leadArm: { turn: -34 }, head: { turn: -8 } };
  return washes.define(place(at`translate(${x} ${y}) scale(${size})`, resting(bones, parts, pose)));
};

const SPARK = 'M0-10C1-3 3-1 10 0C3 1 1 3 0 10C-1 3-3 1-10 0C-3-1-1-3 0-10Z';
/**
 * SPARK reaches 10 from its centre, so size / 20 makes size the full span: 54 gives a scale of 2.7
 * and points 27 away.
 */
const spark = (x: number, y: number, size: number, colour: string): string =>
  place(at`translate(${x} ${y}) scale(${size / 20})`, fill(SPARK, colour));

/** The seat of a star: reached, the next one, and one to come. */
const starSeat: Painter = (w) =>
  dot(70, 70, 66, w.glow('#FFE9A0', 0.85)) +
  dot(70, 70, 34, '#101425') +
  ring(70, 70, 34, '#FFD16D', 3) +
  spark(12, 36, 18, '#FFFFFF') +
  spark(116, 18, 12, '#FFFFFF') +
  spark(130, 92, 16, '#FFFFFF') +
  spark(26, 128, 11, '#FFFFFF');
const starNext: Painter = (w) =>
  dot(70, 70, 68, w.glow('#7CF0C4', 0.9)) +
  ring(70, 70, 43, '#0D6E61', 2) +
  dot(70, 70, 41, '#0C2A2A') +
  ring(70, 70, 40, '#7CF0C4', 4) +
  spark(70, 70, 54, '#FFF5C2');
const starFar: Painter = () =>
  dot(22, 22, 19, '#101B4E', 0.8) + ring(22, 22, 19, '#8FA6DC', 2) + spark(22, 22, 22, '#B9C9F0');

/**
 * satisfies checks the pairs yet keeps the exact keys and sizes in the type, where a plain Record
 * annotation would widen them.
 */
export const starPictures = {
  starNight: [[750, 930], starNight],
  starHill: [[750, 270], hill((w) => lamp(w, 194, 44))],
  starHall: [
    [750, 270],
    hill(
      (w) => lamp(w, 40, 62) + pupil('3021', 3, 'child', [108, 92, 0.68]) + pupil('5015', 5, 'child', [190, 96, 0.62]),
    ),
  ],
  starSeat: [[140, 140], starSeat],
  starNext: [[140, 140], starNext],
  starFar: [[44, 44], starFar],
} as const satisfies Record<string, readonly [readonly [number, number], Painter]>;
