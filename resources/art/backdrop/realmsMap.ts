/*
 * Draws one large map of ringed islands and cuts it into 99 square pieces. What is scattered on it
 * is placed once, on loading, from seeds, into lists of things with a position, a reach and a draw
 * function. The painter of a piece picks the things whose reach touches its square and draws them
 * in map coordinates, shifted to its corner. Places and sizes are settled before painting begins,
 * so neighbouring pieces agree along their shared edges.
 */
import { cloudBank, cloudLine } from '../cloud';
import { darker, gold, lighter, mix, oldGold, paleGold } from '../palette';
import { peak } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/** The fen of the war: rings of land around the altar of the first bell, each a realm of its own. */
const WIDE = 5500;
const HIGH = 4500;
/**
 * Both sides must be whole multiples of this: 5500 / 500 gives 11 columns, and the nine row
 * letters cover 9 * 500 = 4500. A new HIGH needs new letters too.
 */
const TILE = 500;
const X = WIDE / 2;
const Y = HIGH / 2;
/** Land is as much wider than high. */
const STRETCH = 1.22;
/** From the middle outwards: where each ring begins and ends, and how high its cliffs are. */
const rings = [
  [0, 230, 60],
  [360, 670, 50],
  [810, 1200, 46],
  [1310, 1680, 42],
  [1850, 2190, 40],
] as const;
/** The homes of the camps, clockwise from the top. */
const lands = ['#E8B08C', '#8CC7A4', '#A9CC6E', '#8FA6CC', '#B58FC0', '#E0C878'] as const;
/** From the middle outwards; the open sea is of one colour. */
const water = ['#BFE3DF', '#97CACA', '#6FB0B4', '#4F8E9A', '#2F6C80', '#2F6C80'] as const;

const turn = Math.PI / 3;
/**
 * Angles are radians that grow clockwise from the right, as y points down; the top is -Math.PI /
 * 2. Just x is stretched: spot(0, 1000) lies 1220 to the right of the middle.
 */
const spot = (angle: number, radius: number) =>
  [X + Math.cos(angle) * radius * STRETCH, Y + Math.sin(angle) * radius] as const;
/** The land at an angle, 0 to 6, from the top on. */
const landAt = (angle: number): number => ((((angle + Math.PI / 2) / turn) % 6) + 6) % 6;

/** A shore that wavers as shores do. */
function shore(kind: string, radius: number, drop = 0): string {
  // The seed depends on the kind alone, so a shore asked for again with another drop has the same
  // waves. The cliff, the clip and the outlines in land fit one another because of this.
  const seed = new Seed('shore', kind);
  // Whole numbers of waves per round bring the curve back to its start without a step. Dividing by
  // the root keeps quick waves small: 3 waves swing by up to about 25, 13 waves by about 12.
  const waves = [3, 5, 8, 13].map(
    (count) => [count, seed.between(0, 7), seed.between(18, 44) / Math.sqrt(count)] as const,
  );
  const points = Array.from({ length: 97 }, (_, i) => {
    // Index 96 gives a full turn, so the last point meets the first.
    const angle = (i * Math.PI) / 48;
    const wave = waves.reduce((sum, [count, shift, size]) => sum + Math.sin(angle * count + shift) * size, 0);
    const [x, y] = spot(angle, radius + wave);
    return at`${x} ${y + drop}`;
  });
  return `M${points.join('L')}Z`;
}

/**
 * An inner radius of 0 adds no inner shore, so the middle island has no hole.
 */
const ringOf = (i: number, drop = 0): string => {
  const [inner, outer] = rings[i]!;
  return (inner ? shore(`inner${i}`, inner, drop) : '') + shore(`outer${i}`, outer, drop);
};
/**
 * Both shores run the same way round, so the default nonzero rule would fill the hole too; evenodd
 * leaves it open.
 */
