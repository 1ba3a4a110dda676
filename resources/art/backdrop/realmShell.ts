/*
 * Paints, as SVG text, the skies, the half shell, the shard and the mist of a realm that breaks
 * open. A record maps picture names to a size and a painter; the painter asks its washes for
 * gradients and joins its shapes into one string. Order in that string is depth, since later
 * shapes cover earlier ones. The rays and the shell's outline are built once on loading and hold
 * no washes, so the painters can share them.
 */
import { cloudBank, cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, gold, oldGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { at, dot, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/**
 * The zigzag back up the left is the broken edge. The points span 176 to 386 across and -344 to
 * 352 down, so translate(-140 370) brings them to 36 to 246 and 26 to 722, inside the 270 by 740
 * picture.
 */
const shell =
  'M176 -344C300 -320 386 -160 386 10C386 176 300 320 190 352L214 300L186 268L226 214L196 176L238 118L206 70L246 22L210 -30L240 -84L200 -132L232 -190L190 -232L212 -290Z';

/**
 * The white copy lies five units higher and is painted first, so a thin bright rim of it shows
 * above the bank.
 */
const bank = (w: Washes, x: number, y: number, wide: number, high: number, bumps: number, low: string) =>
  place('translate(0 -5)', fill(cloudBank(x, y, wide, high, bumps), '#FFFFFF')) +
  fill(cloudBank(x, y, wide, high, bumps), w.down('#FFFBEE', low)) +
  cloudLine(x + wide * 0.5, y - high * 0.42, high * 0.4, oldGold, 1.8, 0.6);

const rays = Array.from({ length: 26 }, (_, i) => {
  const middle = (i * 360) / 26;
  // Every third ray is 6.4 degrees wide, the others 3. Ray 1 has its middle at 13.85 degrees and
  // runs from 12.35 to 15.35.
  const half = i % 3 ? 1.5 : 3.2;
  const end = (turn: number) => {
    const angle = (turn * Math.PI) / 180;
    // The farthest corners of the tall sky are about 1073 from 375, 620, so a length of 1300
    // carries the rays past its edges.
    return at`${375 + Math.cos(angle) * 1300} ${620 + Math.sin(angle) * 1300}`;
  };
  return `M375 620L${end(middle - half)}L${end(middle + half)}Z`;
}).join('');

/** A new realm: the old skin breaks open like a shell, and outside is a larger sky. */
export const realmPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  realmSky: [
    [750, 1625],
    (w) =>
      fill('M0 0H750V1625H0Z', w.down('#B8453C', '#E8804F', '#FFD08A', '#FFF3D0', '#9FC9BC', '#1F5558', '#10303C')) +
      dot(375, 620, 620, w.glow('#FFFFFF', 0.9)) +
      fill(rays, '#FFFBEA', 0.4) +
      dot(375, 600, 260, w.down('#FFF6D6', '#FFD68A', '#FFC07A')) +
      ring(375, 600, 280, gold, 2.4) +
      ring(375, 600, 312, cream, 2, 0.9) +
      peak(w, 40, 1140, 210, 260, '#E0946A', '#FFF0CC', 4) +
      peak(w, 716, 1140, 230, 300, '#D98A66', '#FFF0CC', 9) +
      mistBand(w, 375, 1130, 1000, 150, '#FFF6E0', 0.95),
  ],
  /** The right half; its broken edge is on the left. */
  realmShell: [
    [270, 740],
    (w) =>
      place(
        'translate(-140 370)',
        place('translate(-7 3)', fill(shell, '#FFF1BE')),
        fill(shell, w.across('#123A44', '#2F7F7C', '#0E2A38')),
        line('M238 -250C318 -120 326 70 250 230M262 -214C330 -90 334 60 272 190', gold, 2, 0.75),
        line('M214 -140L262 -104L250 -60L300 -30M236 120L286 96L292 52', '#FFE9A8', 2.4, 0.9),
        cloudLine(286, 10, 30, gold, 1.8, 0.8),
        line(shell, gold, 3),
      ),
  ],
  /** Where heroes climb by several levels at once; the first steps lie at the left, the last one at the right. */
  levelSky: [
    [690, 560],
    (w) =>
      fill('M0 0H690V560H0Z', w.down('#2F7F86', '#5FA79A', '#CFE3B8', '#F6E6B4', '#7FB8A4')) +
      dot(530, 290, 288, w.glow('#FFF5C2', 1)) +
      fill(ridge(-20, 290, 740, 180, 7, 6), w.fadeDown('#4F9A90', 0.75, 0.1)) +
      peak(w, 40, 560, 270, 340, '#2F8078', '#D9E7BC', 4) +
      peak(w, 676, 550, 230, 400, '#2A7672', '#D9E7BC', 7) +
      mistBand(w, 150, 500, 620, 120, '#FDF9E2') +
      mistBand(w, 590, 520, 520, 120, '#FDF9E2'),
  ],
  /** What flies off when it breaks. */
  realmShard: [
    [44, 44],
    (w) => fill('M6 14L28 4L40 26L18 40Z', w.slant('#5FB3A2', '#123A44')) + line('M6 14L28 4L40 26L18 40Z', gold, 2),
  ],
  realmMist: [
    [750, 300],
    (w) =>
      bank(w, -80, 120, 420, 84, 5, '#E6EFD8') +
      bank(w, 400, 126, 430, 90, 5, '#E6EFD8') +
      fill('M0 116H750V300H0Z', w.down('#E6EFD8', '#5F9E94', '#1F5558', '#10303C')) +
      bank(w, -60, 152, 870, 74, 8, '#7DB0A4'),
  ],
};
