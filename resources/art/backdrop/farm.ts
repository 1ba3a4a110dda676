/*
 * Paints the garden in separate pictures meant to be stacked: the valley as background, beds of
 * 300 by 150, and what grows on them in cells of 300 by 220. Beds come from a list of soils,
 * plants from each pairing of name and stage, clover from three stages of one scatter. Scattered
 * things take their places from a Seed made anew in each painter, so the order and number of draws
 * decide how a picture looks. Shapes are listed from back to front, by sorting or by the way their
 * heights are worked out. The table at the end builds the picture names that callers look up.
 */
import { drawBuilding } from '../building';
import { plantAt } from '../item/farm';
import { ridge } from '../mountain';
import { cream, darker, gold, lighter, oldGold } from '../palette';
import { cranes, mistBand, peak, sun, waterfall } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, mirrored, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/**
 * Takes two numbers from the seed for each tuft, x before y. The seed belongs to the caller, so
 * another count also moves whatever is scattered after it.
 */
const grass = (seed: Seed, top: number, foot: number, count: number): string =>
  Array.from({ length: count }, () => {
    const x = seed.between(10, 740);
    const y = seed.between(top, foot);
    // Three blades start from one root: a short one to the left, the tallest in the middle, one to
    // the right.
    return line(at`M${x} ${y}q-5 -10 -8 -13M${x} ${y}q0 -12 1 -17M${x} ${y}q5 -9 9 -11`, '#3E8A5E', 2.4, 0.55);
  }).join('');

/**
 * Draws x, y and then the colour for each flower, from the same run of numbers that the grass has
 * already used.
 */
const blooms = (seed: Seed, top: number, foot: number, count: number): string =>
  Array.from({ length: count }, () => {
    const x = seed.between(10, 740);
    const y = seed.between(top, foot);
    return dot(x, y, 4.4, seed.pick(['#FFF6E0', '#FFD9C8', '#F6E08A'])) + dot(x, y, 1.8, '#E59A3A');
  }).join('');

/** Flat stones between the beds. */
const path = (w: Washes): string =>
  [
    ...[
      [372, 470, 26],
      [384, 506, 30],
      [366, 546, 33],
      [382, 590, 35],
      [368, 636, 37],
    ],
    ...[
      [384, 684, 38],
      [368, 734, 40],
      [386, 786, 41],
      [370, 840, 43],
      [386, 896, 44],
    ],
    ...[
      [370, 954, 46],
      [386, 1014, 47],
      [372, 1074, 48],
    ],
  ]
    .map(
      ([x, y, size]) =>
        oval(x!, y! + 5, size!, size! * 0.36, '#4E8F6A') +
        oval(x!, y!, size!, size! * 0.34, w.down('#F4F0DC', '#CFCDB4')),
    )
    .join('');

