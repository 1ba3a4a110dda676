/*
 * Draws animal heads and picks one by name. Each painter here returns markup centred on the
 * origin, and the order of its joined strings is the order of painting. The table pairs a painter
 * with a coat colour, which the painter then lightens or darkens for its shading. yearHead looks
 * up the pair, lays a ruff behind the head and returns undefined for a name that is not in the
 * table.
 */
import { darker, gold, lighter, oldGold } from '../palette';
import { dot, fill, line, mirrored, oval } from '../svg';
import type { Washes } from '../wash';
import { ape, dragon, eyes, ox, ruff, tiger } from './animal';
import type { Look } from './look';

/**
 * The shape shared by the painters here and the imported ones, so the table can hold both kinds.
 */
type Painter = (look: Look, washes: Washes, coat: string) => string;

const soot = '#1D1620';

/**
 * The first argument is the distance from the middle line, not between the two: 7 puts them at x =
 * -7 and x = 7.
 */
const nostrils = (apart: number, y: number) => mirrored(oval(-apart, y, 3, 4, soot));

/**
 * The ears come before the face, which covers their inner edges. The teeth start at y = 64, just
 * where the pointed chin ends.
 */
const rat: Painter = (look, washes, coat) =>
  mirrored(oval(-42, -42, 25, 27, darker(coat, 0.2)) + oval(-41, -40, 16, 18, '#F0B8B0')) +
  fill(
    'M0 -48C28 -48 44 -28 43 -4C42 22 20 44 0 64C-20 44 -42 22 -43 -4C-44 -28 -28 -48 0 -48Z',
    washes.down(coat, lighter(coat, 0.4)),
  ) +
  eyes(look, [2, 20, 1]) +
  line('M-14 40L-52 32M-13 46L-50 52M14 40L52 32M13 46L50 52', '#FFFFFF', 1.8, 0.9) +
  dot(0, 56, 7.5, '#E08A8A') +
  fill('M-5 64H5V76H-5Z', '#FFFFFF');

/**
 * The ears reach down to about y = -40 while the face begins at -50, so their roots are hidden.
 * The eyes get a colour of their own here, as with the snake, goat and rooster; the other painters
 * in this file pass none.
 */
const rabbit: Painter = (look, washes, coat) =>
  mirrored(
    fill('M-6 -40C-24 -60 -38 -104 -24 -116C-6 -114 2 -76 0 -42Z', washes.down(coat, darker(coat, 0.12))) +
      fill('M-12 -50C-22 -68 -28 -98 -21 -106C-12 -102 -6 -74 -7 -52Z', '#F0A8A8'),
  ) +
  fill(
    'M0 -50C30 -50 48 -28 48 0C48 34 28 58 0 58C-28 58 -48 34 -48 0C-48 -28 -30 -50 0 -50Z',
    washes.down('#FFFFFF', coat),
  ) +
  eyes(look, [4, 22, 1.05], '#CF4343') +
  mirrored(oval(-30, 28, 9, 6, '#F6B8B0', 0.8)) +
  fill('M-7 26C-3 23 3 23 7 26C5 32 2 34 0 34C-2 34 -5 32 -7 26Z', '#E08A8A') +
  line('M0 34V40M-10 42C-5 46 0 44 0 40C0 44 5 46 10 42', soot, 1.8) +
  fill('M-5 44H5V53H-5Z', '#FFFFFF');

/**
 * The first shape is the broad hood, darker than the head laid on it. The zigzag ends on the
 * middle line at 0 -22, so it meets its reflection and runs across the brow unbroken.
 */
const snake: Painter = (look, washes, coat) =>
  fill(
    'M0 -52C40 -56 66 -30 62 4C58 40 40 66 34 100H-34C-40 66 -58 40 -62 4C-66 -30 -40 -56 0 -52Z',
    washes.down(darker(coat, 0.15), darker(coat, 0.45)),
  ) +
  fill(
    'M0 -42C24 -42 42 -26 42 -6C42 16 26 28 20 44C14 58 -14 58 -20 44C-26 28 -42 16 -42 -6C-42 -26 -24 -42 0 -42Z',
    washes.down(lighter(coat, 0.2), coat),
  ) +
  mirrored(line('M-54 -8C-54 12 -46 30 -38 46M-8 -32L-16 -22L-8 -12L0 -22', gold, 2.6, 0.8)) +
  eyes(look, [2, 22, 0.95], '#FFD16D') +
  nostrils(7, 36) +
  line('M0 54V72L-8 84M0 72L8 84', '#E0484A', 4);

