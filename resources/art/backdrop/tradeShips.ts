/*
 * Paints a calm sea, junks loaded with jade, a paper boat with one stone and a small lamp. A ship
 * is drawn around its own waterline and then set into a picture of fixed size, while the sea is
 * made by a function of its colours, so that one composition can show different hours. Cargo is a
 * list of numbers that heap arranges and jades draws. Terms are joined in paint order: sail, crew,
 * cargo, hull, and foam over the hull's foot.
 */
import { person } from '../figure';
import { lookOf } from '../hero/look';
import { heap, jades } from '../jades';
import { cinnabar, cream, gold, ink } from '../palette';
import { lantern } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { resting } from '../skeleton/pose';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { scatter } from './lights';
import type { Painter } from './parts';
import { cloud } from './parts';

const WIDE = 750;
const HIGH = 1334;
/**
 * The horizon: sky ends and water begins here, the peaks stand on it, and the glints and waves are
 * measured from it.
 */
const SHORE = 486;

/**
 * Filled and stroked from one outline. The shaded strip in ship repeats its right edge by hand, so
 * the two must be changed together.
 */
const sail =
  'M-122 -72C-128 -150 -122 -226 -104 -286C-40 -318 40 -336 104 -340C132 -250 140 -160 132 -72C50 -64 -40 -64 -122 -72Z';
/**
 * Reaches up to about y = 6 while the hull goes down to 20, so painted after the hull it makes the
 * ship sit in the water.
 */
const foam =
  'M-178 18C-160 6 -142 18 -122 14C-96 6 -84 22 -58 16C-30 8 -14 22 14 16C40 8 56 22 82 14C104 6 120 20 144 12C162 4 176 16 194 8C188 26 150 30 96 28C40 34 -60 34 -104 28C-140 32 -168 28 -178 18Z';

/** Its cargo is set in a thin green line. */
const setIn = (...shapes: string[]) => `<g stroke="#0F4A40" stroke-width="2">${shapes.join('')}</g>`;

/** A junk that sails to the right; it floats on y = 0. The sail's wide panel is free for a number. */
export const ship = (w: Washes, cargo: readonly number[], crew = '') =>
  oval(0, 22, 190, 16, '#08303A', 0.35) +
  line('M6 -30V-352', '#4A2C26', 8) +
  fill('M6 -356C30 -368 44 -350 66 -360C58 -346 42 -336 6 -344Z', cinnabar) +
  fill(sail, w.across('#FFF8DC', '#FFF3C6', '#F6DDA0')) +
  fill('M60 -334L104 -340C132 -250 140 -160 132 -72L78 -68C92 -160 86 -250 60 -334Z', '#C98F4A', 0.16) +
  line(
    'M-120 -260C-40 -288 50 -304 122 -308M-133 -116C-40 -110 50 -110 143 -116M-132 -94C-40 -88 50 -88 141 -94',
    '#A86F35',
    3.4,
    0.8,
  ) +
  line(sail, '#7A4B2E', 3.6) +
  line('M-122 -72L-60 -34M132 -72L92 -34', '#5A3A2C', 2, 0.8) +
  crew +
  dot(4, -60, 120, w.glow('#CFFFE8', 0.6)) +
  place('translate(-86 -98)', jades(w, heap(150, 70, cargo, 0.86), setIn)) +
  fill(
    'M160 -70C146 -24 122 12 90 20H-98C-132 14 -150 -20 -156 -84L-128 -78C-118 -44 -104 -34 -84 -34H98C124 -36 144 -50 160 -70Z',
    w.down('#C0764A', '#8A4A36', '#4E2830'),
  ) +
  line(
    'M-150 -38C-132 -14 -100 -8 -84 -8H104C122 -12 138 -26 148 -42M-138 -8C-122 8 -104 8 -90 8H98',
    '#3A1E26',
    2,
    0.45,
  ) +
  line('M150 -50C134 -32 118 -22 98 -22H-88C-108 -22 -124 -34 -134 -60', cinnabar, 7) +
  line('M150 -50C134 -32 118 -22 98 -22H-88C-108 -22 -124 -34 -134 -60', gold, 1.6, 0.8) +
  line('M160 -70C144 -50 124 -36 98 -34H-84C-104 -34 -118 -44 -128 -78L-156 -84', gold, 4.4) +
  dot(122, -8, 9, cream) +
  dot(124, -8, 4.4, ink) +
  ring(122, -8, 9, gold, 2) +
  line('M148 -52C152 -86 142 -112 152 -126', '#5A3A2C', 3) +
  lantern(w, 153, -106, 1.5) +
  fill(foam, w.down('#FFFFFF', '#A9DCCB'), 0.92) +
  line('M-150 38q24 -6 48 0t48 0M30 38q24 -6 48 0t48 0', '#DDF7EA', 2.4, 0.6);

/**
 * Handed to ship as its crew, which is painted before cargo and hull, so these cover whatever of
 * it reaches below the rail.
 */
const fox = (x: number, y: number, size: number) => {
  // The figure brings washes of its own, so it is wrapped in their define and not in the ship's.
  const { bones, parts, washes } = person(lookOf('5004-63', 5, 'beast'));
  return washes.define(place(at`translate(${x} ${y}) scale(${size})`, resting(bones, parts)));
};

/**
 * Puts the ship's origin at (200, 380) of a 400 by 430 picture: the masthead at -352 lands at y =
 * 28, and the foam's right end at x = 394.
 */
export const sailing = (paint: Painter): readonly [readonly [number, number], Painter] => [
  [400, 430],
  (w) => place('translate(200 380)', paint(w)),
];

