import { cream, gold } from '../palette';
import { roof } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { at, dot, fill, line, oval, ring } from '../svg';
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

export const fairPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  lanternMere: [[750, 1060], lanternMere],
};