/**
 * The forelock is painted last to fall over the brow. It is lopsided on purpose of shape, so it
 * stays outside mirrored, and its browns do not follow the coat.
 */
const horse: Painter = (look, washes, coat) =>
  mirrored(fill('M-10 -52C-16 -66 -24 -84 -34 -92C-40 -72 -36 -54 -28 -40Z', washes.down(coat, darker(coat, 0.2)))) +
  fill(
    'M0 -60C22 -60 36 -44 35 -18C34 6 24 20 27 42C28 60 14 70 0 70C-14 70 -28 60 -27 42C-24 20 -34 6 -35 -18C-36 -44 -22 -60 0 -60Z',
    washes.down(coat, lighter(coat, 0.15)),
  ) +
  fill('M0 -30C8 -18 8 10 5 32H-5C-8 10 -8 -18 0 -30Z', '#FFF6E8') +
  fill('M-22 40C-12 32 12 32 22 40C26 58 14 68 0 68C-14 68 -26 58 -22 40Z', lighter(coat, 0.45)) +
  eyes(look, [-2, 23, 0.9]) +
  nostrils(10, 48) +
  line('M-12 60C-4 64 4 64 12 60', soot, 1.8) +
  fill(
    'M-8 -84C14 -86 30 -66 26 -40C18 -48 14 -50 10 -38C6 -48 2 -46 -4 -30C-8 -46 -14 -44 -22 -36C-26 -60 -20 -76 -8 -84Z',
    washes.down('#3A2626', '#6B3A2A'),
  );

/**
 * Each horn is one curve stroked twice, 17 wide in dark and 11 wide in light, which leaves a dark
 * rim of 3 on both sides; the two paths must stay identical. The beard goes under the face, whose
 * chin at 62 hides its top at 52.
 */
const goat: Painter = (look, washes, coat) =>
  mirrored(
    line('M-14 -46C-22 -84 -62 -84 -66 -52C-68 -34 -52 -26 -46 -38', '#6B4A2E', 17) +
      line('M-14 -46C-22 -84 -62 -84 -66 -52C-68 -34 -52 -26 -46 -38', '#E0C088', 11) +
      fill('M-30 -20C-48 -26 -64 -18 -74 -4C-60 4 -44 2 -32 -4Z', darker(coat, 0.15)),
  ) +
  fill('M-14 52C-12 74 -4 86 0 98C4 86 12 74 14 52Z', washes.down('#FFFFFF', darker(coat, 0.15))) +
  fill(
    'M0 -54C24 -54 38 -40 37 -16C36 6 26 20 22 40C18 56 10 62 0 62C-10 62 -18 56 -22 40C-26 20 -36 6 -37 -16C-38 -40 -24 -54 0 -54Z',
    washes.down('#FFFFFF', coat),
  ) +
  eyes(look, [0, 21, 0.95], '#D98A2E') +
  fill('M-9 38C-4 35 4 35 9 38C7 46 3 48 0 48C-3 48 -7 46 -9 38Z', '#8E5A50') +
  line('M0 48V53M-9 55C-4 58 4 58 9 55', soot, 1.8);

/**
 * The comb goes under the head, which hides its straight lower edge. The beak follows the wattles
 * and covers the place where they meet.
 */
