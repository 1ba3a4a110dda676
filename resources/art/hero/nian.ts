/*
 * Draws the head of a horned, maned beast around the origin, as markup without a surrounding
 * picture. The parts are joined from back to front: two rings of mane, ears, face, horn, eyes,
 * brows, muzzle, nose and mouth. Paired features are given for the left side and passed through
 * mirrored. The caller supplies the coat colour, from which the ears, face and muzzle are shaded.
 */
import { cream, darker, gold, lighter, oldGold } from '../palette';
import { dot, fill, line, mirrored, oval, place } from '../svg';
import type { Washes } from '../wash';
import { eyes, gazes } from './animal';
import type { Look } from './look';

const soot = '#1D1620';

/** A lock of the mane, from the middle of the head outwards. */
const lock = (turn: number, long: number, colour: string): string =>
  place(
    `rotate(${turn})`,
    fill(`M-17 -44C-22 -66 -16 ${-long + 20} 4 ${-long}C0 ${-long + 16} 18 -74 17 -44Z`, colour),
    line(`M-4 -50C-7 -68 -4 ${-long + 26} 3 ${-long + 10}`, darker(colour, 0.25), 1.6, 0.6),
  );

/**
 * Spreads the locks evenly from the angle given; odd ones are 10 longer and the colours take
 * turns. With 14 locks and two colours, the accent ones are 122 long and the gold ones 132. An odd
 * count such as 13 puts two short locks of the same colour side by side where the circle closes.
 * The list of colours must not be empty.
 */
const ring = (count: number, long: number, from: number, colours: readonly string[]): string =>
  Array.from({ length: count }, (_, i) =>
    lock(from + (i * 360) / count, long + (i % 2) * 10, colours[i % colours.length]!),
  ).join('');

/** The beast that comes on the last night of the year: one horn, a mane like a bonfire, and all its teeth. */
export function nian(look: Look, washes: Washes, coat: string): string {
  const muzzle = lighter(coat, 0.72);
  // The long ring goes first so that the shorter one covers its roots, and the face then covers
  // the roots of both. Halves that touch x = 0, such as the muzzle and the innermost teeth, join
  // with their reflections there; moving those points would open a gap or an overlap.
  return (
    ring(14, 122, 6, [look.accent, gold]) +
    ring(13, 98, 0, [cream, lighter(gold, 0.4)]) +
    mirrored(
      fill('M-30 -38C-50 -54 -66 -50 -74 -38C-66 -22 -52 -14 -40 -14Z', darker(coat, 0.2)) +
        fill('M-38 -34C-50 -44 -60 -42 -65 -36C-58 -26 -50 -22 -42 -20Z', '#F7C9B6'),
    ) +
    fill(
      'M0 -52C32 -52 54 -32 56 -4C64 12 60 34 46 46C32 62 14 68 0 68C-14 68 -32 62 -46 46C-60 34 -64 12 -56 -4C-54 -32 -32 -52 0 -52Z',
      washes.down(lighter(coat, 0.18), coat, darker(coat, 0.18)),
    ) +
    // The horn, with its rings.
    fill('M-13 -42C-12 -70 -4 -92 12 -108C10 -86 14 -62 13 -42Z', washes.down('#FFF6D8', gold, oldGold)) +
    line('M-11 -56C-4 -52 6 -52 13 -56M-8 -70C-2 -67 6 -67 12 -70M-3 -84C2 -82 7 -82 11 -84', oldGold, 2) +
    eyes(look, gazes.nian) +
    mirrored(
      fill('M-6 -16C-14 -34 -38 -38 -56 -24C-48 -26 -44 -22 -42 -18C-32 -24 -18 -20 -8 -8Z', cream) +
        line('M-14 -20C-24 -28 -36 -28 -46 -24', oldGold, 1.4, 0.7),
    ) +
    mirrored(fill('M0 24C-12 14 -36 18 -42 34C-44 48 -24 58 0 56Z', muzzle) + dot(-26, 34, 1.8, soot)) +
    fill('M-15 20C-8 14 8 14 15 20C15 30 8 34 0 34C-8 34 -15 30 -15 20Z', washes.down(gold, '#C4702E')) +
    mirrored(oval(-6, 26, 3, 2.2, soot)) +
    // It grins.
    fill('M-36 42C-20 50 20 50 36 42C32 62 16 72 0 72C-16 72 -32 62 -36 42Z', '#4A1420') +
    fill('M-14 62C-8 56 8 56 14 62C10 69 5 71 0 71C-5 71 -10 69 -14 62Z', '#E4686A') +
    mirrored(
      fill('M-30 45L-19 48L-25 60Z', '#FFFFFF') +
        fill('M-16 48.5L-8 49.5L-12 56Z', '#FFFFFF') +
        fill('M-6 49.5L0 50V54L-3 55Z', '#FFFFFF'),
    )
  );
}
