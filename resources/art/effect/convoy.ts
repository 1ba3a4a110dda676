/*
 * Draws and animates convoys: an ox cart for every grade of goods, the dust behind it and two
 * marks to show above it. A grade counts from 1 and picks its colour from one shared list, which
 * also decides how many carts there are. Each plan gives its length in frames and a function that
 * builds named pieces, each with a drawing and keys that move it. The cart's keys start and end in
 * matching poses, so that the walk can repeat.
 */
import { cinnabar, cream, darker, gold, lighter, oldGold, soot } from '../palette';
import type { Key } from '../skeleton/assemble';
import { dot, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Piece, Plan } from './plan';

/** From plain goods to the finest. */
export const gradeColours = ['#A9B7A2', '#4FB58A', '#4C92D2', '#9B6CD3', '#E4803A'] as const;
/**
 * Also colours the second crate of the plainest load, whose goods are not all in the grade's
 * colour.
 */
const wood = '#8A5A3A';
/**
 * Body and legs take their shades from this one colour, so the separately moving legs match the
 * ox.
 */
const hide = '#7B5644';

/**
 * (x, y) is the lower left corner and the box grows upwards. crate(w, -44, 0, 40, 30, …) fills x
 * from -44 to -4 and y from -30 to 0, with a seam at -15 and a gold strap at x = -24.
 */
const crate = (w: Washes, x: number, y: number, wide: number, high: number, colour: string): string =>
  fill(`M${x} ${y}h${wide}v${-high}h${-wide}Z`, w.down(lighter(colour, 0.3), darker(colour, 0.25))) +
  line(`M${x} ${y}h${wide}v${-high}h${-wide}ZM${x} ${y - high / 2}h${wide}`, darker(colour, 0.5), 1.6) +
  line(`M${x + wide / 2} ${y}v${-high}`, gold, 2.4, 0.9);

/** What lies on a cart, on y = 0: the finer, the higher. */
export function load(w: Washes, grade: number): string {
  // The grade must be a whole number from 1 to 5. The ! hides a miss: 0 or 6 would pass undefined
  // on as a colour.
  const colour = gradeColours[grade - 1]!;
  // Grade 2 adds a crate on top and grade 3 a bale. The upper crate stands at -29, one unit into
  // the first, which is 30 high, so no gap shows between them.
  const crates = [
    crate(w, -44, 0, 40, 30, colour),
    crate(w, 0, 0, 42, 26, grade > 1 ? lighter(colour, 0.15) : wood),
    grade > 1 ? crate(w, -26, -29, 44, 24, darker(colour, 0.12)) : '',
    grade > 2 ? oval(28, -36, 15, 11, w.down(lighter(colour, 0.4), colour)) + line('M15 -36H41', gold, 2) : '',
  ].join('');
  // The finest goods travel under a roof.
  const roof =
    grade > 3
      ? line('M-46 0V-62M44 0V-62', oldGold, 3.4) +
        fill(
          'M-60 -58C-40 -66 -20 -84 0 -88C20 -84 40 -66 60 -58C30 -64 -30 -64 -60 -58Z',
          w.down(colour, darker(colour, 0.35)),
        ) +
        line('M-60 -58C-30 -64 30 -64 60 -58', gold, 2.6) +
        (grade > 4
          ? dot(0, -91, 6, w.round(cream, gold, oldGold)) + dot(-56, -52, 4, gold) + dot(56, -52, 4, gold)
          : '')
      : '';
  return crates + roof;
}

/** The flag of a convoy, its pole on (0, 0). */
export const flag = (w: Washes, grade: number): string => {
  // Takes the same grades as the load, so a flag always matches its cart.
  const colour = gradeColours[grade - 1]!;
  return (
    line('M0 0V-66', '#5A3A28', 3.4) +
    fill(
      'M2 -65C18 -72 28 -58 46 -64L38 -50L46 -36C28 -30 18 -44 2 -37Z',
      w.across(colour, lighter(colour, 0.25), darker(colour, 0.2)),
    ) +
    line('M2 -65C18 -72 28 -58 46 -64', gold, 2) +
    dot(18, -51, 6, cream, 0.85) +
    dot(0, -68, 3.6, gold)
  );
};

/**
 * The spokes stand 45 degrees apart and the cart turns the wheel by 90 in a cycle, so they end
 * where others began and the jump back does not show.
 */
const wheel = (w: Washes): string =>
  dot(0, 0, 21, w.round('#B98A5A', wood)) +
  dot(0, 0, 15, '#F0DDB0', 0.55) +
  evenTurns(8)
    .map((turn) => place(`rotate(${turn})`, line('M0 0V-17', '#5A3A28', 2.6)))
    .join('') +
  ring(0, 0, 20, '#5A3A28', 4) +
  dot(0, 0, 5, gold);

/**
 * Hangs down from (0, 0), the hip, so that a turn swings the hoof. It uses flat colour and needs
 * no washes, so one string serves all four legs.
 */
const leg = fill('M-4 0L-3 22L-5 31H6L5 22L6 0Z', darker(hide, 0.22));
const ox = (w: Washes): string =>
  fill(
    'M-34 -4C-40 -26 -24 -34 -4 -32C12 -30 20 -40 32 -34C42 -26 38 -4 30 4C12 12 -22 12 -34 4Z',
    w.down(lighter(hide, 0.2), darker(hide, 0.12)),
  ) +
  line('M-35 -16C-44 -8 -42 4 -43 12', darker(hide, 0.3), 3) +
  fill(
    'M26 -30C36 -40 50 -38 56 -26C60 -18 66 -12 62 -6C54 0 44 -6 38 -12C32 -16 24 -22 26 -30Z',
    w.down(lighter(hide, 0.26), hide),
  ) +
  line('M40 -37C38 -48 46 -54 54 -52M46 -36C48 -44 54 -46 60 -44', cream, 4) +
  dot(50, -25, 2.4, soot) +
  fill('M14 -36C20 -42 28 -40 30 -32L24 6C18 8 12 6 10 2Z', cinnabar, 0.92) +
  line('M14 -36C20 -42 28 -40 30 -32', gold, 2.4);

