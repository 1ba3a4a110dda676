/*
 * Paints a landscape with three roads, and goods and flags for five grades. The scene goes from
 * far to near, each road followed by the plants that stand in front of it, so moving a call
 * changes what covers what. Each entry of roads is spread into track as its upper edge and width.
 * Wheel marks, stains and grass come from Seeds with a key for each road or strip.
 */
import { drawBuilding } from '../building';
import { flag, load } from '../effect/convoy';
import { gold, oldGold } from '../palette';
import { lantern } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/** Where the three roads lie, and how wide they are: the nearest one is the widest. */
const roads = [
  [352, 46],
  [498, 56],
  [660, 68],
] as const;

function track(w: Washes, y: number, wide: number): string {
  // Keyed by the road's height, so moving a road also gives it another set of stains.
  const seed = new Seed('convoy', y);
  // Gives one edge across the picture. Forwards it starts a path of its own; backwards it has no M
  // and continues from the right end, so two edges can close into a band. For y 352 and width 46
  // the lower edge runs back along 398. Inside, at is the height, not the imported tag.
  const edge = (at: number, back = false) =>
    back ? `C560 ${at - 7} 190 ${at + 9} 0 ${at}` : `M0 ${at}C190 ${at + 9} 560 ${at - 7} 750 ${at + 2}`;
  // The green verge is painted first and is larger, 5 above and 8 below, so only its rim stays
  // visible.
  return (
    fill(`${edge(y - 5)}V${y + wide + 8}${edge(y + wide + 8, true)}Z`, '#4E8467', 0.5) +
    fill(`${edge(y)}V${y + wide}${edge(y + wide, true)}Z`, w.down('#EBDCB6', '#D0B98C')) +
    line(`${edge(y)}${edge(y + wide)}`, '#A98C5E', 2, 0.7) +
    // What wheels have left.
    line(`${edge(y + wide * 0.4)}${edge(y + wide * 0.72)}`, '#B79E70', 3, 0.7) +
    Array.from({ length: 14 }, () =>
      oval(
        seed.between(10, 740),
        y + seed.between(8, wide - 6),
        seed.between(5, 13),
        seed.between(2, 4),
        '#C0A878',
        0.7,
      ),
    ).join('')
  );
}

/**
 * The callers choose ranges beside the roads: 412 to 480 lies between the first road's end at 398
 * and the second's start at 498.
 */
const tufts = (kind: string, from: number, to: number): string => {
  const seed = new Seed('tufts', kind);
  return Array.from({ length: 16 }, () => {
    const x = seed.between(10, 740);
    const y = seed.between(from, to);
    // The blades are relative curves, so each one needs its own M back to the common foot; without
    // it the next would grow from the last tip.
    return line(at`M${x} ${y}q-5 -9 -8 -12M${x} ${y}q0 -11 1 -16M${x} ${y}q5 -9 9 -10`, '#3F8463', 2.6, 0.6);
  }).join('');
};

/**
 * x y is the middle of the foot. The sides are 40 high, and the curve adds 6, since a quadratic
 * rises only half as far as its control point.
 */
const milestone = (w: Washes, x: number, y: number): string =>
  fill(`M${x - 11} ${y}V${y - 40}q11 -12 22 0V${y}Z`, w.across('#C9CFC2', '#8E9C93')) +
  line(`M${x} ${y - 34}V${y - 10}`, '#A12A2A', 4, 0.8);

/** Three roads from the south sluice to the trade halls, one behind the other. */
const convoyRoad: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#9CCBD0', '#D9EBD2', '#F7E9BE', '#8FBF94', '#5B9474', '#2F5F50')) +
  sun(w, 560, 190, 70, '#FFF4CC') +
  peak(w, 120, 400, 300, 250, '#6FA79C', '#E6F3D8', 3) +
  peak(w, 400, 410, 340, 200, '#86B8A4', '#E6F3D8', 6) +
  peak(w, 660, 400, 320, 270, '#6FA79C', '#E6F3D8', 9) +
  mistBand(w, 375, 320, 900, 80, '#FFFDF0', 0.8) +
  cranes(250, 180, 0.6) +
  cloud(w, -30, 232, 190, 34, 4, 0.8) +
  cloud(w, 430, 256, 170, 28, 3, 0.7) +
  fill('M0 322C180 306 520 334 750 314V1334H0Z', w.down('#A8CF9C', '#7DB48A', '#5B9474', '#3F7560')) +
  place('translate(20 214) scale(.46)', drawBuilding('skyHarbour', w)) +
  place('translate(604 212) scale(.48)', drawBuilding('market', w)) +
  track(w, ...roads[0]) +
  tufts('a', 412, 480) +
  blossomTree(w, 690, 486, 0.5, '#F0B98A') +
  pine(w, 40, 480, 0.5) +
  milestone(w, 320, 480) +
  track(w, ...roads[1]) +
  tufts('b', 572, 640) +
  bamboo(712, 648, 120) +
  bamboo(734, 652, 90) +
  pine(w, 120, 640, 0.62) +
  rock(w, 470, 636, 0.5) +
  track(w, ...roads[2]) +
  tufts('c', 746, 860) +
  blossomTree(w, 36, 830, 0.9) +
  lantern(w, 704, 770, 1.8) +
  line('M704 722V770', oldGold, 3) +
  fill('M0 760H750V1334H0Z', w.fadeDown('#17352E', 0, 0.75));

/**
 * The load is drawn around its foot at 60 102, and the board comes after it to cover its lower
 * edge.
 */
const goods =
  (grade: number): Painter =>
  (w) =>
    oval(60, 104, 52, 7, '#2B2A20', 0.25) +
    place('translate(60 102)', load(w, grade) + fill('M-56 0H56L50 6H-50Z', '#8A5A3A') + line('M-56 0H56', gold, 2));

/**
 * Both lists of grades must be extended together, or a grade gets goods without a flag. The const
 * assertions keep each entry a pair with its size and painter.
 */
export const convoyPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  convoyRoad: [[750, 1334], convoyRoad],
  ...Object.fromEntries([1, 2, 3, 4, 5].map((grade) => [`convoyGoods${grade}`, [[120, 112], goods(grade)] as const])),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((grade) => [
      `convoyFlag${grade}`,
      [[60, 80], (w: Washes) => place('translate(8 76)', flag(w, grade))] as const,
    ]),
  ),
};
