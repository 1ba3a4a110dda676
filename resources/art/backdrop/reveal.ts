/*
 * Draws the layers for a hero's appearance: sky, rays, a broken bell rim, flying shards, mist and
 * halo. Every painter gets the washes and returns SVG markup, and revealPictures pairs it with its
 * size. Angles go through polar, which rays and rim share, and both kinds of mist turn rows of
 * circles into one path with billow. Irregular shapes take their numbers from a Seed made inside
 * the painter, so the order of the draws decides which shape gets which number. The table uses
 * satisfies, so its type keeps the exact picture names.
 */
import { cloudLine } from '../cloud';
import { gold, oldGold } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { shard } from './shards';

/**
 * Turns are in degrees, with 0 to the right. SVG's y axis points down, so growing turns run
 * clockwise on screen: polar(90, 100) lies 100 below the centre and polar(-90, 100) above it.
 */
const polar = (turn: number, reach: number): [number, number] => [
  Math.cos((turn * Math.PI) / 180) * reach,
  Math.sin((turn * Math.PI) / 180) * reach,
];

/** The sky behind a hero who appears; its colour says how rare. */
const dawn =
  (...colours: string[]): Painter =>
  (w) =>
    dot(450, 450, 450, w.round('#FFFFFF', ...colours, '#101425'));

function rays(w: Washes): string {
  const seed = new Seed('rays', 5);
  // Thirty wedges at steps of 12 degrees go once round the circle.
  const wedges = Array.from({ length: 30 }, (_, i) => {
    const turn = i * 12 + seed.between(-3, 3);
    // Every third wedge, from i = 0, is a broad one. Even in the worst case neighbours stay apart:
    // two centres come no closer than 12 - 6 = 6 degrees, while a broad and a thin half together
    // take at most 3.6 + 1.6 = 5.2.
    const half = i % 3 ? seed.between(0.7, 1.6) : seed.between(2.4, 3.6);
    const [x, y] = polar(turn - half, 450);
    const [endX, endY] = polar(turn + half, 450);
    return at`M0 0L${x} ${y}L${endX} ${endY}Z`;
  });
  return place('translate(450 450)', fill(wedges.join(''), w.glow('#FFF5C2', 0.9)));
}

/** The bell's mouth, seen from below, and broken. */
function rim(w: Washes): string {
  // The metal covers 310 degrees, from -18 to 292. The 50 degrees left over, from 292 to 342, are
  // the break at the upper right.
  const from = -18;
  const to = 292;
  // Continues a path whose current point already lies at turn a on this reach; from elsewhere the
  // arc would not be centred on the bell. The first flag picks the long way round above 180
  // degrees, the second the direction, so b below a draws backwards.
  const arc = (reach: number, a: number, b: number): string => {
    const [x, y] = polar(b, reach);
    return at`A${reach} ${reach} 0 ${Math.abs(b - a) > 180 ? 1 : 0} ${b > a ? 1 : 0} ${x} ${y}`;
  };
  const point = (turn: number, reach: number): string => at`${polar(turn, reach)[0]} ${polar(turn, reach)[1]}`;
  // One closed outline: the outer edge at 322 forwards, jagged points down the first break, the
  // inner edge at 252 backwards, and jagged points up the other break. The small offsets to from
  // and to make the breaks uneven.
  const body = `M${point(from, 322)}${arc(322, from, to)}L${point(to + 5, 300)}L${point(to - 3, 286)}L${point(to + 3, 264)}L${point(to - 2, 252)}${arc(252, to - 2, from + 3)}L${point(from - 4, 270)}L${point(from + 3, 290)}L${point(from - 5, 306)}Z`;
  const bosses = Array.from({ length: 25 }, (_, i) => {
    // The bosses run from -6 to 282 degrees, inside both breaks, at 287, halfway between the edges
    // at 252 and 322.
    const [x, y] = polar(from + 12 + i * 12, 287);
    return dot(x, y, 9.5, '#0B2226', 0.7) + dot(x, y, 7.5, w.slant('#FFF1BE', oldGold));
  });
  const groove = (reach: number): string =>
    line(`M${point(from + 2, reach)}${arc(reach, from + 2, to - 2)}`, gold, 2.4);
  // Turn, reach, size, spin and kind. The turns stay between -62 and -18, which is the gap in the
  // rim.
  const splinters = [
    [-38, 300, 1.5, 20, 0],
    [-52, 372, 1.1, -30, 1],
    [-28, 380, 0.8, 70, 2],
    [-62, 306, 0.9, 130, 3],
    [-46, 410, 0.5, 10, 2],
    [-18, 398, 0.45, 50, 1],
  ] as const;
  // The pale copy, shifted by (5, 8), goes first, so that only a bright edge of it shows at the
  // lower right.
  return place(
    'translate(430 430)',
    place('translate(5 8)', fill(body, '#FFF1BE')),
    fill(body, w.slant('#5BA38C', '#1C4E4B', '#0B2429')),
    groove(310) + groove(264),
    ...bosses,
    line(body, gold, 4),
    ...splinters.map(([turn, reach, size, spin, kind]) => shard(w, ...polar(turn, reach), size, spin, kind)),
  );
}

