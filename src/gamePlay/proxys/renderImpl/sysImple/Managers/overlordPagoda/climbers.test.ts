/*
 * Checks that players of separate but linked realms share one ranking and one board of pleas.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { Climbers } from './Climbers';
import { HelpBoard } from './HelpBoard';

test('players of all servers climb against each other, and of equals the first to come so far is ahead', () => {
  const realm = new TestRealm([]);
  const [near] = realm.join('近处');
  const [far] = new TestRealm([], {}, realm).join('远处');
  const { number } = Climbers.season(near);
  const climb = (who: typeof near, floor: number): void => Climbers.of(who).note(number, who, floor, 10_000 * floor);
  climb(near, 90);
  climb(far, 100);
  // Both now stand at floor 100 with 1,000,000 points, so only the order of arrival can put the
  // far player first.
  climb(near, 100);
  expect([far, near].map((who) => Climbers.of(near).placeOf(who, number))).toEqual([1, 2]);
  HelpBoard.of(far).ask({ who: far, floor: 7, until: near.now + 60 });
  expect(HelpBoard.of(near).for(near)).toContainEqual(expect.objectContaining({ who: far, floor: 7 }));
});