/**
 * One full stride in 30 frames. The last key repeats the first, otherwise the leg would jump when
 * the cycle starts again.
 */
const walk = (from: number): readonly Key[] => [
  { at: 0, turn: from },
  { at: 15, turn: -from },
  { at: 30, turn: from },
];
/**
 * There are places for two legs only, at x = 36 and 82; a third turn would get no x. The name
 * keeps the keys of the far and near pairs apart, as equal keys would overwrite each other when
 * spread into the cart.
 */
const legs = (name: string, y: number, turns: readonly number[]): Record<string, Piece> =>
  Object.fromEntries(
    turns.map((turn, i): [string, Piece] => [`${name}${i}`, { x: [36, 82][i]!, y, drawing: leg, keys: walk(turn) }]),
  );
/**
 * Two rises in a stride, at frames 8 and 23, about when the swinging legs pass upright. Negative y
 * is up.
 */
const bob = (high: number): readonly Key[] => [
  { at: 0 },
  { at: 8, y: -high },
  { at: 15 },
  { at: 23, y: -high },
  { at: 30 },
];

/** An ox draws a cart to the right. */
const cart = (grade: number): Plan => ({
  colour: gradeColours[grade - 1]!,
  frames: 30,
  // The far legs are listed before the ox and the near ones after it, and the two pairs swing
  // against each other. Load and wheel share x = -46 and must move together; only the load bobs,
  // while the wheel keeps its height.
  pieces: (w) => ({
    shadow: { drawing: oval(0, 22, 116, 9, '#1B2A22', 0.28), keys: [{ at: 0 }, { at: 30 }] },
    ...legs('far', -8, [-16, 16]),
    shafts: {
      drawing: line('M-20 -8C10 -4 30 -14 76 -18', '#5A3A28', 5),
      keys: bob(0.6),
    },
    ox: { x: 58, y: -10, drawing: ox(w), keys: bob(2) },
    ...legs('near', -8, [16, -16]),
    load: {
      x: -46,
      y: -12,
      drawing: load(w, grade) + fill('M-56 0H52L46 10H-50Z', w.down('#A9744A', wood)) + line('M-56 0H52', gold, 2),
      keys: bob(1.4),
    },
    wheel: { x: -46, y: 2, drawing: wheel(w), keys: [{ at: 0 }, { at: 30, turn: 90 }] },
  }),
});

/** Dust behind the wheels. */
const dust: Plan = {
  colour: '#E9D9B4',
  frames: 30,
  // Each puff starts 5 frames after the one before and lives 13 frames. The fourth ends at 14 + 15
  // = 29, just before the closing key at 30; a fifth would run past it.
  pieces: (_, colour) =>
    Object.fromEntries(
      [0, 1, 2, 3].map((i): [string, Piece] => [
        `puff${i}`,
        {
          x: -84 - i * 5,
          y: 16,
          drawing: dot(0, 0, 8 + (i % 2) * 3, colour, 0.7),
          keys: [
            { at: 0, opacity: 0 },
            { at: 1 + i * 5, wide: 0.4, high: 0.4, opacity: 0 },
            { at: 4 + i * 5, wide: 0.7, high: 0.7, opacity: 0.8 },
            { at: 14 + i * 5, x: -26, y: -10, wide: 1.5, high: 1.5, opacity: 0 },
            { at: 30, opacity: 0 },
          ],
        },
      ]),
    ),
};

/**
 * Points up before the turn and reaches from -30 to 23, so its middle is close to -4, the centre
 * of the disc. Turned by 32, the tip stays just within the radius of 27.
 */
const blade = (turn: number): string =>
  place(
    `rotate(${turn})`,
    fill('M-3 12L-4 -20L0 -30L4 -20L3 12Z', '#EDEEF0') + line('M-9 12H9', gold, 4) + line('M0 14V23', '#5A3A28', 5),
  );
const sway: readonly Key[] = [{ at: 0 }, { at: 20, y: -5 }, { at: 40 }];

/** Above a convoy: it was robbed once, or nobody may rob it again. */
const robbed: Plan = {
  colour: cinnabar,
  frames: 40,
  pieces: (w, colour) => ({
    mark: {
      drawing:
        dot(0, -4, 27, w.round(lighter(colour, 0.2), darker(colour, 0.3)), 0.94) +
        ring(0, -4, 27, gold, 2.4) +
        blade(32),
      keys: sway,
    },
  }),
};
const spared: Plan = {
  colour: '#5F7A86',
  frames: 40,
  // Two blades turned by equal and opposite angles make the cross; they are scaled together so
  // that both shrink alike.
  pieces: (w, colour) => ({
    mark: {
      drawing:
        dot(0, -4, 27, w.round(lighter(colour, 0.2), darker(colour, 0.3)), 0.94) +
        ring(0, -4, 27, gold, 2.4) +
        place('scale(.86)', blade(38) + blade(-38)),
      keys: sway,
    },
  }),
};

/**
 * The names come from the list of colours: index 0 becomes cart1 with grade 1, and so on to cart5.
 * A further colour would add a cart by itself.
 */
export const convoyEffects: Readonly<Record<string, Plan>> = {
  ...Object.fromEntries(gradeColours.map((_, i) => [`cart${i + 1}`, cart(i + 1)])),
  dust,
  robbed,
  spared,
};
