/*
 * Paints tall area pictures where ten cells lie along one glowing vein, plus the smaller valley,
 * spring and camp pictures that go with them. A table of countries gives colours, hall, sights and
 * plants; land turns an entry into a Painter, and cell sets its terraces on the same spots the
 * vein was bent from. Loading only builds the table of sizes and Painters: a Painter draws when it
 * is called with the Washes, and returns one string. Later parts of that string cover earlier
 * ones, so the sums run from back to front.
 */
import { cloudBank } from '../cloud';
import { cream, darker, gold, lighter, mix, oldGold } from '../palette';
import { cranes, island, mistBand, peak, sun } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { house } from './ladder';
import type { Painter } from './parts';
import { sights } from './seasSights';

/** An area with its ten cells: the vein of the earth that feeds them runs from its mountain to its foot. */
const WIDE = 750;
/**
 * The last cell lies at 500 + 9 * 146 = 1814, which leaves 186 below it for the cloud banks. Rows,
 * plants and spots use fixed steps, so a change here moves just the clouds and the picture's size.
 */
const HIGH = 2000;
/** Where the cells lie, the first one below the mountain. */
export const veinSpots: readonly (readonly [x: number, y: number])[] = Array.from(
  { length: 10 },
  (_, i) => [i % 2 ? 548 : 202, 500 + i * 146] as const,
);

interface Country {
  readonly sky: readonly [string, string];
  /**
   * The first colours the top row, the second the bottom one; the mountains take the second,
   * darkened.
   */
  readonly land: readonly [string, string];
  /**
   * Not shaded in the high areas, neither in the vein's strokes nor in the glow on the terraces.
   */
  readonly vein: string;
  readonly hall: string;
  /** Chapters of the travels whose sights stand here. */
  readonly sights: readonly [number, number];
  /**
   * The size comes in between 0.42 and 0.7; an entry may rescale it to suit its plant.
   */
  readonly plant: (w: Washes, x: number, y: number, size: number) => string;
}

/**
 * The order counts: the index is the number in veinCamp0 to veinCamp4 and also sets the pair of
 * veinLand numbers. Moving an entry gives its pictures other names and its land another seed.
 */
const countries: readonly Country[] = [
  {
    sky: ['#7FC3D4', '#E9F6EA'],
    land: ['#BFE6D2', '#7FC4B4'],
    vein: '#5FE6E0',
    hall: 'skyHarbour',
    sights: [5, 1],
    plant: (w, x, y, size) => pine(w, x, y, size),
  },
  {
    sky: ['#8FC6C0', '#FBF0C8'],
    land: ['#DDE6A4', '#8FBF7C'],
    vein: '#FFE07A',
    hall: 'guildHall',
    sights: [0, 4],
    plant: (w, x, y, size) => blossomTree(w, x, y, size, '#6FB870'),
  },
  {
    sky: ['#5FA9A4', '#D9F0C8'],
    land: ['#A9D6A4', '#4F9F92'],
    vein: '#9AF08A',
    hall: 'flowerPavilion',
    sights: [6, 0],
    // Drawn at the origin and scaled there, since scaling a bamboo already set at x and y would
    // shift it too.
    plant: (_, x, y, size) => place(at`translate(${x} ${y}) scale(${size})`, bamboo(0, 0, 130)),
  },
  {
    sky: ['#4A3050', '#F0A07A'],
    land: ['#D9A08C', '#7E5468'],
    vein: '#FF8A5C',
    hall: 'forge',
    sights: [2, 7],
    plant: (w, x, y, size) => rock(w, x, y, size * 1.6),
  },
  {
    sky: ['#8E9CC8', '#FFEFD0'],
    land: ['#F0E3C4', '#B9B0C0'],
    vein: '#FFF3B0',
    hall: 'starPavilion',
    sights: [3, 7],
    plant: (w, x, y, size) => blossomTree(w, x, y, size),
  },
];

/** It sways past each cell. */
const vein = veinSpots.reduce(
  (path, [x, y]) => path + at`S${x + (375 - x) * 0.35} ${y - 50} ${375 + (x - 375) * 0.3} ${y + 24}`,
  'M375 330C375 360 360 400 330 430',
);

