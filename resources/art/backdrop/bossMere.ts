/*
 * Paints the full-height storm scene by joining SVG strings, and SVG lays later pieces over
 * earlier ones, so the order of the sum is the depth order. Sky, glow, peaks and falls come first,
 * then the water from 660 down, then the glints on it. The mooring stones and their chains follow
 * and are handed to flanked together. The rock comes after them, which lets its top cover the
 * chain ends, and mist closes the scene.
 */
import { ridge } from '../mountain';
import { cream, gold } from '../palette';
import { lantern } from '../scene/architecture';
import { mistBand, peak, waterfall } from '../scene/landscape';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { flanked, sprinkle } from './parts';

/** A mooring stone of one of the servers: a chain runs from it to the rock in the middle. */
const mooring = (w: Washes, x: number, y: number, size: number, flag: string): string => {
  // The chain is drawn in page coordinates, outside the scaled group, so its stroke keeps its
  // width at any size and only its start is scaled by hand. For x 60, y 740, size 0.72 it starts
  // at 711.2, between the stone's two gold bands, bends at 155 766 and ends at 250 800, under the
  // rock. Both strokes share the path: the dark one is the backing, and round caps on the 5 wide
  // dashes turn 13 and 7 into links of 18 with gaps of 2.
  const chain = `M${x} ${y - 40 * size}Q${(x + 250) / 2} ${y + 26} 250 800`;
  return (
    line(chain, '#0E1B2C', 9) +
    `<path d="${chain}" fill="none" stroke="#8FA9A4" stroke-width="5" stroke-dasharray="13 7" stroke-linecap="round"/>` +
    place(
      at`translate(${x} ${y}) scale(${size})`,
      oval(0, 2, 44, 9, '#0B1222', 0.5) +
        fill('M-28 0L-20 -92L0 -108L20 -92L28 0Z', w.down('#7FA3A0', '#23404E')) +
        fill('M0 -108L20 -92L28 0H6Z', '#12283C', 0.35) +
        line('M-25 -34H25M-23 -50H23', gold, 3, 0.85) +
        line('M0 -106V-214', '#5A3A2E', 6) +
        fill('M3 -212C30 -222 48 -198 78 -208L66 -180L80 -154C52 -146 30 -168 3 -158Z', w.slant(flag, '#1A2238')) +
        line('M3 -206C30 -216 48 -192 74 -202', cream, 2, 0.7),
    )
  );
};

/** Storm over a mere: what lives there is moored by chains from all sides. */
const bossMere: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#101B36', '#23496A', '#5E9A9A', '#F1C98E', '#2B6470', '#12303F', '#0B1726')) +
  sprinkle('mere', 34, 20, 300, 2, cream) +
  dot(375, 520, 400, w.glow('#FFD79A', 0.85)) +
  dot(375, 500, 176, w.down('#FFF3CC', '#F29A62')) +
  fill(ridge(-20, 470, 800, 190, 5, 6), w.fadeDown('#2B5A6C', 0.9, 0.1)) +
  peak(w, 46, 690, 330, 430, '#173F54', '#7FB3A6', 6) +
  peak(w, 712, 690, 330, 470, '#173A50', '#7FB3A6', 3) +
  waterfall(w, 92, 470, 26, 210) +
  waterfall(w, 664, 450, 26, 230) +
  mistBand(w, 375, 640, 980, 120, '#F6E3BC', 0.7) +
  fill('M0 660H750V1334H0Z', w.down('#5FA09C', '#1F5566', '#0D1C2E')) +
  [
    [375, 700, 250],
    [375, 724, 320],
    [375, 880, 330],
    [375, 930, 250],
    [375, 984, 170],
  ]
    .map(([x, y, wide]) => oval(x, y, wide, 4, '#FFE3AE', 0.35))
    .join('') +
  flanked(mooring(w, 60, 740, 0.72, '#CF4343') + mooring(w, 34, 930, 1.1, '#E3B552')) +
  oval(375, 812, 250, 52, '#0B1A28', 0.65) +
  fill('M150 800C150 852 260 878 375 878C490 878 600 852 600 800Z', w.down('#3E6A70', '#122836')) +
  oval(375, 800, 226, 44, w.down('#A9C7BC', '#56857F')) +
  oval(375, 800, 196, 35, '#23404E', 0.25) +
  oval(375, 798, 170, 28, w.down('#B9D4C6', '#6A988E')) +
  flanked(lantern(w, 250, 770, 2)) +
  mistBand(w, 375, 1010, 900, 90, '#BFD9D0', 0.3);

/** Where players of several servers meet a beast. */
export const merePictures = { bossMere: [[750, 1334], bossMere] } satisfies Record<
  string,
  readonly [readonly [number, number], Painter]
>;
