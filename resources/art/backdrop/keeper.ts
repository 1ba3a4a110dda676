/*
 * Paints a night terrace before a huge moon, with pieces of a bell floating around it. The stars,
 * ripples and dial marks are built as lists of markup first and then joined at their place in the
 * stack, where order decides what covers what. Moon, rings and marks share the centre (375, 470),
 * and the light on the floor shares (375, 905) with the ripples, so each group has to be moved as
 * a whole.
 */
import { cream, gold, oldGold, paleGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { shard } from './shards';

/** Pieces of the bell that circle their keeper. */
const pieces = [
  ...([
    [150, 330, 1.7, -24, 0],
    [606, 286, 1.3, 32, 1],
    [640, 520, 1.9, 12, 2],
    [108, 560, 1.2, -60, 3],
  ] as const),
  ...([
    [250, 190, 0.8, 70, 2],
    [500, 176, 0.7, -20, 3],
    [700, 400, 0.6, 80, 0],
    [48, 430, 0.6, 20, 1],
  ] as const),
] as const;

/** A post of the railing, with its lamp. */
const post = (w: Washes, x: number, y: number, size: number): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    dot(0, -96, 62, w.glow('#FFD08A', 0.8)),
    fill('M-13 0H13L10 -66H-10Z', w.across('#0B2429', '#2A655D', '#0B2429')),
    fill('M-17 -66H17L13 -74H-13Z', oldGold),
    fill('M-14 -76C-20 -92 -18 -110 -12 -118H12C18 -110 20 -92 14 -76Z', w.down('#FFFBEA', '#FFC878', '#F08A5A')),
    line('M-14 -76H14M-12 -118H12M0 -118V-76', oldGold, 2.4),
    fill('M-22 -118Q0 -142 22 -118Z', '#14423C'),
  );

const terrace: Painter = (w) => {
  // Fixed values, so that the stars do not depend on anything outside this painter.
  const seed = new Seed('keeper', 5);
  // A star takes four values in turn: x, y, radius and opacity. They keep to the upper part of the
  // picture, and the moon, painted later, covers those behind it.
  const stars = Array.from({ length: 60 }, () =>
    dot(seed.between(0, 750), seed.between(20, 520), seed.between(0.8, 2.4), cream, seed.between(0.25, 0.85)),
  );
  // Flattened to 16% of their width to lie on the floor, and thinner and fainter outwards: the
  // line goes from 2.8 to 1.6, the opacity from 0.85 to 0.37.
  const ripples = [150, 235, 330, 440].map((r, i) =>
    ellipse(375, 905, r, r * 0.16, i % 2 ? cream : gold, 2.8 - i * 0.4, 0.85 - i * 0.16),
  );
  // One mark every 15 degrees, lying between the rings of radius 280 and 322. Every sixth one, at
  // 0, 90, 180 and 270 degrees, is 30 long instead of 10 and drawn thicker.
  const marks = Array.from({ length: 24 }, (_, i) =>
    place(at`translate(375 470) rotate(${i * 15})`, line(i % 6 ? 'M0 -306V-296' : 'M0 -318V-288', gold, i % 6 ? 2 : 4)),
  );
  // The floor comes after the peaks, mist and pieces, so it cuts off their lower ends. The posts
  // come last; the pair at the sides is larger than the inner pair, which makes the inner one seem
  // farther away.
  return (
    fill('M0 0H750V1500H0Z', w.down('#0B1526', '#14353F', '#2D6A69', '#8FB9A0', '#2D5F62', '#0F2530')) +
    stars.join('') +
    dot(375, 470, 500, w.glow('#FFE0A0', 0.7)) +
    peak(w, 90, 860, 320, 470, '#27605F', '#B4D4BC', 4) +
    peak(w, 668, 860, 340, 540, '#215455', '#B4D4BC', 7) +
    dot(375, 470, 262, w.down('#FFFBE6', '#FBE3A4', '#F2C48A')) +
    ring(375, 470, 280, gold, 3) +
    ring(375, 470, 322, paleGold, 1.8, 0.7) +
    marks.join('') +
    peak(w, -20, 870, 230, 330, '#17474B', '#9CC4B0', 2) +
    peak(w, 776, 870, 220, 300, '#17474B', '#9CC4B0', 9) +
    mistBand(w, 110, 800, 620, 170, '#F3F4DC', 0.9) +
    mistBand(w, 650, 800, 620, 170, '#F3F4DC', 0.9) +
    pieces
      .map(
        ([x, y, size, turn, kind]) => dot(x, y, 56 * size, w.glow('#FFE9A8', 0.7)) + shard(w, x, y, size, turn, kind),
      )
      .join('') +
    fill('M0 838Q375 800 750 838V1500H0Z', w.down('#6FA596', '#2F6A68', '#153B42', '#0D2029', '#0D2029')) +
    line('M0 838Q375 800 750 838', gold, 3) +
    line('M0 850Q375 812 750 850', oldGold, 1.6, 0.8) +
    oval(375, 905, 320, 70, w.glow('#FFF5C2', 0.9)) +
    ripples.join('') +
    post(w, 46, 852, 1.1) +
    post(w, 704, 852, 1.1) +
    post(w, 160, 834, 0.7) +
    post(w, 590, 834, 0.7)
  );
};

/** Where the keeper of the bell stands. */
export const keeperPictures = {
  keeperTerrace: [[750, 1500], terrace],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
