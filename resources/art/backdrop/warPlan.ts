/*
 * Draws the round plan of the war and the signs that lie on it. Radii are kept in the units of the
 * large map, and SCALE brings them down to this picture as they are turned into points. The
 * wavering shores are worked out once, on load, and then serve the water, its golden edges and the
 * small medallion alike. The water is one path with holes, so the land itself is never painted in
 * warWaters.
 */
import { gold, ink, oldGold } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/** The whole fen of the war as a round of 678. */
const SIDE = 678;
/**
 * Both the middle of the round and its full radius.
 */
const HALF = SIDE / 2;
/** Of the large map. */
const SCALE = 330 / 2235;
/** Rings of land, from the altar outwards, as the large map has them. */
const lands = [
  [0, 250],
  [370, 690],
  [800, 1200],
  [1310, 1690],
  [1830, 2210],
] as const;

/**
 * Turns an angle in radians and a radius, already scaled, into a point; 0 points right and angles
 * grow clockwise, as y runs down.
 */
const on = (angle: number, radius: number) =>
  [HALF + Math.cos(angle) * radius, HALF + Math.sin(angle) * radius] as const;

/** A shore that wavers as shores do. */
function shore(kind: string, radius: number): string {
  // Seeded by name, so a shore looks the same on each build and differs from its neighbours.
  const seed = new Seed('shore', kind);
  // Whole counts make the waves meet again after a full turn. Dividing by the root keeps fine
  // waves small: with 3 waves the size is 10 to 25, with 13 it is 5 to 12.
  const waves = [3, 5, 8, 13].map(
    (count) => [count, seed.between(0, 7), seed.between(18, 44) / Math.sqrt(count)] as const,
  );
  // Steps of 3 degrees; the last of the 121 points falls on the first again.
  const points = Array.from({ length: 121 }, (_, i) => {
    const angle = (i * Math.PI) / 60;
    const wave = waves.reduce((sum, [count, shift, size]) => sum + Math.sin(angle * count + shift) * size, 0);
    // The waver reaches at most about 58 map units. The outermost shore thus stays within (2210 +
    // 58) * SCALE, about 335, inside the disc's 337.
    const [x, y] = on(angle, (radius + wave * 0.8) * SCALE);
    return at`${x} ${y}`;
  });
  return `M${points.join('L')}Z`;
}

/**
 * The middle land starts at radius 0 and gets no inner shore, which makes nine shores for five
 * lands.
 */
const shores = lands.map(([inner, outer], i) => shore(`outer${i}`, outer) + (inner ? shore(`inner${i}`, inner) : ''));
/**
 * Ends 0.1 short of its start, because an SVG arc between two equal points is not drawn at all.
 */
const disc = at`M${HALF} 2A${HALF - 2} ${HALF - 2} 0 1 1 ${HALF - 0.1} 2Z`;
/**
 * By this rule a place is painted when an odd number of outlines surrounds it. In the first
 * channel that is the disc and eight shores, so nine; on the middle land it is ten, which leaves a
 * hole.
 */
const even = (path: string, colour: string, opacity = 1): string =>
  `<path d="${path}" fill="${colour}" fill-rule="evenodd" fill-opacity="${opacity}"/>`;

/** Hills along the shores, so that it stays a country. */
function hills(w: Washes): string {
  const seed = new Seed('war-hills', 0);
  return Array.from({ length: 120 }, (_, i) => {
    // Out of every five hills two go to the outermost land, two to the next and one to the middle
    // ring; the two inner lands stay bare.
    const [inner, outer] = lands[[4, 4, 3, 3, 2][i % 5]!]!;
    const near = seed.chance(0.5) ? seed.between(inner + 50, inner + 100) : seed.between(outer - 90, outer - 40);
    const [x, y] = on(seed.between(0, Math.PI * 2), near * SCALE);
    const size = seed.between(0.6, 1.05);
    return place(
      at`translate(${x} ${y}) scale(${size})`,
      fill('M-12 5C-7 -3 -5 -9 -2 -9C2 -9 2 -2 5 -3C8 -5 10 2 13 5Z', w.fadeDown('#2E3A34', 0.42, 0.04)),
    );
  }).join('');
}

/** Water, shores and hills over the lands: these get the colours of whoever holds them. */
const waters: Painter = (w) =>
  place('translate(0 6)', even(disc + shores.join(''), '#173B48', 0.45)) +
  even(disc + shores.join(''), w.round('#D9F0E4', '#9CCBC6', '#6FA9AE', '#4F8E9A')) +
  hills(w) +
  Array.from({ length: 46 }, (_, i) => {
    // The radii are the middles of the four channels, such as (250 + 370) / 2 = 310, and must
    // follow the lands. Turning by 2.39, about 137 degrees, scatters the ripples instead of lining
    // them up.
    const [x, y] = on(i * 2.39, [310, 745, 1255, 1760][i % 4]! * SCALE);
    return line(at`M${x - 9} ${y}q5 -4 9 0t9 0`, '#F4FFFA', 1.6, 0.7);
  }).join('') +
  line(shores.join(''), '#FFF8DC', 3, 0.9) +
  line(shores.join(''), oldGold, 1.2, 0.9) +
  ring(HALF, HALF, HALF - 2, oldGold, 3);