/** A valley in the morning: a house with its fence, a brook, and a meadow with room for six beds. */
const valley: Painter = (w) => {
  // Shared by grass and blooms: the 46 tufts use 92 numbers before the first flower is placed, so
  // one tuft more would move all the flowers.
  const seed = new Seed('valley', 1);
  // The meadow covers the feet of peaks and mist, and the stones come before grass and blooms,
  // which may therefore overlap them. The dark veil goes last and deepens from y 1060 to the foot,
  // over bamboo and rock as well.
  return (
    fill('M0 0H750V520H0Z', w.down('#7FC4C8', '#BFE3D2', '#FBEBC8', '#FFE3C0')) +
    sun(w, 250, 250, 62, '#FFC97A') +
    fill(ridge(-20, 190, 800, 240, 31, 4), w.fadeDown('#6FAFA8', 0.6, 0.05)) +
    peak(w, 90, 452, 330, 290, '#4A9A90', '#EAF0CC', 12) +
    peak(w, 690, 462, 300, 330, '#3F8F8A', '#EAF0CC', 22) +
    waterfall(w, 84, 330, 14, 110) +
    mistBand(w, 360, 420, 860, 110, '#FFF8E2') +
    cloud(w, 20, 250, 130, 30, 3, 0.8) +
    cranes(420, 190, 0.62) +
    fill('M0 424C120 396 260 404 400 414C540 424 660 410 750 396V1334H0Z', w.down('#CFE6A4', '#93C98E', '#5FA97E')) +
    line('M0 424C120 396 260 404 400 414C540 424 660 410 750 396', gold, 2.2, 0.8) +
    fill(
      'M66 428C130 438 176 448 150 470C120 494 20 494 0 520V548C40 524 170 516 190 474C202 446 130 432 96 424Z',
      w.down('#E6F7F4', '#86C9D6'),
      0.95,
    ) +
    place('translate(430 190) scale(1.02)', drawBuilding('farm', w)) +
    blossomTree(w, 322, 444, 0.92, '#F0A8A0') +
    pine(w, 712, 450, 1.2) +
    fill('M0 556C180 520 420 534 750 500V1334H0Z', '#FFFFFF', 0.07) +
    fill('M0 800C220 760 520 776 750 740V1334H0Z', '#0F543D', 0.07) +
    fill('M0 1030C220 1000 520 1010 750 980V1334H0Z', '#0F543D', 0.1) +
    path(w) +
    grass(seed, 500, 1150, 46) +
    blooms(seed, 500, 1130, 40) +
    bamboo(14, 1180, 210) +
    bamboo(36, 1196, 150) +
    bamboo(736, 1190, 200) +
    rock(w, 716, 1180, 1.3) +
    fill('M0 1060H750V1334H0Z', w.fadeDown('#0C2A2A', 0, 0.9))
  );
};

interface Soil {
  /**
   * One colour gives the whole frame: darkened for the front side, lightened for the upper edge.
   */
  rim: string;
  /**
   * From the far edge to the near one. The second, darkened, draws the furrows, and the first,
   * lightened, the ridge of light below each.
   */
  earth: readonly [string, string];
  /** What tells the bed from others, on 300 x 150. */
  signs: (w: Washes) => string;
}

/**
 * Sets count things in the middle of equal cells between x 34 and 266, evenly about the bed's
 * centre at 150. For 5 a cell is 46.4 wide, so they stand at 57.2, 103.6, 150, 196.4 and 242.8.
 */
const along = (count: number, draw: (x: number, i: number) => string): string =>
  Array.from({ length: count }, (_, i) => draw(34 + (232 * (i + 0.5)) / count, i)).join('');

/**
 * The position in this list makes the picture's name, the first being farmBed1, so add new soils
 * at the end; one put in between would rename those behind it.
 */
const soils: readonly Soil[] = [
  {
    rim: '#A9744C',
    earth: ['#8E6242', '#5E3C2C'],
    signs: () => line('M82 112V134M150 112V134M218 112V134', '#5A342A', 2.4, 0.7),
  },
  {
    rim: '#C9B27A',
    earth: ['#8F8472', '#5C5348'],
    signs: () => along(24, (x) => line(at`M${x} 113v20`, '#8A6A3A', 2, 0.6)) + line('M14 122H286', '#8A6A3A', 3, 0.8),
  },
  {
    rim: '#9FBFB2',
    earth: ['#6A5340', '#40302A'],
    // The 23 is half of the 46.4 cell, which moves the bars from the middles of the cells to their
    // right edges, the last to about 266. The drops cycle through three heights so that they do
    // not form a line.
    signs: (w) =>
      along(5, (x) => line(at`M${x + 23} 113v21`, '#4C6B6A', 2.4, 0.7)) +
      along(9, (x, i) => dot(x, [46, 106, 74][i % 3]!, 4, w.round('#FFFFFF', '#9FE3EA'))),
  },
  {
    rim: '#5AA9BF',
    earth: ['#4F6266', '#2C3C44'],
    // Each wave is 28 wide in cells of 29, so the eight nearly join into one band along the front.
    signs: () =>
      along(8, (x) => line(at`M${x - 14} 126q7 -11 14 0t14 0`, '#E6F7F4', 2.2, 0.85)) +
      line('M52 66q10 -6 20 0t20 0M190 84q10 -6 20 0t20 0M96 100q10 -6 20 0t20 0', '#8FDCE6', 2, 0.7),
  },
  {
    rim: '#E8C15A',
    earth: ['#7A5432', '#4A301E'],
    signs: (w) =>
      along(7, (x) =>
        place(
          at`translate(${x} 118)`,
          fill('M0 0C7 2 7 10 10 15H-10C-7 10 -7 2 0 0Z', w.down('#FFF3C0', oldGold)),
          dot(0, 16, 2.4, '#7A4B1E'),
        ),
      ) + along(12, (x, i) => dot(x, [50, 98, 72, 86][i % 4]!, 2.4, gold)),
  },
];

