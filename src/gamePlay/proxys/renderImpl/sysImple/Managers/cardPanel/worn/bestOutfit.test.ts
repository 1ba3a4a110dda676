/*
 * Tries `bestOutfit` with small wardrobes whose worth can be added up by hand: the power of the
 * things, plus 30 if two share a suit. The helper `choose` turns the outfit into ids by seat, and
 * treats seats as different kinds unless told otherwise.
 */
import { expect, test } from 'vitest';
import { bestOutfit } from './bestOutfit';

interface Thing {
  readonly id: string;
  readonly power: number;
  readonly suit: number;
}
const thing = (id: string, power: number, suit = 0): Thing => ({ id, power, suit });

/** Two of a suit give 30 more. */
const worthOf = (outfit: readonly (Thing | null)[]): number => {
  const things = outfit.flatMap((each) => each ?? []);
  const suits = things.map(({ suit }) => suit).filter(Boolean);
  return things.reduce((sum, { power }) => sum + power, 0) + (new Set(suits).size < suits.length ? 30 : 0);
};
const choose = (
  worn: readonly (Thing | null)[],
  free: readonly (readonly Thing[])[],
  kindOf: (seat: number) => unknown = (seat) => seat,
): (string | undefined)[] =>
  bestOutfit({ worn, free, kindOf, worthOf, idOf: ({ id }) => id, suitOf: ({ suit }) => suit }).map((each) => each?.id);

test('a suit stays together, and is put on where that makes the hero stronger', () => {
  const worn = [thing('a', 10, 1), thing('b', 10, 1)];
  // The suit is worth 10 + 10 + 30 = 50 and the new pair 40, so it stays. With c at 50 the new
  // pair is worth 70 and wins.
  expect(choose(worn, [[thing('c', 20)], [thing('d', 20)]])).toEqual(['a', 'b']);
  expect(choose(worn, [[thing('c', 50)], [thing('d', 20)]])).toEqual(['c', 'd']);
  const plain = [thing('x', 12), thing('y', 12)];
  // Changing a single seat would lower 24 to 22, so the pair is found by trying the suit as a
  // whole.
  expect(choose(plain, [[thing('a', 10, 1)], [thing('b', 10, 1)]])).toEqual(['a', 'b']);
});

test('seats that take the same things are filled at once, and what stays keeps its seat', () => {
  const free = [thing('c', 150), thing('d', 90)];
  // The best two are c and a, 250 together. The search ends with c in the first seat, and a is
  // then moved back to where it was worn.
  expect(choose([thing('a', 100), thing('b', 10)], [free, free], () => 0)).toEqual(['a', 'c']);
  expect(choose([null, null], [free, free], () => 0)).toEqual(['c', 'd']);
});

test('what lies behind many others is found at once, too', () => {
  // Sixteen plain things fill the number looked at in one round, so the last one is reached in the
  // next.
  const free = [...Array.from({ length: 16 }, (_, i) => thing(`plain${i}`, 10)), thing('late', 50)];
  expect(choose([null, null], [free, free], () => 0)).toContain('late');
});