const land =
  (country: Country, isHigh: boolean, index: number): Painter =>
  (w) => {
    const { hall, plant, vein: glow } = country;
    // High areas mix the same blue into both sky and land, so the two keep together; low ones keep
    // the table's colours.
    const shade = (colour: string): string => (isHigh ? mix(colour, '#34446E', 0.34) : colour);
    const [top, foot] = country.sky.map(shade) as [string, string];
    const [near, far] = country.land.map(shade) as [string, string];
    // Rows and growth draw from this one seed, rows first. Another draw in a row, or a swap of the
    // two, would change all that is drawn after it.
    const seed = new Seed('vein', index);
    const rows = Array.from({ length: 9 }, (_, i) => {
      // Rows start 176 apart but are filled 260 deep. The next edge sinks at most to 176 + 50 =
      // 226 below this y, so no gap opens between them.
      const y = 450 + i * 176;
      const colour = mix(near, far, i / 8);
      return (
        fill(
          at`M-10 ${y + 30}C150 ${y - seed.between(10, 60)} 260 ${y + seed.between(10, 50)} 400 ${y}S650 ${y - seed.between(10, 50)} 760 ${y + 20}V${y + 260}H-10Z`,
          w.down(lighter(colour, 0.3), colour),
        ) + line(at`M-10 ${y + 30}C150 ${y - 20} 260 ${y + 30} 400 ${y}`, '#FFFFFF', 2, 0.25)
      );
    });
    const growth = Array.from({ length: 20 }, (_, i) => {
      // Plants keep to the two margins, odd ones left and even ones right, from y = 520 down to
      // 520 + 19 * 74 = 1926.
      const y = 520 + i * 74;
      const x = i % 2 ? seed.between(20, 90) : seed.between(664, 730);
      return plant(w, x, y, seed.between(0.42, 0.7));
    });
    // The rows cover the feet of the peaks, and the vein goes over the rows as four strokes, from
    // wide and faint to narrow and bright. The hall then hides the vein's upper end, and the
    // terraces lie on top of vein and plants.
    return (
      fill(`M0 0H${WIDE}V620H0Z`, w.down(top, foot)) +
      sun(w, isHigh ? 610 : 150, 190, 44, isHigh ? '#F4F0D0' : '#FFE9B0') +
      peak(w, 110, 520, 330, 300, darker(far, 0.25), foot, index) +
      peak(w, 650, 520, 340, 340, darker(far, 0.32), foot, index + 5) +
      peak(w, 375, 540, 420, 250, darker(far, 0.12), foot, index + 9) +
      cranes(540, 170, 0.7) +
      rows.join('') +
      mistBand(w, 375, 450, 1000, 130, '#FFFFFF', 0.7) +
      line(vein, glow, 84, 0.22) +
      line(vein, glow, 46, 0.5) +
      line(vein, lighter(glow, 0.4), 24) +
      line(vein, '#FFFFFF', 6, 0.8) +
      house(w, hall, 375, 372, 0.86) +
      growth.join('') +
      veinSpots.map((spot, i) => cell(w, spot, country, i)).join('') +
      fill(cloudBank(-40, HIGH + 10, 420, 90, 5), '#FFFFFF', 0.8) +
      fill(cloudBank(360, HIGH + 16, 440, 110, 5), '#FFFFFF', 0.85)
    );
  };

/** A round terrace, with what grows or stands there. */
function cell(
  w: Washes,
  [x, y]: readonly [number, number],
  { sights: chapters, vein: glow }: Country,
  i: number,
): string {
  // Even cells take the first chapter, odd ones the second, and each pair moves one sight on. Cell
  // 9 gives floor(9 / 2) % 4 = 0, so the last pair shows the first sights again. A chapter named
  // in the table therefore needs four sights, or the call below fails.
  const sight = sights[chapters[i % 2]!]![Math.floor(i / 2) % 4]!;
  return (
    oval(x, y + 20, 146, 44, darker('#6E8A78', 0.35), 0.35) +
    oval(x, y + 10, 136, 38, w.down('#E5D9C0', '#8F8672')) +
    oval(x, y, 136, 36, w.down('#FFFBEE', '#DCD0B0')) +
    oval(x, y, 120, 30, w.glow(glow, 0.85)) +
    line(at`M${x - 136} ${y}A136 36 0 0 0 ${x + 136} ${y}`, oldGold, 2.4) +
    place(at`translate(${x} ${y + 4}) scale(1.12)`, sight(w))
  );
}

