import { tube } from '../brush';
import { ridge } from '../mountain';
import { cream, darker, gold, lighter, mix } from '../palette';
import { island, mistBand, peak, sun } from '../scene/landscape';
import { blossomTree, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fade, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

const body = 'M0 -36C14 -50 48 -46 52 -8C55 24 26 42 0 58C-26 42 -55 24 -52 -8C-48 -46 -14 -50 0 -36Z';
const ripe = ['#FFF3D2', '#FFC4A0', '#F0705A'] as const;
const young = ['#F6F3C4', '#CFDD98', '#E9A27C'] as const;
const gilded = ['#FFFDE8', '#FFE08A', '#E39A2C'] as const;
const bloom = '#F2A3A0';
const shadedBloom = '#C9737F';
const bark = '#9A6A4E';
const wood = '#43262A';

const leaf = (w: Washes, turn: number, size: number): string =>
  place(
    at`rotate(${turn}) scale(${size})`,
    fill('M0 0C10 -22 42 -30 66 -14C48 6 20 12 0 0Z', w.across('#2F8A5A', '#8FDB9A')),
    line('M4 -2C22 -12 40 -14 58 -13', '#D6F2B8', 1.6, 0.8),
  );

/** It hangs on a stem that begins at (0, -36). */
const peach = (w: Washes, [light, middle, blush]: readonly [string, string, string], stem: number): string =>
  line(`M0 -34C-6 -50 4 -${40 + stem * 0.6} 0 -${36 + stem}`, '#6A4030', 6) +
  fill(body, darker(blush, 0.35)) +
  place('translate(-1.5 -2) scale(.96)', fill(body, w.slant(light, middle, blush))) +
  oval(24, 8, 24, 28, w.glow(blush, 0.9)) +
  line('M0 -36C-16 -14 -14 22 0 56', darker(blush, 0.1), 2.4, 0.6) +
  place('rotate(-24 -28 -18)', oval(-28, -18, 8, 14, '#FFFFFF', 0.6)) +
  place('translate(0 -38)', leaf(w, 12, 0.9), leaf(w, 196, 0.8));

const hanging =
  (tones: readonly [string, string, string]): Painter =>
  (w) =>
    place('translate(70 130)', peach(w, tones, 60));

const picked: Painter = (w) =>
  place(
    'translate(70 130)',
    fill(body, '#FFFBEA', 0.28),
    line(body, '#FFFBEA', 3, 0.95).replace('/>', ' stroke-dasharray="7 9"/>'),
    line('M0 -44C-3 -60 4 -84 0 -96M0 -60C-4 -70 4 -84 0 -96', '#6A4030', 6),
    place('translate(0 -44)', leaf(w, 12, 0.8), leaf(w, 196, 0.7)),
  );

const halo: Painter = (w) =>
  dot(150, 150, 150, w.glow('#FFF5C2', 1)) +
  ring(150, 150, 92, gold, 3, 0.9) +
  ring(150, 150, 108, cream, 1.6, 0.7) +
  Array.from({ length: 16 }, (_, i) =>
    place(`rotate(${i * 22.5} 150 150)`, line(`M150 ${i % 2 ? 32 : 22}V${i % 2 ? 38 : 36}`, gold, 3, 0.9)),
  ).join('');

type Spot = readonly [x: number, y: number, size: number];

const bough = (w: Washes, ...spots: readonly Spot[]): string =>
  fill(tube([...spots]), w.across(bark, mix(bark, wood, 0.5), wood)) + line(tube([...spots]), gold, 1.6, 0.35);

/** Blossom: small heads around a broad one. */
function billow(w: Washes, seed: Seed, [x, y, r]: Spot, tone: string): string {
  const rim = Array.from({ length: 11 }, (_, i) => {
    const angle = i * 0.571 + x;
    return [x + Math.cos(angle) * r * 0.76, y + Math.sin(angle) * r * 0.66, r * seed.between(0.28, 0.42)] as const;
  });
  const shade = darker(tone, 0.16);
  return (
    rim.map(([cx, cy, cr]) => dot(cx, cy + 4, cr, shade)).join('') +
    dot(x, y + 4, r * 0.86, shade) +
    rim
      .map(([cx, cy, cr]) => dot(cx - 1, cy - 2, cr * 0.92, w.down(lighter(tone, cy < y ? 0.5 : 0.2), tone)))
      .join('') +
    dot(x, y - 3, r * 0.8, w.down(lighter(tone, 0.5), lighter(tone, 0.16), tone))
  );
}

const flower = (x: number, y: number, size: number, turn: number): string =>
  place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    [0, 72, 144, 216, 288]
      .map((a) => `<ellipse transform="rotate(${a})" cy="-8" rx="5.6" ry="7.6" fill="#FFF1EC"/>`)
      .join(''),
    dot(0, 0, 4, '#E0566A'),
  );

