/*
 * Draws a walled garden under a flowering tree as one SVG string, handed out in a BannerPlace.
 * Small helpers draw one petal or flower around its own origin, and scatter calls them with seeded
 * positions. The layers go from sky, wall and gate to the tree, then the hero, then the loose
 * petals, which fall in front of the figure.
 */
import { ridge } from '../mountain';
import { gold } from '../palette';
import { sun } from '../scene/landscape';
import { crown } from '../scene/plants';
import type { Seed } from '../seed';
import { at, dot, evenTurns, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { BannerPlace } from './BannerPlace';
import { scatter, sky, spin } from './BannerPlace';

/**
 * Callers take x, y and size from the seed before this runs; the turn and then the tint follow, so
 * that order belongs to the picture.
 */
const petal = (seed: Seed, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) rotate(${spin(seed)}) scale(${size})`,
    fill('M0 -7C7 -5 7 5 0 8C-6 4 -6 -4 0 -7Z', seed.pick(['#FFFFFF', '#FFD9E2', '#F59AB4'])),
  );
/**
 * Five petals stand 72 degrees apart, and the added 36 sets the gold dots halfway between them.
 */
const bloom = (w: Washes, x: number, y: number, size: number, turn: number) =>
  place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    ...evenTurns(5).map((t) =>
      place(`rotate(${t})`, fill('M0 0C-9 -5 -9 -16 -3 -18L0 -15L3 -18C9 -16 9 -5 0 0Z', w.down('#FFF4F4', '#F9A9BE'))),
    ),
    dot(0, 0, 3, '#C93A5E'),
    ...evenTurns(5).map((t) => place(`rotate(${t + 36})`, dot(0, -7, 1.2, gold))),
  );

export const blossoms: BannerPlace = {
  shade: '#571F3D',
  host: ['4003-10', 4, 'woman'],
  // Loose petals are centred outside x 506 to 594, because the hero stands at 548: of 48, the 32
  // with i not divisible by 3 fall on the left and 16 on the right. Blooms 26 to 29 hang 24 lower,
  // at the right end of the row.
  draw: (w, hero) =>
    sky(w, '#F3A9BC', '#FAD2D0', '#FFF0E0') +
    sun(w, 420, 60, 30, '#FFF8EA') +
    fill(ridge(-60, 60, 800, 110, 27, 9), w.fadeDown('#D97A9A', 0.6, 0.15)) +
    // A white garden wall with a moon gate.
    fill('M0 120H678V178H0Z', w.down('#FFFBF4', '#EBD0CC')) +
    fill('M0 113H678V125H0Z', w.down('#5A4A62', '#3A3048')) +
    line('M0 125H678', '#8A7A92', 2) +
    dot(396, 162, 36, w.down('#BFE3C0', '#8FCBA8')) +
    fill(ridge(363, 142, 66, 38, 3, 2), '#6FB598', 0.8) +
    ring(396, 162, 36, '#8A6A78', 5) +
    fill('M340 178H460V208H340Z', '#EBD0CC') +
    fill('M0 176H678V208H0Z', w.down('#F6C4C8', '#D98AA4')) +
    dot(548, 96, 116, w.glow('#FFFFFF', 0.8)) +
    // An old tree leans over her.
    fill(
      'M678 208V60C660 66 640 58 622 40C600 24 560 26 520 16C556 16 600 10 632 26C646 34 660 34 678 24Z',
      w.down('#7A4A4A', '#4A2A34'),
    ) +
    line('M622 40C600 50 590 60 586 74M560 22C540 34 500 32 470 24', '#5A343C', 4) +
    crown(
      w,
      [
        [662, 24, 30],
        [620, 10, 28],
        [576, 4, 26],
        [528, 0, 24],
        [484, 6, 18],
        [446, 2, 15],
      ],
      '#F08AA8',
    ) +
    scatter('blooms', 30, (s, i) =>
      bloom(w, 420 + i * 8.6 + s.between(-5, 5), s.between(0, 24) + (i > 25 ? 24 : 0), s.between(0.5, 0.85), spin(s)),
    ) +
    [
      [470, 30],
      [448, 24],
      [590, 76],
      [584, 62],
      [496, 34],
    ]
      .map(([x, y], i) => bloom(w, x!, y!, 0.66, i * 40))
      .join('') +
    hero(548, 96, 0.66) +
    scatter('petals', 48, (s, i) =>
      petal(s, i % 3 ? s.between(270, 506) : s.between(594, 672), s.between(34, 204), s.between(0.5, 1)),
    ) +
    scatter('fallen', 26, (s) => petal(s, s.between(330, 672), s.between(186, 206), s.between(0.7, 1.1))),
};
