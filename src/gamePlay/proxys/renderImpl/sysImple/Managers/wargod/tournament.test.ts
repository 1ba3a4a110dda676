/*
 * Checks the rules that need no running game: where the clock stands, how a field plays its rounds
 * and gives places, and how fights become pairings for display. Everything is fed with plain
 * made-up data, and the stronger one wins, so each result can be worked out by hand.
 */
import { expect, test } from 'vitest';
import type { Person } from '#sample';
import { GodField, leftWon } from './GodField';
import type { GodPlayer } from './pairing';
import { bracketOf, finalsOf, pairingOf } from './pairing';
import { godTime, ROUND, Stage, SubPeriod } from './tournamentRules';

const DAY = 86_400;
const begins = [1, 5, 10, 15, 20].map((day) => day * DAY);
/**
 * Rounds of each stage, 15 in all; `turn(15, 15)` below thus draws and fights the whole season.
 */
const rounds = [8, 1, 3, 2, 1];

// Columns are seconds, period, round and sub-period. Betting lasts 100 seconds here, so DAY + 100
// is the first second of the fight.
test.each([
  [0, Stage.NEAR, 0, 0],
  [DAY - 1, Stage.READY, 0, 0],
  [DAY, Stage.SELECTION, 1, SubPeriod.BET],
  [DAY + 100, Stage.SELECTION, 1, SubPeriod.FIGHT],
  [DAY + 8 * ROUND, 4, 0, 0],
  [10 * DAY + 2 * ROUND, Stage.BRACKETS, 3, SubPeriod.BET],
  [20 * DAY + ROUND, Stage.OVER, 0, 0],
])('the clock alone decides where it stands: after %i seconds', (seconds, period, round, sub) => {
  expect(godTime(seconds, begins, rounds, 100)).toMatchObject({ period, round, sub });
});

test('losers of the groups fight on in a list of their own, and the best of both meet last', () => {
  const people = Array.from(
    { length: 80 },
    (_, i): Person => ({ id: i + 1, name: `${i + 1}`, level: 100, power: 1000 - i, fighters: [] }),
  );
  const field = new GodField(people, rounds, 0, ({ left, right }) => {
    const leftWins = left.power > right.power;
    // Two equal games, as one alone doesn't win a fight.
    return [leftWins, leftWins].map((wins) => ({ leftWins: wins, record: 0 }));
  });
  field.turn(15, 15);
  // All 80 fight in the eight selection rounds, 40 fights each. Then 64 are left, and after their
  // first round winners and losers go on in two lists, so there are 32 fights again before the
  // number halves.
  expect(field.rounds.map(({ length }) => length)).toEqual([...Array(8).fill(40), 32, 32, 16, 8, 4, 2, 1]);
  const [last] = field.rounds.at(-1)!;
  expect([last.left.id, leftWon(last)]).toEqual([1, true]);
  expect(field.placeOf(people[0])).toEqual({ list: 0, place: 1 });
  // Places count within a list: whoever loses the last fight is still first of the second list.
  expect(field.placeOf(last.right)).toEqual({ list: 1, place: 1 });
  expect(field.placeOf(people[1])).toEqual({ list: 0, place: 2 });
  expect(field.placeOf(people[79])).toBeNull();
  const places = people.flatMap((person) => field.placeOf(person) ?? []);
  const count = (list: number, place: number) =>
    places.filter((each) => each.list === list && each.place === place).length;
  // Each list has 1 + 1 + 2 + 4 + 8 + 16 = 32 places, so 16 of the 80 get none.
  expect([1, 2, 4, 8, 16, 32].map((place) => [count(0, place), count(1, place)])).toEqual([
    ...[
      [1, 1],
      [1, 1],
      [2, 2],
      [4, 4],
      [8, 8],
      [16, 16],
    ],
  ]);
});

const player = (id: number) => ({ playeronlyid: id, playername: `${id}` }) as GodPlayer;
/**
 * `wins` holds the winning side of each game, 0 for left and 1 for right; without any the fight is
 * still open.
 */
const fight = (pos: number, left: number, right: number, ...wins: number[]) => ({
  belongElimiFightPos: pos,
  playerinfos: [player(left), player(right)],
  sectioninfos: wins.map((winside) => ({ winside, sectionid: 0, fightrecord: 0 })),
});
type Fights = Parameters<typeof bracketOf>[0];

test('in a bracket those from above stand above, whatever side the server gave them', () => {
  // Fights 0 and 1 lead to 4, 2 and 3 to 5, and those to 6. Fight 4 comes as 3 against 1, won by
  // the right, and has to be shown as 1 above 3, won by 0.
  const fights = [
    ...[fight(0, 1, 2, 0, 0), fight(1, 3, 4, 0, 0), fight(2, 5, 6, 0, 0), fight(3, 7, 8, 0, 0)],
    ...[fight(4, 3, 1, 1, 1), fight(5, 5, 7, 0, 0), fight(6, 5, 1, 0, 0)],
  ] as unknown as Fights;
  const bracket = bracketOf(fights);
  const shown = (pos: number) => {
    const { p1, p2, winside } = bracket.get(pos)!;
    return [p1?.playername, p2?.playername, winside];
  };
  expect([4, 5, 6].map(shown)).toEqual([
    ['1', '3', 0],
    ['5', '7', 0],
    ['1', '5', 1],
  ]);
  // Nobody knows the winner of a second round before the last one is drawn.
  expect(bracketOf(fights.slice(0, 6)).get(4)?.winside).toBe(-1);
  // Without the fights before it, position 4 shows nobody above, though the fight itself names
  // two.
  expect(bracketOf(fights.slice(4)).get(4)?.p1).toBeUndefined();
});

test('one game won by the left player isn’t a victory', () => {
  const fights = [fight(0, 1, 2, 0), fight(0, 3, 4), fight(0, 5, 6, 1, 0, 0)] as unknown as Fights;
  // Left needs two games: a single one gives 1, no game at all -1, and 1, 0, 0 gives 0.
  expect(fights.map((each) => pairingOf(each).winside)).toEqual([1, -1, 0]);
});

test('who comes from the first semi-final stands first in the final', () => {
  const semi = (belongFinalFigthPos: number, left: number, right: number, ...wins: number[]) => ({
    ...fight(0, left, right, ...wins),
    belongFinalFigthPos,
  });
  // The final comes as 4 against 1, won by 4. Player 1 won the first semi-final and moves to the
  // front, so the winning side turns from 0 to 1.
  const fights = [semi(0, 1, 2, 0, 0), semi(1, 3, 4, 1, 1), semi(2, 4, 1, 0, 0)] as unknown as Fights;
  const [, final] = finalsOf(fights);
  expect([final?.p1?.playername, final?.p2?.playername, final?.winside]).toEqual(['1', '4', 1]);
});
