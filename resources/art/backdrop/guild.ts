/*
 * Draws the grounds of a guild: three terraces of one hillside, a court for guests, and a hall
 * under a pennon in three colours. The terraces share one set of coordinates, 750 wide, and are
 * handed to part with the box that belongs to them. Within a terrace the wall and lawn come first,
 * then buildings, plants and the stepping stones, which grow larger towards the foot of the hill.
 * Buildings are placed by their foot, so they can be set on a lawn directly.
 */
import { drawBuilding } from '../building';
import { ridge } from '../mountain';
import { darker, gold } from '../palette';
import { cranes, mistBand, peak, sun, waterfall } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud, garland, part } from './parts';

/** A lawn with a gold rim over a stone wall. */
function terrace(w: Washes, edge: string, top: string, foot: string): string {
  // The edge must be an open path from x = 0 to x = 750, since "V1334H0Z" is added to close it
  // into an area. The wall is the same shape lifted by 26 and painted first; the lawn then covers
  // all of it but a band 26 high above the edge.
  return (
    place('translate(0 -26)', fill(`${edge}V1334H0Z`, w.down('#EFE3C0', '#C9BC9A')), line(edge, '#FFF5C2', 3, 0.8)) +
    fill(`${edge}V1334H0Z`, w.down(top, foot)) +
    line(edge, gold, 2.4, 0.9)
  );
}

/** A building with its foot at (x, y). */
const house = (w: Washes, name: string, x: number, y: number, size: number): string =>
  place(`translate(${x - 140 * size} ${y - 252 * size}) scale(${size})`, drawBuilding(name, w));

/**
 * A flat stone with its shade 4 * size lower. Callers raise the size from 1 to 1.8 down the hill,
 * which makes the path seem to come nearer.
 */
const stone = (w: Washes, x: number, y: number, size: number): string =>
  oval(x, y + 4 * size, 26 * size, 9 * size, '#5F8F72', 0.7) +
  oval(x, y, 26 * size, 8.5 * size, w.down('#FFFBEE', '#D9CDB4'));

function campfire(w: Washes, x: number, y: number): string {
  // The offsets 0, 5, 7, 5, 0 bend the row into the front half of a circle. For a fire at (375,
  // 752) the outer stones lie at y = 760 and the middle one at 767.
  const ring = [-34, -20, 0, 20, 34].map((way, i) => oval(x + way, y + 8 + [0, 5, 7, 5, 0][i], 9, 6, '#A99D86'));
  // The glow lies beneath everything, and the flames come last so that they rise in front of the
  // crossed logs. Their tip is 64 above y.
  return (
    dot(x, y - 16, 150, w.glow('#FFC46A', 0.75)) +
    oval(x, y + 6, 46, 14, '#6E5A4A', 0.5) +
    ring.join('') +
    line(`M${x - 24} ${y + 4}L${x + 20} ${y - 8}M${x + 24} ${y + 4}L${x - 20} ${y - 8}`, '#7A4B36', 8) +
    place(
      `translate(${x} ${y - 2})`,
      fill(
        'M0 -62C6 -42 24 -34 22 -16C20 -2 10 2 0 2C-10 2 -20 -2 -22 -16C-24 -34 -4 -42 0 -62Z',
        w.down('#FFE79A', '#F0703A'),
      ),
      fill('M0 -32C4 -22 10 -18 9 -9C8 -3 4 0 0 0C-4 0 -8 -3 -9 -9C-10 -18 -2 -22 0 -32Z', '#FFF5C2'),
    )
  );
}

/** The hillside of a guild, a terrace at a time: taller phones move them apart, and see more of the path between them. */
const guildHill: Painter = (w) =>
  fill('M0 0H750V640H0Z', w.down('#6FB5AE', '#BFDCC4', '#F8E6BC', '#F8DDB4')) +
  sun(w, 590, 226, 62, '#F5A65C') +
  fill(ridge(0, 120, 750, 330, 12, 4), w.fadeDown('#4F9A94', 0.6, 0)) +
  peak(w, 70, 470, 330, 300, '#2A8A7A', '#DCEBD4', 21) +
  peak(w, 690, 470, 300, 250, '#2E7F8E', '#E8E6C4', 22) +
  waterfall(w, 186, 300, 18, 130) +
  mistBand(w, 375, 440, 1000, 130, '#FBF3D6') +
  cranes(190, 200, 0.7) +
  terrace(w, 'M0 452C150 418 260 408 375 408C490 408 610 418 750 452', '#A9D6A0', '#7DBF95') +
  house(w, 'starPavilion', 112, 474, 0.74) +
  house(w, 'martialHall', 636, 474, 0.76) +
  house(w, 'guildHall', 375, 458, 1.12) +
  pine(w, 232, 470, 0.9) +
  blossomTree(w, 522, 474, 0.8) +
  stone(w, 375, 500, 1) +
  stone(w, 372, 534, 1.1) +
  stone(w, 376, 574, 1.15) +
  stone(w, 371, 616, 1.2) +
  stone(w, 377, 660, 1.25);

