/*
 * Makes strings of small lights and a flame for other pictures to place. Stars and sparks both go
 * through scatter, which hands one seed to a callback for each light.
 */
import { Seed } from '../seed';
import { at, dot, fill, place } from '../svg';
import type { Washes } from '../wash';

/** Many of a kind: each name has a throw of its own. */
export const scatter = (kind: string, count: number, one: (seed: Seed, i: number) => string) => {
  // The kind picks the throw: two calls with the same kind, count and ranges put their lights on
  // the same spots.
  const seed = new Seed('boons', kind);
  return Array.from({ length: count }, (_, i) => one(seed, i)).join('');
};

export const stars = (kind: string, count: number, foot: number, wide = 750) =>
  scatter(kind, count, (s) =>
    dot(
      s.between(8, wide - 8),
      s.between(10, foot),
      s.between(0.8, 2.4),
      '#FFFFFF',
      Number(s.between(0.35, 0.95).toFixed(2)),
    ),
  );

export const sparks = (
  kind: string,
  count: number,
  [l, t, r, b]: readonly number[],
  tones: readonly string[],
  size = 3.4,
) =>
  scatter(kind, count, (s) =>
    dot(s.between(l!, r!), s.between(t!, b!), s.between(1, size), s.pick(tones), Number(s.between(0.45, 1).toFixed(1))),
  );

/**
 * The foot stays at x, y and the tip rises 84 times the size above it.
 */
export const flame = (
  w: Washes,
  x: number,
  y: number,
  size: number,
  tones = ['#FFD16D', '#FF7A3A', '#CF4343'],
  heart = '#FFF5C2',
) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    fill(
      'M0 0C-26 -4 -30 -30 -16 -48C-14 -36 -6 -34 -4 -44C-6 -62 4 -74 12 -84C10 -64 26 -54 26 -30C26 -10 14 -2 0 0Z',
      w.down(...tones),
    ),
    fill('M2 0C-12 -4 -14 -18 -4 -30C0 -20 6 -28 8 -38C18 -24 18 -4 2 0Z', heart),
  );