const glints = () =>
  scatter('glint', 46, (s, i) => {
    // The square spreads the rows like a surface seen in perspective: the gaps grow from 0.26 at
    // the horizon to about 23 at the last row, near y = 1030.
    const y = SHORE + 18 + i * i * 0.26;
    // The path of light widens from 40 to 193 on either side of x = 400.
    const spread = 40 + i * 3.4;
    // Half the length of a glint, as the line runs this far both ways.
    const long = 14 + i * 1.5;
    const x = 400 + s.between(-spread, spread);
    // Fades from 0.75 to about 0.17 over the 46 glints; the floor of 0.12 holds if the count
    // grows.
    return line(at`M${x - long} ${y}H${x + long}`, '#FFF1C0', 1.6 + i * 0.04, Math.max(0.12, 0.75 - i * 0.013));
  }) +
  scatter('wave', 40, (s, i) => {
    // Evenly spaced, unlike the glints: 17 apart, from y = 556 to 1219.
    const y = SHORE + 70 + i * 17;
    const long = 24 + i * 1.4;
    // The t repeats the curve, so a wave covers twice long.
    return line(at`M${s.between(-20, 740)} ${y}q${long / 2} ${-5 - i * 0.1} ${long} 0t${long} 0`, '#CFF2E2', 1.8, 0.28);
  });

/**
 * The colours that sea needs. It reads peaks 0, 1 and 2 by position, so three are required:
 * spreading a missing one would throw. The middle peak is painted last, over the outer two.
 */
interface Hour {
  /**
   * Both lists run from top to bottom: the last sky colour and the first water colour meet at the
   * horizon.
   */
  sky: readonly string[];
  water: readonly string[];
  /** From the left, each with its light. */
  peaks: readonly (readonly [colour: string, light: string])[];
}

/** A calm sea. */
export const sea =
  ({ peaks, sky, water }: Hour): Painter =>
  (w) =>
    fill(`M0 0H${WIDE}V${SHORE}H0Z`, w.down(...sky)) +
    sun(w, 540, 410, 112, '#FFF0BE') +
    [150, 196, 250].map((r, i) => ring(540, 410, r, '#FFF5D0', 1.6, 0.5 - i * 0.13)).join('') +
    peak(w, 30, SHORE, 260, 196, ...peaks[0], 4) +
    peak(w, 716, SHORE, 220, 236, ...peaks[2], 7) +
    peak(w, 330, SHORE, 160, 104, ...peaks[1], 5) +
    cranes(330, 318, 0.46) +
    cloud(w, -70, SHORE + 4, 200, 50, 4) +
    cloud(w, 600, SHORE + 4, 210, 46, 4) +
    cloud(w, 300, SHORE + 2, 110, 20, 3) +
    fill(`M0 ${SHORE}H${WIDE}V${HIGH}H0Z`, w.down(...water)) +
    mistBand(w, 375, SHORE + 4, 900, 60, '#FFF8E0', 0.95) +
    glints();

/** What arrives each day: a paper boat with one stone. */
export const paper: Painter = (w) =>
  oval(60, 84, 48, 7, '#08303A', 0.3) +
  dot(60, 50, 46, w.glow('#D9FFE9', 0.7)) +
  jades(w, [[60, 44, 0.98, 8]], setIn) +
  fill('M10 46L38 58L60 50L82 58L110 46L88 82H32Z', w.down('#FFFFFF', '#E3DCC6')) +
  fill('M38 58L60 50L82 58L60 82Z', '#CFC6AC', 0.7) +
  line('M10 46L38 58L60 50L82 58L110 46L88 82H32Z', '#8A7A5A', 1.8) +
  line('M16 88q14 -6 28 0t28 0t28 0', '#DDF7EA', 3, 0.8);

/** Money goes out by ship and comes home with more. */
export const shipPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  tradeSea: [
    [WIDE, HIGH],
    sea({
      sky: ['#0E3440', '#2B7C82', '#8FCDB8', '#FCE3AE'],
      water: ['#F6E2B0', '#7CC4B2', '#2C8586', '#125059', '#0B2F3B', '#0A1E2C'],
      peaks: [
        ['#2F7F7A', '#E9EFCF'],
        ['#5FA898', '#F2EECB'],
        ['#256E70', '#E3EDCF'],
      ],
    }),
  ],
  tradeShip: sailing((w) => ship(w, [2, 4, 6, 7], fox(-140, -78, 0.56))),
  tradeBoat: sailing((w) => ship(w, [3, 5])),
  tradePaper: [[120, 100], paper],
  /** One day of the way home. */
  tradeLamp: [
    [80, 80],
    (w) =>
      dot(40, 40, 38, w.glow('#FFC46A', 0.85)) +
      oval(40, 62, 26, 5, '#08303A', 0.3) +
      fill('M40 18C46 26 48 32 40 40C32 32 34 26 40 18Z', w.down('#FFFFFF', '#FFB04E')) +
      fill(
        'M14 42C24 38 32 44 40 60C26 62 16 56 14 42ZM66 42C56 38 48 44 40 60C54 62 64 56 66 42Z',
        w.down('#FBC4B0', '#D8604E'),
      ) +
      fill('M40 34C50 42 50 54 40 61C30 54 30 42 40 34Z', w.down('#FFE3D0', '#EE8A70')) +
      line('M40 34C50 42 50 54 40 61C30 54 30 42 40 34Z', '#FFF1CC', 1.4, 0.8),
  ],
};