const rooster: Painter = (look, washes, coat) =>
  fill(
    'M-30 -34C-42 -56 -34 -74 -22 -76C-20 -92 -4 -98 4 -86C14 -98 30 -90 28 -74C42 -70 42 -50 30 -34Z',
    washes.down('#F0584A', '#B02A2E'),
  ) +
  fill(
    'M0 -50C28 -50 44 -30 44 -4C44 24 34 46 26 66H-26C-34 46 -44 24 -44 -4C-44 -30 -28 -50 0 -50Z',
    washes.down(lighter(coat, 0.3), coat),
  ) +
  eyes(look, [-4, 24, 0.85], '#FFD16D') +
  mirrored(fill('M-2 34C-16 34 -22 52 -16 66C-10 74 0 68 0 54Z', washes.down('#F0584A', '#B02A2E'))) +
  fill('M0 0C14 6 20 18 16 26C10 36 4 42 0 50C-4 42 -10 36 -16 26C-20 18 -14 6 0 0Z', washes.down(gold, oldGold)) +
  line('M-15 24C-6 28 6 28 15 24', '#7A4B1E', 1.8);

/**
 * The ears follow the face because they hang down over it. The tongue comes before the mouth line,
 * so the line is drawn across its upper edge.
 */
const dog: Painter = (look, washes, coat) =>
  fill(
    'M0 -52C28 -52 46 -32 46 -4C46 34 26 62 0 62C-26 62 -46 34 -46 -4C-46 -32 -28 -52 0 -52Z',
    washes.down(coat, lighter(coat, 0.2)),
  ) +
  mirrored(
    fill('M-20 -50C-46 -58 -64 -36 -62 2C-60 22 -48 26 -42 12C-38 -6 -32 -22 -18 -32Z', darker(coat, 0.45)) +
      fill('M0 12C-14 8 -28 20 -26 38C-22 54 -10 62 0 62Z', '#FFF9EE'),
  ) +
  eyes(look, [0, 20, 1]) +
  fill('M-10 22C-5 17 5 17 10 22C9 31 4 34 0 34C-4 34 -9 31 -10 22Z', soot) +
  fill('M-7 46H7V56C7 66 -7 66 -7 56Z', '#F07A80') +
  line('M0 34V42M-16 42C-10 50 -2 48 0 42C2 48 10 50 16 42', soot, 2);

/**
 * The snout is two ovals, the lighter one smaller and 1 higher. The darker one therefore shows as
 * a rim of 1 at the top, 2 at the sides and 3 at the bottom, like a shadow.
 */
const pig: Painter = (look, washes, coat) =>
  fill(
    'M0 -50C32 -50 52 -30 52 2C52 36 30 60 0 60C-30 60 -52 36 -52 2C-52 -30 -32 -50 0 -50Z',
    washes.down(lighter(coat, 0.2), coat),
  ) +
  mirrored(
    fill('M-14 -46C-30 -66 -50 -70 -62 -60C-62 -40 -52 -22 -40 -14C-38 -28 -28 -40 -14 -46Z', darker(coat, 0.25)),
  ) +
  eyes(look, [-2, 24, 0.9]) +
  oval(0, 26, 22, 16, darker(coat, 0.2)) +
  oval(0, 25, 20, 14, lighter(coat, 0.15)) +
  mirrored(oval(-8, 25, 4, 6.5, '#8E3A4A')) +
  line('M-14 47C-6 53 6 53 14 47', soot, 2);

/** The animals of the twelve years, with their coats. */
const animals: Readonly<Record<string, readonly [Painter, string]>> = {
  rat: [rat, '#8A90A6'],
  ox: [ox, '#5A3B36'],
  tiger: [tiger, '#E0903A'],
  rabbit: [rabbit, '#E4E2EA'],
  dragon: [dragon, '#2A8A75'],
  snake: [snake, '#5E9A4E'],
  horse: [horse, '#A85A38'],
  goat: [goat, '#D9D2C4'],
  monkey: [ape, '#C98A3A'],
  rooster: [rooster, '#E8B04A'],
  dog: [dog, '#D9A060'],
  pig: [pig, '#F0A8A8'],
};

/** The head of such an animal, if it is one. */
export function yearHead(name: string, look: Look, washes: Washes): string | undefined {
  // An unknown name falls back to an empty list, which leaves both values undefined.
  const [paint, coat] = animals[name] ?? [];
  // Painter and coat come from the same pair, so checking the painter is enough to vouch for the
  // coat. For example, monkey gives the ruff in its coat colour, then the head drawn by ape.
  return paint && ruff(coat!, washes) + paint(look, washes, coat!);
}
