/*
 * Builds SVG strings for a peach orchard backdrop and for small pictures of peaches and trees. A
 * painter takes the picture's washes and returns markup; joined strings are painted in order, so
 * what comes later covers what came before. The full scene runs from sky to lawn, old tree, petals
 * and rocks, and ends with a dark fade at its foot. One peach drawing serves both the large fruit
 * and the tiny ones on the next tree. The table at the end pairs a name with a size and a painter.
 */
import { ridge } from '../mountain';
import { cream, darker, gold } from '../palette';
import { island, mistBand, peak, sun } from '../scene/landscape';
import { leaf, oldTree } from '../scene/oldTree';
import { blossomTree, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fade, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

const body = 'M0 -36C14 -50 48 -46 52 -8C55 24 26 42 0 58C-26 42 -55 24 -52 -8C-48 -46 -14 -50 0 -36Z';
/**
 * Light, middle and blush, in the order in which peach unpacks them. The blush also gives the
 * outline, the seam and the side glow, so changing the third colour shifts the whole fruit.
 */
const ripe = ['#FFF3D2', '#FFC4A0', '#F0705A'] as const;
const young = ['#F6F3C4', '#CFDD98', '#E9A27C'] as const;
const gilded = ['#FFFDE8', '#FFE08A', '#E39A2C'] as const;

/** It hangs on a stem that begins at (0, -36). */
const peach = (w: Washes, [light, middle, blush]: readonly [string, string, string], stem: number): string =>
  line(`M0 -34C-6 -50 4 -${40 + stem * 0.6} 0 -${36 + stem}`, '#6A4030', 6) +
  fill(body, darker(blush, 0.35)) +
  place('translate(-1.5 -2) scale(.96)', fill(body, w.slant(light, middle, blush))) +
  oval(24, 8, 24, 28, w.glow(blush, 0.9)) +
  line('M0 -36C-16 -14 -14 22 0 56', darker(blush, 0.1), 2.4, 0.6) +
  place('rotate(-24 -28 -18)', oval(-28, -18, 8, 14, '#FFFFFF', 0.6)) +
  place('translate(0 -38)', leaf(w, 12, 0.9), leaf(w, 196, 0.8));

/**
 * Returns a painter for one set of tones. In a picture of 140 by 200 the stem ends at y = 130 - 96
 * = 34 and the tip of the fruit lies at 130 + 58 = 188, so both stay inside.
 */
const hanging =
  (tones: readonly [string, string, string]): Painter =>
  (w) =>
    place('translate(70 130)', peach(w, tones, 60));

/**
 * The stem ends at (0, -96), as it does for a hanging peach with a stem of 60, so the two pictures
 * line up when one takes the place of the other. The dashes are spliced in before the first "/>"
 * of the line's markup; if line() stopped closing its element that way, the outline would turn
 * solid without an error.
 */
const picked: Painter = (w) =>
  place(
    'translate(70 130)',
    fill(body, '#FFFBEA', 0.28),
    line(body, '#FFFBEA', 3, 0.95).replace('/>', ' stroke-dasharray="7 9"/>'),
    line('M0 -44C-3 -60 4 -84 0 -96M0 -60C-4 -70 4 -84 0 -96', '#6A4030', 6),
    place('translate(0 -44)', leaf(w, 12, 0.8), leaf(w, 196, 0.7)),
  );

/**
 * Sixteen rays stand 22.5 degrees apart around the middle of a 300 by 300 picture. Even ones are
 * 14 long and odd ones 6; they end just outside the ring of radius 108, whose top is at y = 42.
 */
const halo: Painter = (w) =>
  dot(150, 150, 150, w.glow('#FFF5C2', 1)) +
  ring(150, 150, 92, gold, 3, 0.9) +
  ring(150, 150, 108, cream, 1.6, 0.7) +
  Array.from({ length: 16 }, (_, i) =>
    place(`rotate(${i * 22.5} 150 150)`, line(`M150 ${i % 2 ? 32 : 22}V${i % 2 ? 38 : 36}`, gold, 3, 0.9)),
  ).join('');

/**
 * A petal takes its x, y, turn, size and colour from one seed, in that order. An extra draw in
 * between would shift the values of the petals after it.
 */
function petals(count: number, top: number, foot: number): string {
  const seed = new Seed('petals', 'fall');
  return Array.from({ length: count }, () =>
    place(
      at`translate(${seed.between(10, 740)} ${seed.between(top, foot)}) rotate(${seed.between(0, 360)}) scale(${seed.between(0.6, 1.3)})`,
      fill('M0 0C4 -8 14 -8 16 0C12 6 4 6 0 0Z', seed.pick(['#FFE3DC', '#F6B3AE', '#FFFFFF'])),
    ),
  ).join('');
}

const behind: Painter = (w) =>
  fill('M0 0H750V1000H0Z', w.down('#5FB0AC', '#A9D6C4', '#FBE7C4', '#FBD3BE', '#F6E6CF')) +
  sun(w, 470, 500, 210, '#FFD9A0') +
  ring(470, 500, 236, gold, 1.6, 0.5) +
  fill(ridge(-20, 470, 800, 330, 8, 4), w.fadeDown('#5F9E9C', 0.5, 0)) +
  peak(w, 690, 860, 320, 360, '#4A9A90', '#F6E6CF', 12) +
  peak(w, 60, 880, 300, 330, '#3F8F8A', '#F6E6CF', 22) +
  mistBand(w, 400, 800, 900, 150, '#FFF6E6');

/** The next tree has an island of its own. */
const nextTree: Painter = (w) =>
  place(
    'translate(654 782) scale(.86)',
    island(w, 0, 0, 104, 5),
    dot(0, -66, 120, w.glow('#FFE08A', 0.9)),
    blossomTree(w, -4, 4, 1.5, '#F0B84E'),
    [
      [-52, -62],
      [-24, -104],
      [16, -84],
      [50, -70],
      [-6, -58],
    ]
      .map(([x, y]) => place(at`translate(${x} ${y}) scale(.2)`, peach(w, gilded, 10)))
      .join(''),
  ) +
  cloud(w, 560, 812, 90, 24, 3) +
  cloud(w, 676, 820, 90, 26, 3);

/**
 * The curve of the edge is written twice, once closed for the grass and once open for the gold
 * rim, so a change to one must be made to the other.
 */
const lawn: Painter = (w) =>
  [
    [40, 868, 0.9],
    [128, 884, 0.8],
    [420, 872, 0.7],
    [350, 878, 0.6],
  ]
    .map(([x, y, s]) => fade(0.55, blossomTree(w, x, y, s, '#F6C4B8')))
    .join('') +
  mistBand(w, 300, 880, 700, 90, '#FFF6E6', 0.8) +
  fill(
    'M0 916C140 876 300 878 440 900C560 918 660 916 750 900V1334H0Z',
    w.down('#B9DC9E', '#74B98E', '#2F7A6C', '#123F44'),
  ) +
  line('M0 916C140 876 300 878 440 900C560 918 660 916 750 900', gold, 2.4, 0.9) +
  oval(330, 976, 330, 46, w.glow('#1E5A50', 0.55));

/** The orchard, with one tree in front whose peaches hang in the scene. */
const garden: Painter = (w) =>
  behind(w) +
  nextTree(w) +
  lawn(w) +
  oldTree(w, new Seed('garden', 2)) +
  petals(34, 480, 1030) +
  rock(w, 60, 1000, 1.2) +
  rock(w, 700, 980, 1) +
  fill('M0 960H750V1334H0Z', w.fadeDown('#0C2A2A', 0, 0.85));

/** A small tree of the way through the orchard. */
const small =
  (tint: string, fruit: string): Painter =>
  (w) =>
    oval(55, 102, 40, 8, fruit ? '#3E6F82' : '#5FB58E') +
    place(
      'translate(55 102)',
      blossomTree(w, 0, 0, 0.96, tint),
      fruit &&
        [
          [-34, -50],
          [-14, -78],
          [14, -62],
          [36, -54],
          [0, -44],
        ]
          .map(([x, y]) => dot(x, y, 6.5, w.slant('#FFF3D2', fruit)))
          .join(''),
    );

const fruit = [140, 200] as const;
const sapling = [110, 110] as const;

export const gardenPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  peachGarden: [[750, 1334], garden],
  peachRipe: [fruit, hanging(ripe)],
  peachYoung: [fruit, hanging(young)],
  peachTaken: [fruit, picked],
  peachHalo: [[300, 300], halo],
  orchardPast: [sapling, small('#7FB98E', '')],
  orchardNow: [sapling, small('#E8909A', '#F0705A')],
  orchardAhead: [sapling, small('#F0B84E', '#FFD98A')],
};