/** The spring in the middle of the own territory, and how full it is. */
const spring =
  (full: number): Painter =>
  (w) =>
    dot(170, 150, 80 + full * 40, w.glow('#FFE9A0', 0.35 + full * 0.3)) +
    oval(170, 226, 150, 48, w.down('#C9BFA8', '#6E6A78')) +
    oval(170, 208, 150, 48, w.down('#FFFBEE', '#C9BFA8')) +
    oval(170, 208, 122, 36, w.down('#2F6C80', '#3FA9B8')) +
    (full ? oval(170, 208, 122 - (2 - full) * 34, 36 - (2 - full) * 10, w.down('#FFF3B0', '#FFD16D')) : '') +
    Array.from({ length: full * 4 }, (_, i) =>
      place(
        at`translate(${104 + ((i * 47) % 140)} ${190 - ((i * 31) % 60)}) scale(${0.7 + (i % 3) * 0.2})`,
        fill('M0 -34C14 -18 16 -4 0 8C-16 -4 -14 -18 0 -34Z', w.down('#FFFFFF', '#FFD16D')),
      ),
    ).join('') +
    line('M20 208A150 48 0 0 0 320 208', gold, 3);

/** Around the spring: veins run to the lands of all camps. */
const roots = [
  [375, 236],
  [140, 420],
  [610, 420],
  [170, 800],
  [580, 800],
] as const;
/**
 * The valley's veins end 40 below these same points, so moving one moves its vein along.
 */
export const veinLands = roots;

const valley: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#16324A', '#2F6A78', '#5FA793', '#2F6A6E', '#16324A')) +
  dot(375, 620, 420, w.glow('#FFE9A0', 0.5)) +
  peak(w, 90, 1334, 420, 420, '#1F4E5E', '#4F9488', 3) +
  peak(w, 680, 1334, 440, 470, '#1F4E5E', '#4F9488', 8) +
  roots
    .map(([x, y]) => {
      // The bend is the midpoint, pushed sideways by a fifth of the height difference. For (140,
      // 420) that is 257.5 - 44 = 213.5 at y = 530; points below the spring bend to the right
      // instead.
      const path = at`M375 640Q${(375 + x) / 2 + (y - 640) * 0.2} ${(640 + y) / 2} ${x} ${y + 40}`;
      return line(path, '#FFE07A', 30, 0.22) + line(path, '#FFF3B0', 10, 0.75) + line(path, '#FFFFFF', 3, 0.9);
    })
    .join('') +
  mistBand(w, 375, 1080, 1000, 220, '#CFE9D8', 0.5) +
  ring(375, 640, 190, cream, 1.6, 0.5);

/**
 * Needs an index of the countries table, from 0 to 4, as the lookup is not checked.
 */
const campLand =
  (camp: number): Painter =>
  (w) =>
    island(w, 110, 142, 98, camp + 3) +
    house(w, countries[camp]!.hall, 110, 146, 0.56) +
    mistBand(w, 110, 196, 220, 30, cream, 0.5);

export const veinPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  veinValley: [[750, 1334], valley],
  ...Object.fromEntries([0, 1, 2].map((full) => [`veinSpring${full}`, [[340, 280], spring(full)] as const])),
  ...Object.fromEntries(countries.map((_, camp) => [`veinCamp${camp}`, [[220, 210], campLand(camp)] as const])),
  ...Object.fromEntries(
    countries.flatMap((country, i) =>
      [0, 1].map((high) => {
        // Numbers run from 1 to 10, odd for low and even for high: the forge, at index 3, gets 7
        // and 8. The same number seeds the land and picks its peaks.
        const id = i * 2 + high + 1;
        return [`veinLand${id}`, [[WIDE, HIGH], land(country, high === 1, id)] as const];
      }),
    ),
  ),
};