function petals(count: number, top: number, foot: number): string {
  const seed = new Seed('petals', 'fall');
  return Array.from({ length: count }, () =>
    place(
      at`translate(${seed.between(10, 740)} ${seed.between(top, foot)}) rotate(${seed.between(0, 360)}) scale(${seed.between(0.6, 1.3)})`,
      fill('M0 0C4 -8 14 -8 16 0C12 6 4 6 0 0Z', seed.pick(['#FFE3DC', '#F6B3AE', '#FFFFFF'])),
    ),
  ).join('');
}

const farCrown: readonly Spot[] = [
  ...([
    [60, 300, 90],
    [180, 214, 100],
    [330, 180, 110],
    [490, 200, 104],
    [630, 264, 96],
  ] as const),
  ...([
    [724, 350, 70],
    [16, 410, 70],
    [250, 330, 90],
    [440, 320, 100],
    [600, 380, 70],
  ] as const),
];
const nearCrown: readonly Spot[] = [
  ...([
    [40, 450, 58],
    [100, 392, 64],
    [196, 318, 74],
    [306, 276, 70],
    [424, 300, 74],
    [262, 404, 54],
  ] as const),
  ...([
    [540, 336, 72],
    [650, 380, 62],
    [720, 440, 50],
    [140, 470, 40],
    [470, 410, 50],
    [586, 436, 42],
  ] as const),
  [366, 380, 44],
];
const trunk: readonly Spot[] = [
  ...([
    [190, 380, 14],
    [230, 460, 34],
    [290, 540, 52],
    [316, 620, 70],
  ] as const),
  ...([
    [300, 690, 80],
    [246, 770, 88],
    [222, 850, 96],
    [226, 920, 104],
  ] as const),
];
const roots =
  'M184 830C186 930 150 976 76 1000C122 1004 156 1000 184 988C184 1004 190 1016 198 1024C206 1008 218 998 236 998C250 1010 268 1020 292 1022C286 1008 290 996 300 990C332 1000 376 1004 430 996C350 976 276 940 258 830Z';
const furrows =
  'M190 986C214 950 200 880 206 810 250 740C286 690 300 650 296 600M244 994C250 950 236 880 236 830 272 770C300 730 318 690 320 650M300 986C268 940 262 850 290 800';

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

const tree = (w: Washes, seed: Seed): string =>
  farCrown.map((spot) => billow(w, seed, spot, shadedBloom)).join('') +
  bough(w, [300, 620, 46], [210, 560, 34], [120, 500, 24], [50, 440, 12]) +
  bough(w, [310, 620, 50], [420, 560, 40], [540, 500, 30], [650, 430, 18], [720, 390, 8]) +
  bough(w, [300, 560, 40], [360, 450, 30], [380, 340, 16], [400, 250, 6]) +
  fill(tube([...trunk]) + roots, w.across('#A5745A', '#7A4F3E', '#5A3632', '#43262A', '#38202A')) +
  line(furrows, '#2E1A20', 3, 0.45) +
  line('M196 930C184 860 196 800 236 740', '#E9B98E', 4, 0.5) +
  oval(250, 1022, 240, 22, w.glow('#7FBF90', 1)) +
  nearCrown.map((spot) => billow(w, seed, spot, bloom)).join('') +
  Array.from({ length: 46 }, (_, i) => {
    const x = seed.between(10, 740);
    const y = 210 + ((x - 350) / 375) ** 2 * 90 + seed.between(0, 200);
    if (i % 3) return flower(x, y, seed.between(0.7, 1.3), seed.between(0, 72));
    return place(at`translate(${x} ${y})`, leaf(w, seed.between(0, 360), 0.42), leaf(w, seed.between(0, 360), 0.36));
  }).join('');

/** The orchard, with one tree in front whose peaches hang in the scene. */
const garden: Painter = (w) =>
  behind(w) +
  nextTree(w) +
  lawn(w) +
  tree(w, new Seed('garden', 2)) +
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
