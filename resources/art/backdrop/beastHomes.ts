/*
 * Paints one home for each mood in the list, all with the same composition and differing in
 * colours, in a number passed to the peaks and in the dot that is marked. The position in the list
 * is the camp's number and part of the picture's name, so reordering the moods would give the
 * beasts other homes.
 */
import { cream, gold } from '../palette';
import { cranes, island, mistBand, peak } from '../scene/landscape';
import { dot, fill, place, ring } from '../svg';
import type { Painter } from './parts';
import { cloud } from './parts';

interface Mood {
  /**
   * From the top of the picture to the bottom.
   */
  readonly sky: readonly string[];
  /** Of the moon behind the beast. */
  readonly moon: readonly [string, string];
  /**
   * Passed to the peaks in this order, near before far.
   */
  readonly hills: readonly [near: string, far: string];
}

/** By camp: the hour at which its beast is at home. */
const moods: readonly Mood[] = [
  {
    sky: ['#1B1E44', '#54355E', '#B8605A', '#F2A868', '#F8DFA6'],
    moon: ['#FFF8DC', '#FFD08A'],
    hills: ['#7A4260', '#F6C79A'],
  },
  {
    sky: ['#0E1E3C', '#1F4A6E', '#4E8FA8', '#A6D8D6', '#E6F4E4'],
    moon: ['#F4FFFF', '#A8E0E6'],
    hills: ['#2C5C7E', '#B4DCD4'],
  },
  {
    sky: ['#12302E', '#23604E', '#5FA37A', '#BFDDA0', '#F2F0C8'],
    moon: ['#FBFFE8', '#CBE8A6'],
    hills: ['#2F6E58', '#CBE2B0'],
  },
  {
    sky: ['#141733', '#34366A', '#6E74A8', '#C2BFD8', '#F3ECCB'],
    moon: ['#FFFDEB', '#F2DE9A'],
    hills: ['#43467A', '#CFC9DC'],
  },
  {
    sky: ['#160F26', '#3A2450', '#74487E', '#C08AA8', '#F0D2C4'],
    moon: ['#FFF0F6', '#E0A8D0'],
    hills: ['#4E3164', '#D8AEC0'],
  },
  {
    sky: ['#1C2A4C', '#4C5E7E', '#A9946A', '#EBCB82', '#FFF1C4'],
    moon: ['#FFFFFF', '#FFE9A0'],
    hills: ['#6E6A62', '#F0DCA6'],
  },
  {
    sky: ['#0C0E22', '#24264C', '#4E5478', '#959DB2', '#DCE0DE'],
    moon: ['#FFFFFF', '#C6CEDC'],
    hills: ['#3A4064', '#BCC4CE'],
  },
];

/**
 * One dot for each camp sits 260 from the moon's centre, midway between the gold rings at 252 and
 * 268. Angles count from the picture's own camp, which therefore stands at the top, larger and in
 * the moon's second colour. For camp 2 the dot of camp 3 is turned by 360 / 7, about 51 degrees,
 * and that of camp 0 by about -103.
 */
const home =
  ({ hills: [near, far], moon, sky }: Mood, camp: number): Painter =>
  (w) =>
    fill('M0 0H750V800H0Z', w.down(...sky)) +
    dot(375, 350, 430, w.glow(moon[1], 0.9)) +
    dot(375, 350, 236, w.down(...moon)) +
    ring(375, 350, 252, gold, 3, 0.95) +
    ring(375, 350, 268, gold, 1.4, 0.6) +
    ring(375, 350, 322, cream, 1.6, 0.35) +
    moods
      .map((_, i) =>
        place(
          `rotate(${((i - camp) * 360) / moods.length} 375 350)`,
          dot(375, 90, i === camp ? 13 : 8, i === camp ? moon[1] : gold),
          ring(375, 90, i === camp ? 13 : 8, cream, 2),
        ),
      )
      .join('') +
    peak(w, 40, 640, 300, 420, near, far, 4 + camp) +
    peak(w, 720, 640, 320, 470, near, far, 7 + camp) +
    island(w, 84, 520, 70, 3) +
    island(w, 676, 470, 60, 5) +
    cranes(566, 186, 0.7) +
    mistBand(w, 375, 650, 1000, 200, '#FFF3D6') +
    island(w, 375, 640, 270, 8) +
    cloud(w, -50, 744, 280, 64, 4) +
    cloud(w, 540, 744, 280, 64, 4);

/** Where the sacred beasts live: `beastHome0` to `beastHome6`. */
export const beastHomes: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = Object.fromEntries(
  moods.map((mood, camp) => [`beastHome${camp}`, [[750, 800], home(mood, camp)]]),
);