/** What flies off when a rare one appears. */
const splinters = (w: Washes): string =>
  (
    [
      [52, 250, 1.3, 20, 0],
      [104, 150, 0.6, 80, 3],
      [700, 760, 1.5, 140, 1],
      [40, 720, 0.9, -30, 2],
      [664, 120, 0.7, 20, 2],
      [722, 300, 0.9, 60, 0],
      [96, 860, 0.5, 10, 1],
      [26, 460, 0.5, 60, 3],
      [640, 880, 0.5, 0, 2],
    ] as const
  )
    .map(([x, y, size, turn, kind]) => shard(w, x, y, size, turn, kind, ['#E8B27A', '#6B2A2E']))
    .join('');

/** Billows of mist as one path, so that light falls on them as on one body. */
const billow = (puffs: readonly (readonly [number, number, number])[]): string =>
  puffs.map(([x, y, r]) => at`M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`).join('');

/** The left half of the mist that parts. It is higher than any stage. */
function curtain(w: Washes): string {
  const seed = new Seed('curtain', 2);
  // The distance from height 650 pushes a puff to the right, so the edge is drawn in there and
  // swells above and below. With reach 64 and step 128 the push is 33 at i = 5 but 97 at i = 0.
  const column = (reach: number, step: number) =>
    Array.from(
      { length: Math.ceil(1760 / step) },
      (_, i) =>
        [
          seed.between(-84, -44) + reach * (0.5 + Math.abs(i * step - 650) / 640),
          i * step - 30,
          seed.between(82, 124),
        ] as const,
    );
  // A lit copy lies under the toned one and peeps out at the upper right. The farthest puff ends
  // near 213, or 219 in the lit copy, within the picture's 260.
  const layer = (reach: number, step: number, light: string, tones: string[], opacity: number): string => {
    const path = billow(column(reach, step));
    return place('translate(6 -4)', fill(path, light, opacity)) + fill(path, w.across(...tones));
  };
  return (
    layer(64, 128, '#FFE9A8', ['#1C4E54', '#4F9488'], 0.95) +
    layer(14, 118, '#F0B45A', ['#0B1C2A', '#1C4A50'], 0.9) +
    place('translate(30 470) scale(1.3)', cloudLine(0, 0, 40, gold, 1.6, 0.6)) +
    place('translate(24 1040) scale(1.1)', cloudLine(0, 0, 40, gold, 1.6, 0.5))
  );
}

/** The mist that a hero stands in; below it is room for words. */
function foremist(w: Washes): string {
  const seed = new Seed('foremist', 4);
  // The hollow is added in full at the middle puff, i = 6, and not at all at i = 0 and 12. As y
  // grows downwards the mist sinks in the middle: with 176 and 84 from 176 to 260, before the
  // random shift.
  const row = (y: number, low: number, high: number, hollow: number) =>
    Array.from(
      { length: 13 },
      (_, i) =>
        [i * 66 - 22, y + seed.between(-10, 14) + hollow * (1 - Math.abs(i - 6) / 6), seed.between(low, high)] as const,
    );
  // The rectangle from foot to 520 makes the mist solid below its puffs. Only the puffs get the
  // light edge, 6 units higher.
  const layer = (path: string, foot: number, light: string, ...tones: string[]): string =>
    place('translate(0 -6)', fill(path, light)) + fill(`${path}M0 ${foot}H750V520H0Z`, w.down(...tones));
  return (
    layer(billow(row(176, 60, 100, 84)), 220, '#FFFFFF', '#FFF6DC', '#CFE0C6', '#4F9488') +
    cloudLine(96, 168, 56, oldGold, 2, 0.8) +
    cloudLine(660, 164, 56, oldGold, 2, 0.8) +
    layer(billow(row(262, 54, 88, 34)), 290, '#BFE0CC', '#23595B', '#123840', '#101425') +
    fill('M0 380H750V520H0Z', w.fadeDown('#101425', 0, 1))
  );
}

const halo = (w: Washes): string =>
  dot(320, 320, 320, w.glow('#FFD16D', 1)) + dot(320, 320, 220, w.glow('#FFF5C2', 0.9));

/** A hero who appears out of the mist. */
export const revealPictures = {
  dawnRed: [[900, 900], dawn('#FFF3C8', '#FFC768', '#E2603C', '#A82A33', '#4A1C30')],
  dawnGold: [[900, 900], dawn('#FFF8DC', '#FFE39A', '#E3A83C', '#8A5A2A', '#33291F')],
  dawnViolet: [[900, 900], dawn('#F6EAFF', '#D9B6F5', '#8F62C4', '#4B3A85', '#1E2142')],
  dawnJade: [[900, 900], dawn('#EFFFF6', '#B4E4CB', '#4F9F8B', '#1F5B5C', '#12303A')],
  revealRays: [[900, 900], rays],
  revealRim: [[860, 860], rim],
  revealShards: [[750, 1334], splinters],
  revealCurtain: [[260, 1626], curtain],
  revealMist: [[750, 520], foremist],
  revealHalo: [[640, 640], halo],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