/** A raised bed, 300 x 150; the middle of its earth lies at (150, 76). */
const bed =
  ({ rim, earth, signs }: Soil): Painter =>
  (w) =>
    oval(150, 128, 146, 18, '#1E5A40', 0.35) +
    fill('M8 98C8 126 18 138 40 138H260C282 138 292 126 292 98Z', w.down(darker(rim, 0.2), darker(rim, 0.45))) +
    fill(
      'M46 30H254C268 30 275 38 279 52L291 94C295 110 285 116 268 116H32C15 116 5 110 9 94L21 52C25 38 32 30 46 30Z',
      w.down(lighter(rim, 0.35), rim),
    ) +
    fill(
      'M52 40H248C259 40 264 46 267 57L276 90C279 102 272 106 259 106H41C28 106 21 102 24 90L33 57C36 46 41 40 52 40Z',
      w.down(...earth),
    ) +
    line('M44 56Q150 48 256 56M36 72Q150 63 264 72M30 89Q150 80 270 89', darker(earth[1], 0.3), 4, 0.55) +
    line('M45 60Q150 52 255 60M37 76Q150 67 263 76M31 93Q150 84 269 93', lighter(earth[0], 0.3), 2, 0.5) +
    signs(w);

type Spot = readonly [x: number, y: number, size: number];
/**
 * The far row comes first and is smaller, so the near plants overlap it. Each spot marks where a
 * plant meets the earth, in the coordinates of the taller cell.
 */
const rows: readonly Spot[] = [
  [98, 134, 0.86],
  [202, 134, 0.86],
  [60, 170, 1],
  [150, 174, 1],
  [240, 170, 1],
];
/**
 * Takes the place of the five spots for peaches from stage 3 on: two large trees in place of a
 * crowd.
 */
const grove: readonly Spot[] = [
  [92, 152, 1.5],
  [210, 162, 1.62],
];

/** What stands on a bed, 300 x 220: the bed's picture begins 80 lower. */
const planted =
  (name: string, stage: number): Painter =>
  (w) =>
    (name === 'peach' && stage > 2 ? grove : rows)
      .map(
        ([x, y, size]) =>
          oval(x, y + 2, 26 * size, 7 * size, '#2A1A14', 0.4) +
          place(`${at`translate(${x - 50 * size} ${y - 80 * size})`} scale(${size})`, plantAt(name, stage, w)),
      )
      .join('');

/**
 * Both leaves grow from the origin, one to the left and one upright, so that scaling and moving
 * keep the root in its place.
 */
const leaflet = (w: Washes): string =>
  fill('M0 0C-3 -6 -11 -7 -12 -1C-13 5 -6 5 0 0Z', w.slant('#BFE88A', '#4FA05A')) +
  fill('M0 0C-6 -4 -5 -13 0 -13C5 -13 6 -4 0 0Z', w.slant('#CFF09A', '#5FB06A'));

