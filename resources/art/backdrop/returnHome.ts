/*
 * Draws two upright pictures, a lit house in mist and a laid table, as strings of SVG markup. A
 * painter takes the washes w, asks them for fills of several tones, and joins its shapes with +.
 * The order of the terms is the order of painting, since SVG lays later shapes over earlier ones:
 * ground, then glow, then the things in front. Only homePictures is exported, so the painters are
 * reached through it, beside the size they are drawn for.
 */
import { cream, darkCinnabar, gold, paleGold } from '../palette';
import { front, lantern, roof, terrace } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { blossomTree, rock } from '../scene/plants';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** A small house in the mist at night, with a lit lamp at its door. */
const litHouse: Painter = (w) =>
  fill('M0 0H678V900H0Z', w.down('#13203F', '#27406A', '#5A6C8E', '#2B3B5C')) +
  sprinkle('homeStars', 60, 10, 330, 2, cream) +
  peak(w, 90, 520, 260, 240, '#2B456F', '#7C8FB0', 5) +
  peak(w, 600, 540, 300, 300, '#243B63', '#7C8FB0', 2) +
  mistBand(w, 339, 500, 700, 120, '#C9D3E4', 0.6) +
  fill('M0 520Q339 470 678 520V900H0Z', w.down('#46618A', '#22365C', '#152444')) +
  dot(339, 420, 230, w.glow(gold, 0.55)) +
  terrace(w, 339, 500, 170, 26) +
  front(w, 339, 500, 130, 120, 3, darkCinnabar) +
  roof(w, 339, 388, 168, 74, '#2A4A5E') +
  lantern(w, 196, 430, 2.4) +
  lantern(w, 482, 430, 2.4) +
  blossomTree(w, 110, 540, 3, '#E9A6B8') +
  rock(w, 590, 560, 1) +
  fill('M312 530Q300 620 380 690Q470 760 380 900H250Q330 770 262 690Q220 620 300 530Z', '#D9CBB0', 0.55) +
  [
    [300, 600],
    [372, 650],
    [262, 706],
    [436, 740],
  ]
    .map(([x, y]) => lantern(w, x, y, 1.3))
    .join('');

/**
 * The point (x, y) is the middle of the rim, not the foot: the body hangs down to 32 units below
 * it. Food goes on last and is 36 wide to the rim's 42, which leaves a ring of china showing. At
 * size 1.5 around x 339 the rim runs from 276 to 402.
 */
const bowl = (x: number, y: number, size: number, food: string): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    oval(0, 24, 46, 9, '#2A1720', 0.4) +
      fill('M-42 0H42Q38 30 0 32Q-38 30 -42 0Z', '#F4EEDD') +
      line('M-38 12Q0 26 38 12', '#3C7F9A', 3) +
      oval(0, 0, 42, 12, '#E3D8C0') +
      oval(0, 0, 36, 9, food),
  );

/** A table that is laid, with steam above it. */
const laidTable: Painter = (w) =>
  fill('M0 0H678V900H0Z', w.down('#3B2230', '#6A3A38', '#9A5B42', '#4A2A30')) +
  fill('M170 60H508V330H170Z', w.down('#20365C', '#4A6488')) +
  dot(430, 130, 34, '#FFF3D0') +
  line('M170 60H508V330H170ZM339 60V330M170 195H508', '#C98A4E', 8) +
  lantern(w, 90, 150, 4) +
  lantern(w, 588, 150, 4) +
  dot(339, 440, 320, w.glow('#FFD08A', 0.6)) +
  oval(339, 560, 300, 92, '#5B3028') +
  oval(339, 544, 300, 92, w.down('#C98552', '#9A5B38')) +
  line('M60 548Q339 660 618 548', '#F0BE86', 3, 0.6) +
  bowl(339, 510, 1.5, '#E8A54A') +
  bowl(210, 556, 1.1, '#7FBF8A') +
  bowl(468, 556, 1.1, '#D8655A') +
  bowl(339, 598, 1, '#F5F0E0') +
  ['M300 470Q280 430 304 396Q326 362 302 326', 'M344 462Q330 420 350 384Q370 350 348 312', 'M386 470Q402 432 382 398']
    .map((steam) => line(steam, '#FFF6E4', 6, 0.35))
    .join('') +
  line('M150 604L120 640M160 610L132 648', paleGold, 5);

/**
 * The size must agree with the ground that the painter fills, here 678 by 900 in both.
 */
export const homePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  litHouse: [[678, 900], litHouse],
  laidTable: [[678, 900], laidTable],
};
