// Feet stand between y = 537 and 1000; a skill's name lies on 300 to 376, the line-up begins at 1166.
import { drawBuilding } from '../../building';
import { Seed } from '../../seed';
import { at, fill, line, place, ring } from '../../svg';
import type { Washes } from '../../wash';

export const landmark = (w: Washes, name: string, x: number, y: number, size: number) =>
  place(at`translate(${x - 140 * size} ${y - 252 * size}) scale(${size})`, drawBuilding(name, w));

export const sky = (w: Washes, foot: number, ...colours: string[]) =>
  fill(`M0 -146H750V${foot}H0Z`, w.down(...colours));

/** The ring in which every fight is held, laid in the ground's own material. */
export const duelRing = (outer: string, inner: string, strength = 0.4) =>
  place(
    'translate(375 790) scale(1 .56)',
    ring(0, 0, 336, outer, 6, strength),
    ring(0, 0, 318, inner, 2, strength),
    ring(0, 0, 150, inner, 2.4, strength * 0.8),
    line('M-318 0H-150M150 0H318', inner, 2, strength * 0.7),
    fill('M0 -150A150 150 0 0 1 0 150A75 75 0 0 1 0 0A75 75 0 0 0 0 -150Z', outer, strength * 0.3),
  );

export const many = (kind: string, count: number, one: (seed: Seed, i: number) => string) => {
  const seed = new Seed('ground', kind);
  return Array.from({ length: count }, (_, i) => one(seed, i)).join('');
};