/** Clover grows on a bed that rests: few leaves at first, in blossom when it is ready again. */
const clover =
  (stage: number): Painter =>
  (w) => {
    const seed = new Seed('clover', 4);
    // All 30 places are drawn whatever the stage, so a later stage keeps the plants of the earlier
    // one and adds more. They fall in turn on four rows, and the rows widen towards the front:
    // half a width of 89 at y 126, 111.5 at y 171.
    const places = Array.from({ length: 30 }, (_, i) => {
      const y = 126 + (i % 4) * 15 + seed.between(-3, 3);
      const half = 86 + (y - 120) * 0.5;
      return [150 + seed.between(-1, 1) * half, y, seed.between(0.7, 1)] as const;
    });
    // Cut before sorting: the first 8 are two from each row, whereas after sorting they would all
    // lie at the back. The sort then paints far plants first, and its new order decides which
    // third of them blossoms, 10 of the 30.
    return places
      .slice(0, [8, 18, 30][stage - 1])
      .sort(([, a], [, b]) => a - b)
      .map(([x, y, size], i) =>
        place(
          `${at`translate(${x} ${y})`} scale(${(size * (0.8 + stage * 0.15)).toFixed(2)})`,
          mirrored(leaflet(w)),
          stage === 3 && i % 3 === 0
            ? line('M0 -4V-20', '#5FB06A', 2) + dot(0, -23, 6, w.down('#FFFFFF', '#F3B6C4'))
            : '',
        ),
      )
      .join('');
  };

/** High grass over a bed that nobody has cleared yet. */
const weeds: Painter = (w) => {
  // No sort is needed, since y grows with i, from 118 to about 190, while x and the shape come
  // from the seed. The spread to each side widens with it, from 112 to about 141.
  const seed = new Seed('weeds', 2);
  return (
    Array.from({ length: 44 }, (_, i) => {
      const y = 118 + (i / 44) * 74;
      const x = 150 + seed.between(-1, 1) * (112 + (y - 118) * 0.4);
      const high = seed.between(30, 62);
      const lean = seed.between(-16, 16);
      // Two curves rise from a foot 10 wide to one tip. Their control points lie at different
      // heights, which gives the blade its belly.
      return fill(
        at`M${x - 5} ${y}Q${x + lean * 0.3 - 2} ${y - high * 0.6} ${x + lean} ${y - high}Q${x + lean * 0.4 + 4} ${y - high * 0.5} ${x + 5} ${y}Z`,
        seed.pick(['#4E8F5E', '#6FA868', '#3E7A56', '#8FB870']),
      );
    }).join('') +
    rock(w, 84, 186, 1) +
    rock(w, 226, 178, 0.8)
  );
};

/** Stands where a bed waits for seeds. */
const marker: Painter = (w) =>
  fill('M27 44H33V84H27Z', w.across('#C98F5A', '#7A4B36')) +
  fill('M6 12C20 8 42 8 54 12V44C42 48 18 48 6 44Z', w.down(cream, '#E5C98F')) +
  line('M6 12C20 8 42 8 54 12V44C42 48 18 48 6 44Z', '#8A5A36', 2.4) +
  place('translate(30 38)', mirrored(fill('M0 0C-1 -8 -7 -15 -17 -15C-16 -7 -9 -2 0 -4Z', '#2CB48B')));

/**
 * Each name serves twice, as the start of a picture name and as the argument to plantAt, and
 * 'peach' is also compared by its spelling in planted.
 */
const plants = ['rice', 'radish', 'cabbage', 'pumpkin', 'ginseng', 'peach'] as const;
const cell = [300, 220] as const;

/**
 * Six plants in four stages make 24 entries, from riceBed1 to peachBed4. Stages count from 1 here,
 * and clover relies on that when it picks its number of leaves with stage - 1.
 */
export const farmPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  farmValley: [[750, 1334], valley],
  ...Object.fromEntries(soils.map((soil, i) => [`farmBed${i + 1}`, [[300, 150], bed(soil)] as const])),
  ...Object.fromEntries(
    plants.flatMap((name) =>
      [1, 2, 3, 4].map((stage) => [`${name}Bed${stage}`, [cell, planted(name, stage)] as const]),
    ),
  ),
  ...Object.fromEntries([1, 2, 3].map((stage) => [`farmClover${stage}`, [cell, clover(stage)] as const])),
  farmWeeds: [cell, weeds],
  farmGlow: [cell, (w) => oval(150, 140, 150, 76, w.glow('#FFF0B8', 0.85))],
  farmMarker: [[60, 88], marker],
};
