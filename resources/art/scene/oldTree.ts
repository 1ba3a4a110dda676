/*
 * Builds an old tree as one SVG string, from back to front: far billows, boughs, trunk with roots,
 * near billows, then scattered flowers and leaves. The trunk covers the starts of the boughs, and
 * the near crown covers their tips and the top of the trunk. The seed is read in the same order,
 * 11 numbers for each billow, so adding a spot or moving a layer can change everything scattered
 * after it.
 */
import { tube } from '../brush';
import { darker, gold, lighter, mix } from '../palette';
import type { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';

/** What an old tree wears: its blossom in the light, and what lies behind. */
export interface Blossom {
  /**
   * Base tone of the billows painted over the wood; billow darkens it for shadows and lightens it
   * for the tops.
   */
  readonly near: string;
  /**
   * The same for the billows painted first, which boughs and trunk then cover.
   */
  readonly far: string;
  /** Of the single flowers. */
  readonly petal: string;
}

const peachBlossom: Blossom = { near: '#F2A3A0', far: '#C9737F', petal: '#FFF1EC' };
const bark = '#9A6A4E';
/**
 * Reaches the boughs only: the trunk spells out its own five tones, this one among them.
 */
const wood = '#43262A';

/** A leaf from (0, 0) to its right. */
export const leaf = (w: Washes, turn: number, size: number): string =>
  place(
    at`rotate(${turn}) scale(${size})`,
    fill('M0 0C10 -22 42 -30 66 -14C48 6 20 12 0 0Z', w.across('#2F8A5A', '#8FDB9A')),
    line('M4 -2C22 -12 40 -14 58 -13', '#D6F2B8', 1.6, 0.8),
  );

/**
 * The size is a radius in billow, but the thickness handed to tube for boughs and trunk.
 */
type Spot = readonly [x: number, y: number, size: number];

const bough = (w: Washes, ...spots: readonly Spot[]): string =>
  fill(tube([...spots]), w.across(bark, mix(bark, wood, 0.5), wood)) + line(tube([...spots]), gold, 1.6, 0.35);

/** Blossom: small heads around a broad one. */
function billow(w: Washes, seed: Seed, [x, y, r]: Spot, tone: string): string {
  // Eleven steps of 0.571 make 6.281, almost exactly one full turn, so the heads close the ring; a
  // different count needs a different step.
  const rim = Array.from({ length: 11 }, (_, i) => {
    // Adding x starts each ring at another angle, so that neighbouring billows do not look alike.
    const angle = i * 0.571 + x;
    // The ring is flatter than it is wide: for r 90 its centres reach 68.4 sideways and 59.4 up or
    // down, with heads of radius 25.2 to 37.8.
    return [x + Math.cos(angle) * r * 0.76, y + Math.sin(angle) * r * 0.66, r * seed.between(0.28, 0.42)] as const;
  });
  // All shadows, 4 lower, are laid before any lit head. Drawn in pairs instead, one head's shadow
  // would fall across its lit neighbour.
  const shade = darker(tone, 0.16);
  return (
    rim.map(([cx, cy, cr]) => dot(cx, cy + 4, cr, shade)).join('') +
    dot(x, y + 4, r * 0.86, shade) +
    rim
      .map(([cx, cy, cr]) => dot(cx - 1, cy - 2, cr * 0.92, w.down(lighter(tone, cy < y ? 0.5 : 0.2), tone)))
      .join('') +
    dot(x, y - 3, r * 0.8, w.down(lighter(tone, 0.5), lighter(tone, 0.16), tone))
  );
}

/**
 * Petals reach from 0.4 to 15.6 above the middle before they are turned, so they meet there and
 * the dot hides the join.
 */
const flower = (x: number, y: number, size: number, turn: number, petal: string): string =>
  place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    [0, 72, 144, 216, 288]
      .map((a) => `<ellipse transform="rotate(${a})" cy="-8" rx="5.6" ry="7.6" fill="${petal}"/>`)
      .join(''),
    dot(0, 0, 4, '#E0566A'),
  );

