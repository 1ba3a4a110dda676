/*
 * Paints a lantern fair at the waterside and the two faces of a lotus card. In the scene the
 * houses stand on y = 470 and the water is filled from 466, so it has to come after them to cover
 * their feet without a gap. The card faces share one outline and one set of petal turns, which
 * keeps them matching when one replaces the other.
 */
import { cream, gold } from '../palette';
import { roof } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { garland, sprinkle } from './parts';

/** Houses of the fair along the water, their windows lit. */
const row = [40, 150, 262, 376, 492, 606, 714] as const;

/** The lantern fair by the water, where something has come up to eat the lights. */
const lanternMere: Painter = (w) =>
  fill('M0 0H750V1060H0Z', w.down('#0F1733', '#23305C', '#5A4A78', '#C97F6A', '#1C3A52', '#10243A', '#0C1526')) +
  sprinkle('fair', 46, 10, 260, 2, cream) +
  dot(375, 470, 360, w.glow('#FFC27A', 0.6)) +
  row
    .map((x, i) => {
      // Even houses are 124 high and odd ones 96. The first has its wall from 346 to 470 and its
      // windows at 362, since wall, windows and roof are measured from the same height.
      const high = i % 2 ? 96 : 124;
      return (
        fill(at`M${x - 44} ${470 - high}H${x + 44}V470H${x - 44}Z`, w.down('#3A2A44', '#241C34')) +
        [-22, 4].map((dx) => fill(at`M${x + dx} ${486 - high}h18v26h-18Z`, '#FFC870', 0.85)).join('') +
        roof(w, x, 472 - high, 58, 34, '#2A2240')
      );
    })
    .join('') +
  garland(w, 150, 34, 8) +
  garland(w, 250, 22, 6) +
  fill('M0 466H750V1060H0Z', w.down('#7C5F74', '#27495E', '#122B40', '#0C1526')) +
  [500, 540, 592, 660, 740].map((y, i) => oval(375, y, 330 - i * 34, 3, '#FFD79A', 0.4)).join('') +
  oval(375, 640, 230, 40, '#0B1A28', 0.6) +
  [150, 196, 240].map((r, i) => ring(375, 640, r, gold, 1.4, 0.2 - i * 0.04)).join('') +
  [
    [70, 700],
    [180, 780],
    [590, 770],
    [690, 690],
    [300, 840],
    [470, 830],
  ]
    .map(
      ([x, y]) =>
        dot(x, y, 26, w.glow('#FFB66E', 0.7)) +
        oval(x, y, 9, 5, '#FFE3AE') +
        line(at`M${x} ${y + 8}v16`, gold, 1.4, 0.5),
    )
    .join('') +
  mistBand(w, 375, 480, 980, 70, '#F2CFAE', 0.5);

/**
 * The outline keeps 2 units off the edges of 140 x 186, so the gold line, 3 wide, is not cut.
 */
const frame = 'M16 2H124Q126 16 138 16V170Q126 170 124 184H16Q14 170 2 170V16Q14 16 16 2Z';
/**
 * Degrees round the flower's foot at 70, 122. The open face uses them at a scale of .34.
 */
const petals = [-64, -32, 0, 32, 64];

/** A card with a lotus lantern on its back, 140 x 186. */
const lotusCard: Painter = (w) =>
  fill(frame, w.down('#1C3F5C', '#17545C', '#0F3440')) +
  line(frame, gold, 3) +
  dot(70, 92, 58, w.glow('#FFC27A', 0.8)) +
  petals
    .map((turn) =>
      place(
        `rotate(${turn} 70 122)`,
        fill('M70 122C50 102 56 72 70 56C84 72 90 102 70 122Z', w.down('#FFE3D6', '#F08A8A'), 0.92),
      ),
    )
    .join('') +
  fill('M28 118Q70 150 112 118Q100 138 70 140Q40 138 28 118Z', '#3E9A72') +
  oval(70, 100, 8, 14, '#FFF3C4');

/** Its face, with room for what it brings. */
const lotusOpen: Painter = (w) =>
  fill(frame, w.down('#FFF8DE', '#F3E2B4')) +
  line(frame, gold, 3) +
  place(
    'translate(70 24) scale(.34) translate(-70 -100)',
    ...petals.map((turn) =>
      place(`rotate(${turn} 70 122)`, fill('M70 122C50 102 56 72 70 56C84 72 90 102 70 122Z', '#F08A8A')),
    ),
  );

export const fairPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  lanternMere: [[750, 1060], lanternMere],
  lotusCard: [[140, 186], lotusCard],
  lotusOpen: [[140, 186], lotusOpen],
};
