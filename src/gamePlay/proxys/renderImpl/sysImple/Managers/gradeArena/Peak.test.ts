import { expect, test } from 'vitest';
import { Contestant } from '#sample';
import { Peak } from './Peak';
import { peakAt } from './peakClock';
import { shownRound } from './peakView';

const list = Array.from({ length: 150 }, (_, i): Contestant => {
  const person = { id: i + 1, name: `${i + 1}`, level: 1, power: 1000 - i, fighters: [] };
  return new Contestant(person, { now: 0 }, 1000 - i);
});
const stronger = (left: Contestant, right: Contestant) => ({
  leftWins: left.points > right.points,
  fights: [],
  briefs: [],
  time: 0,
});

test('the strongest meet last, and each place follows from the last fight', () => {
  const peak = new Peak(list);
  peak.playTo(7, stronger);
  expect(peak.rounds.map(({ length }) => length)).toEqual([64, 32, 16, 8, 4, 2, 1]);
  expect(peak.topThree.map(({ person }) => person.id)).toEqual([1, 2, 3]);
  expect([1, 2, 4, 8, 9, 128, 129].map((id) => peak.placeOf(list[id - 1].person))).toEqual([1, 2, 4, 8, 16, 128, 0]);
});

test('nobody fights a round again', () => {
  const peak = new Peak(list);
  peak.playTo(1, stronger);
  const { result } = peak.rounds[0][0];
  peak.playTo(2, (left, right) => ({ ...stronger(left, right), leftWins: false }));
  expect(peak.rounds[0][0].result).toBe(result);
});

const MINUTE = 60;
test.each([
  ['before the first round', 539, [0, 1, 0], 0, 0, [0, 1]],
  ['preparing', 540, [1, 1, 1], 0, 0, [1, 1]],
  ['fighting', 615, [1, 1, 2], 1, 0, [1, 1]],
  ['between two stages', 625, [1, 1, 3], 1, 1, [2, 1]],
  ['between two rounds', 540 + 2 * 90 + 85, [3, 1, 3], 3, 3, [3, 2]],
  ['over', 1170, [5, 2, 3], 7, 7, [5, 2]],
])('the clock alone decides where the peak stands: %s', (_, minute, state, fought, known, shown) => {
  const now = peakAt(minute * MINUTE);
  expect([now.peakStatu, now.peakRound, now.roundStatu]).toEqual(state);
  expect([now.fought, now.known]).toEqual([fought, known]);
  expect(shownRound(now)).toEqual(shown);
});