const farCrown: readonly Spot[] = [
  ...([
    [60, 300, 90],
    [180, 214, 100],
    [330, 180, 110],
    [490, 200, 104],
    [630, 264, 96],
  ] as const),
  ...([
    [724, 350, 70],
    [16, 410, 70],
    [250, 330, 90],
    [440, 320, 100],
    [600, 380, 70],
  ] as const),
];
/**
 * Later spots cover earlier ones; the small last one sits over the bough that rises through the
 * middle.
 */
const nearCrown: readonly Spot[] = [
  ...([
    [40, 450, 58],
    [100, 392, 64],
    [196, 318, 74],
    [306, 276, 70],
    [424, 300, 74],
    [262, 404, 54],
  ] as const),
  ...([
    [540, 336, 72],
    [650, 380, 62],
    [720, 440, 50],
    [140, 470, 40],
    [470, 410, 50],
    [586, 436, 42],
  ] as const),
  [366, 380, 44],
];
const trunk: readonly Spot[] = [
  ...([
    [190, 380, 14],
    [230, 460, 34],
    [290, 540, 52],
    [316, 620, 70],
  ] as const),
  ...([
    [300, 690, 80],
    [246, 770, 88],
    [222, 850, 96],
    [226, 920, 104],
  ] as const),
];
/**
 * Appended to the trunk's path and filled with it. It must begin with an absolute M to start a
 * shape of its own.
 */
const roots =
  'M184 830C186 930 150 976 76 1000C122 1004 156 1000 184 988C184 1004 190 1016 198 1024C206 1008 218 998 236 998C250 1010 268 1020 292 1022C286 1008 290 996 300 990C332 1000 376 1004 430 996C350 976 276 940 258 830Z';
const furrows =
  'M190 986C214 950 200 880 206 810 250 740C286 690 300 650 296 600M244 994C250 950 236 880 236 830 272 770C300 730 318 690 320 650M300 986C268 940 262 850 290 800';

/** An old tree whose crown fills the upper third of a place; its roots lie around (236, 1000). */
export const oldTree = (w: Washes, seed: Seed, { far, near, petal }: Blossom = peachBlossom): string =>
  farCrown.map((spot) => billow(w, seed, spot, far)).join('') +
  bough(w, [300, 620, 46], [210, 560, 34], [120, 500, 24], [50, 440, 12]) +
  bough(w, [310, 620, 50], [420, 560, 40], [540, 500, 30], [650, 430, 18], [720, 390, 8]) +
  bough(w, [300, 560, 40], [360, 450, 30], [380, 340, 16], [400, 250, 6]) +
  fill(tube([...trunk]) + roots, w.across('#A5745A', '#7A4F3E', '#5A3632', '#43262A', '#38202A')) +
  line(furrows, '#2E1A20', 3, 0.45) +
  line('M196 930C184 860 196 800 236 740', '#E9B98E', 4, 0.5) +
  oval(250, 1022, 240, 22, w.glow('#7FBF90', 1)) +
  nearCrown.map((spot) => billow(w, seed, spot, near)).join('') +
  Array.from({ length: 46 }, (_, i) => {
    const x = seed.between(10, 740);
    // Bends the band down at both sides like the crown: y runs from 210 to 410 at x 350, but from
    // 300 to 500 at x 725.
    const y = 210 + ((x - 350) / 375) ** 2 * 90 + seed.between(0, 200);
    // Two of three are flowers, 30 in all; the 16 others are leaf pairs. Turns up to 72 are
    // enough, as five petals repeat after that.
    if (i % 3) return flower(x, y, seed.between(0.7, 1.3), seed.between(0, 72), petal);
    return place(at`translate(${x} ${y})`, leaf(w, seed.between(0, 360), 0.42), leaf(w, seed.between(0, 360), 0.36));
  }).join('');