const even = (path: string, colour: string, opacity = 1): string =>
  `<path d="${path}" fill="${colour}" fill-rule="evenodd"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;

/**
 * Layers go from the bottom up: shadow, cliff, ground, glows, shoreline. Ring 1 has cliffs of 50,
 * so its shadow lies 90 and its cliff face 50 below the ground that covers them. The clip keeps
 * the glows off the water, and its id carries i because the rings share one picture.
 */
function land(w: Washes, i: number): string {
  const [inner, outer, cliff] = rings[i]!;
  const middle = (inner + outer) / 2;
  const clip = `realm${i}`;
  const glows = lands.map((colour, n) => {
    const [x, y] = spot(-Math.PI / 2 + (n + 0.5) * turn, middle);
    return oval(x, y, middle * 1.05 + 260, middle * 0.75 + 240, w.glow(colour, 0.95));
  });
  return (
    even(ringOf(i, cliff * 1.8), '#1F4E60', 0.28) +
    even(ringOf(i, cliff), w.down('#8C7A62', '#5C5148')) +
    even(ringOf(i), '#C9CFA0') +
    `<clipPath id="${clip}"><path d="${ringOf(i)}" clip-rule="evenodd"/></clipPath>` +
    `<g clip-path="url(#${clip})">${glows.join('')}</g>` +
    line(ringOf(i), '#FFFBE8', 7, 0.55) +
    line(ringOf(i), oldGold, 2.5, 0.7)
  );
}

/**
 * Here x and y are the anchor in map coordinates, and y also sets the drawing order. The reach
 * must cover how far the drawing extends from the anchor, or a neighbouring piece skips it and it
 * ends abruptly at the border.
 */
interface Thing {
  readonly x: number;
  readonly y: number;
  readonly reach: number;
  readonly draw: (w: Washes) => string;
}

/** What grows and stands in each land. */
function thingAt(seed: Seed, x: number, y: number, which: number): Thing {
  // Chance is drawn here and not inside draw, which runs again for each piece that the thing
  // touches.
  const size = seed.between(0.7, 1.25);
  const kind = Math.floor(seed.between(0, 900));
  const tint = darker(lands[which]!, 0.12);
  const foot = mix(lands[which]!, '#CFD2A8', 0.3);
  const hill = (w: Washes) =>
    peak(w, x, y, 190 * size, 150 * size, tint, foot, kind) +
    [-70, -24, 22, 68].map((dx) => oval(x + dx * size, y + 2, 46 * size, 17 * size, foot)).join('') +
    oval(x, y + 8, 150 * size, 34 * size, w.glow(foot, 0.9));
  // The order follows lands, so which, from 0 to 5, picks colour and plant together.
  const plants = [
    (w: Washes) => blossomTree(w, x, y, size, '#F0A98C'),
    (w: Washes) => pine(w, x, y, size * 1.1),
    () => bamboo(x, y, 96 * size),
    (w: Washes) => rock(w, x, y, size * 1.5),
    (w: Washes) => blossomTree(w, x, y, size, '#A86FC0'),
    (w: Washes) => pine(w, x, y, size * 1.1, '#8A9A3A'),
  ];
  return { x, y, reach: 220, draw: seed.chance(0.34) ? hill : plants[which]! };
}

const things: readonly Thing[] = rings.slice(1).flatMap(([inner, outer], i) => {
  const seed = new Seed('things', i);
  const count = Math.round((inner + outer) / 22);
  return Array.from({ length: count }, (_, n) => {
    // A thing strays by at most 0.9 of its own slot, so the round is filled evenly. In ring 1,
    // with 47 slots, n = 3 and a shift of 0.5 give 26.8 degrees; landAt turns that into 1.95, so
    // land 1.
    const angle = ((n + seed.between(0, 0.9)) / count) * Math.PI * 2;
    // The middle of each ring is free for forts and roads.
    const isNear = seed.chance(0.5);
    const radius = isNear ? inner + seed.between(26, 70) : outer - seed.between(16, 60);
    const [x, y] = spot(angle, radius);
    return thingAt(seed, x, y, Math.floor(landAt(angle)));
  });
});

/** Meadows, ponds and grass between them. */
const meadows: readonly Thing[] = rings.slice(1).flatMap(([inner, outer], i) => {
  const seed = new Seed('meadows', i);
  return Array.from({ length: Math.round((inner + outer) / 9) }, () => {
    const angle = seed.between(0, Math.PI * 2);
    const [x, y] = spot(angle, seed.between(inner + 60, outer - 50));
    const colour = lands[Math.floor(landAt(angle))]!;
    const size = seed.between(0.6, 1.6);
    const draw = seed.pick([
      () =>
        oval(x, y, 110 * size, 42 * size, darker(colour, 0.1), 0.4) +
        oval(x, y - 4, 84 * size, 30 * size, lighter(colour, 0.3), 0.35),
      () =>
        oval(x, y + 3, 62 * size, 24 * size, darker(colour, 0.3), 0.5) + oval(x, y, 60 * size, 22 * size, '#8CCBCB'),
      () =>
        line(
          at`M${x} ${y}l-7 -15m7 15v-19m0 19l8 -14M${x + 32} ${y + 10}l-6 -13m6 13v-17m0 17l7 -12`,
          darker(colour, 0.28),
          3,
          0.6,
        ),
      () =>
        line(
          at`M${x} ${y}l-7 -15m7 15v-19m0 19l8 -14M${x - 28} ${y - 12}l-6 -13m6 13v-17m0 17l7 -12`,
          darker(colour, 0.28),
          3,
          0.6,
        ),
    ]);
    return { x, y, reach: 190, draw };
  });
});

const drifts: readonly Thing[] = Array.from({ length: 170 }, (_, n) => {
  const seed = new Seed('drift', n);
  // The first four radii lie in the channels between the rings, the last one beyond the outermost
  // shore. n % 5 gives each of them 34 clouds.
  const between = [290, 745, 1255, 1765, 2330][n % 5]!;
  const [x, y] = spot(seed.between(0, Math.PI * 2), between + seed.between(-30, 60));
  const wide = seed.between(130, 300);
  // Neighbouring pieces of the map show the same cloud.
  const isLined = seed.chance(0.5);
  const draw = (w: Washes): string =>
    fill(cloudBank(x - wide / 2, y, wide, wide * 0.2, 4), w.down('#FFFFFF', '#D9ECE8'), 0.82) +
    (isLined ? cloudLine(x, y - 12, 22, paleGold, 1.6, 0.7) : '');
  return { x, y, reach: 320, draw };
});

/** Ripples and lotus leaves. */
const ripples: readonly Thing[] = Array.from({ length: 420 }, (_, n) => {
  const seed = new Seed('ripple', n);
  const x = seed.between(0, WIDE);
  const y = seed.between(0, HIGH);
  const long = seed.between(40, 130);
  const leaf = seed.chance(0.3);
  const draw = (): string =>
    leaf
      ? oval(x, y, 22, 11, '#4F9C7E', 0.8) + oval(x + 30, y + 12, 15, 8, '#6DB38C', 0.8)
      : line(
          at`M${x} ${y}q${long / 2} -10 ${long} 0m${-long * 0.7} 16q${long / 3} -8 ${long * 0.6} 0`,
          '#EAF8F4',
          2.4,
          0.5,
        );
  return { x, y, reach: 150, draw };
});

/** The altar, from which light goes out to all sides. */
const heart = (w: Washes): string =>
  dot(X, Y, 620, w.glow('#FFF3B8', 0.85)) +
  [190, 150].map((radius) => oval(X, Y, radius * STRETCH, radius, 'none')).join('') +
  place(
    at`translate(${X} ${Y}) scale(${STRETCH} 1)`,
    dot(0, 0, 150, lighter(gold, 0.5), 0.5),
    dot(0, 0, 104, '#FFF8DC', 0.7),
  );

/** What of the whole map lies in a rectangle. */
const mapPart =
  (left: number, top: number, wide: number, high: number): Painter =>
  (w) => {
    // A cloud at x 490 with reach 320 spans 170 to 810, so the first two columns can draw it,
    // while the third, which starts at 1000, leaves it out.
    const isIn = ({ reach, x, y }: Thing): boolean =>
      x + reach > left && x - reach < left + wide && y + reach > top && y - reach < top + high;
    // filter returns a new list, so sort does not disturb the shared one. Things lower on the map
    // come later and cover those behind them.
    const drawn = (list: readonly Thing[]): string =>
      list
        .filter(isIn)
        .sort((a, b) => a.y - b.y)
        .map((thing) => thing.draw(w))
        .join('');
    // Ripples are strewn over the whole rectangle and go in before the land, which hides those
    // beneath it. Clouds come last and drift over everything.
    return place(
      at`translate(${-left} ${-top})`,
      fill(`M0 0H${WIDE}V${HIGH}H0Z`, w.round(...water)),
      drawn(ripples),
      ...rings.map((_, i) => land(w, i)),
      drawn(meadows),
      heart(w),
      drawn(things),
      drawn(drifts),
    );
  };

/**
 * One letter for each row from the top: map_a1_xianmeng starts at 0, 0 and map_i11_xianmeng at
 * 5000, 4000.
 */
const letters = 'abcdefghi';

/** The map in pieces, from the upper left. */
export const realmsMap: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = Object.fromEntries(
  [...letters].flatMap((letter, row) =>
    Array.from({ length: WIDE / TILE }, (_, column) => [
      `map_${letter}${column + 1}_xianmeng`,
      [[TILE, TILE], mapPart(column * TILE, row * TILE, TILE, TILE)] as const,
    ]),
  ),
);