const bell = 'M-50 30C-46 0 -26 -14 0 -14C26 -14 46 0 50 30C54 70 58 92 74 112H-74C-58 92 -54 70 -50 30Z';
const gate = 'M-13 11V-7H-9V-12H-4V-7H4V-12H9V-7H13V11Z';
const wood = '#5B4A36';
/**
 * Points up from the origin, so that turning it by 42 degrees either way crosses the two blades
 * near their hilts.
 */
const blade = 'M0 -40L6 -30L5 8H-5L-6 -30Z';

/** Signs of the forts, 40 x 40. */
const sign =
  (paint: Painter): Painter =>
  (w) =>
    place('translate(20 20)', paint(w));

/**
 * The first four signs are drawn around the origin and moved to their middle by sign. The
 * medallion reuses the 678 drawing at .1416, which gives 96.
 */
export const warPlanPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  warWaters: [[SIDE, SIDE], waters],
  warCamp1: [[40, 40], sign(() => dot(0, 0, 6, wood) + ring(0, 0, 6, '#FFFBEA', 2))],
  warCamp2: [[40, 40], sign(() => dot(0, 0, 9, wood) + ring(0, 0, 9, '#FFFBEA', 2.2))],
  warCamp3: [
    [40, 40],
    sign(() => fill(gate, wood) + line(gate, '#FFFBEA', 2) + fill('M-4 11V3A4 4 0 0 1 4 3V11Z', '#FFFBEA')),
  ],
  warCamp4: [
    [40, 40],
    sign(
      () =>
        fill('M0 -13L12 -2L0 13L-12 -2Z', wood) +
        line('M0 -13L12 -2L0 13L-12 -2ZM-12 -2H12M0 -13L-4 -2L0 13L4 -2Z', '#FFFBEA', 1.6),
    ),
  ],
  warCamp5: [
    [80, 80],
    (w) =>
      dot(40, 40, 40, w.glow('#FFF3B8', 1)) +
      place(
        'translate(40 26) scale(.34)',
        line('M-16 -14C-22 -38 22 -38 16 -14', oldGold, 11),
        fill(bell, w.across('#B8862A', '#FFE08A', '#B8862A')),
        line(bell, '#5B3518', 6),
        line('M-50 36H50M-60 88H60', '#7A5420', 6),
      ),
  ],
  /** The same as a medallion. */
  warRound: [
    [96, 96],
    (w) =>
      place(
        'scale(.1416)',
        dot(HALF, HALF, HALF - 4, '#E3D6AE'),
        fill(at`M${HALF} ${HALF}L${SIDE} 120V${SIDE}H${HALF}Z`, '#2CB48B', 0.5),
        fill(at`M${HALF} ${HALF}L0 120V${SIDE}H${HALF}Z`, '#D9534A', 0.5),
        even(disc + shores.join(''), '#4F8E9A'),
        ring(HALF, HALF, HALF - 14, '#FFE9A8', 28),
      ),
  ],
  /** Around the chosen fort. */
  warChosen: [[60, 60], () => ring(30, 30, 25, '#5B3518', 7) + ring(30, 30, 25, '#FFE9A8', 4)],
  /** Two who fight. */
  warClash: [
    [120, 120],
    (w) =>
      dot(60, 60, 58, w.glow('#FFD27A', 0.95)) +
      [-1, 1]
        .map((side) =>
          place(
            `translate(60 74) rotate(${side * 42}) scale(1.06)`,
            fill(blade, w.across('#FFFFFF', '#A9C4CC')),
            line(blade, ink, 2),
            fill('M-13 8H13V14H-13Z', gold),
            line('M-13 8H13V14H-13Z', ink, 1.6),
            line('M0 14V28', '#5B2A22', 6),
          ),
        )
        .join('') +
      fill('M60 22L65 38L80 34L70 47L82 58L66 57L60 72L54 57L38 58L50 47L40 34L55 38Z', '#FFF8DC') +
      line('M60 22L65 38L80 34L70 47L82 58L66 57L60 72L54 57L38 58L50 47L40 34L55 38Z', '#F0903A', 2),
  ],
  /** Where the player is: room for a face, its tip at (42, 102). */
  warPin: [
    [84, 104],
    (w) =>
      fill('M42 102L24 76A38 38 0 1 1 60 76Z', w.down('#FFE9A8', gold)) +
      line('M42 102L24 76A38 38 0 1 1 60 76Z', '#5B3518', 2.4) +
      dot(42, 40, 31, '#0F543D'),
  ],
};