/** Where they meet. */
const guildFire: Painter = (w) =>
  terrace(w, 'M0 640C120 596 250 582 375 582C500 582 630 596 750 640', '#B7DBA0', '#82C196') +
  stone(w, 378, 566, 1.2) +
  garland(w, 590, 16, 6) +
  house(w, 'wishingTree', 108, 716, 0.78) +
  house(w, 'riftGate', 644, 716, 0.7) +
  oval(375, 760, 214, 84, '#E9E2BE', 0.55) +
  oval(375, 760, 186, 70, w.round('#FFF3CC', '#EAD9A8'), 0.75) +
  campfire(w, 375, 752) +
  stone(w, 370, 872, 1.35) +
  stone(w, 379, 920, 1.4);

/**
 * The first stone, at y = 846, lies above the lawn's edge, which is at 868 in the middle. It rests
 * on the band of wall and carries the path over from the terrace above. Mist and clouds near the
 * foot cover the ends of the bamboo and the lower lawn.
 */
const guildYard: Painter = (w) =>
  terrace(w, 'M0 888C150 858 270 868 375 868C480 868 610 858 750 888', '#A5D29A', '#5FA98A') +
  house(w, 'weaponStore', 112, 950, 0.76) +
  house(w, 'overlordTower', 642, 950, 0.68) +
  stone(w, 375, 846, 1.3) +
  stone(w, 366, 886, 1.4) +
  stone(w, 380, 930, 1.6) +
  stone(w, 370, 980, 1.8) +
  rock(w, 236, 912, 0.7) +
  blossomTree(w, 520, 934, 0.7) +
  bamboo(742, 1000, 170) +
  bamboo(8, 1000, 150) +
  cloud(w, -40, 1010, 260, 46, 4) +
  cloud(w, 540, 1014, 260, 48, 4) +
  mistBand(w, 375, 1090, 1100, 220, '#EAF3DE') +
  fill('M0 1080H750V1334H0Z', w.fadeDown(darker('#5FA98A', 0.2), 0, 0.6));

/** Where a guild receives its guests: a round floor of stone between blossoms, at dusk. */
const guildCourt: Painter = (w) =>
  fill('M0 0H678V520H0Z', w.down('#3C5F7A', '#C98A6E', '#F6D3A0', '#F3E3BE')) +
  sun(w, 339, 190, 96, '#FFE7A8') +
  peak(w, 90, 400, 330, 260, '#4E6E86', '#F0D6B0', 31) +
  peak(w, 600, 400, 340, 290, '#45647E', '#F0D6B0', 32) +
  mistBand(w, 339, 360, 900, 120, '#FCEFD2') +
  house(w, 'guildHall', 339, 392, 0.9) +
  fill('M0 392C180 372 498 372 678 392V520H0Z', w.down('#D8CFA6', '#9FB08A')) +
  line('M0 392C180 372 498 372 678 392', gold, 2.4, 0.9) +
  blossomTree(w, 62, 430, 0.9) +
  blossomTree(w, 622, 430, 0.9) +
  oval(339, 470, 232, 44, '#B9A878', 0.7) +
  oval(339, 464, 222, 38, w.round('#FFF6DC', '#E2CF9C')) +
  oval(339, 464, 168, 27, '#D9BF80', 0.4) +
  garland(w, 0, 20, 6);

/** A guild's hall under its pennon, with its foot at the lower edge. */
const seat =
  (cloth: string): Painter =>
  (w) =>
    line('M254 262V40', '#4A2A3A', 6) +
    dot(254, 36, 7, w.down('#FFE9A8', '#A8741E')) +
    fill('M252 46C232 36 214 58 186 46L196 68L186 92C214 104 232 82 252 92Z', w.down(cloth, darker(cloth, 0.3))) +
    line('M252 46C232 36 214 58 186 46', gold, 2) +
    house(w, 'guildHall', 140, 264, 0.96);

/**
 * The boxes read as x, y, width and height. They overlap: the hill ends at 700 while the fire
 * starts at 510, and the fire ends at 960 while the yard starts at 750. A terrace moved within its
 * painter needs its box checked too. Using satisfies checks the shape of the entries but keeps the
 * exact keys in the type.
 */
export const guildPictures = {
  guildSeat1: [[280, 270], seat('#CF4343')],
  guildSeat2: [[280, 270], seat('#3E6F9E')],
  guildSeat3: [[280, 270], seat('#8A5AA8')],
  guildHill: part([0, 0, 750, 700], guildHill),
  guildFire: part([0, 510, 750, 450], guildFire),
  guildYard: part([0, 750, 750, 450], guildYard),
  guildCourt: [[678, 520], guildCourt],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
