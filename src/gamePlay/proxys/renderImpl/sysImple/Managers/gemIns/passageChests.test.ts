import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import { fillTeams } from '#server/contests/teams';
import { TestRealm } from '#test/TestRealm';
import { PassageAsk } from './gemRules';
import passage from './passage.sample';

const LINE_UP = 18;
const DAY = 86_400;

test('chests of the passage that were earned and not opened come by mail when it changes', () => {
  const realm = new TestRealm([passage]);
  const [role] = realm.join('甲守');
  realm.enter(role);
  fillTeams(role, [LINE_UP], [1]);
  const fight = role.fight.bind(role);
  vi.spyOn(role, 'fight').mockImplementation((...terms) => Object.assign(fight(...terms), { win: true }));
  for (let index = 1; index <= 6; index++) {
    role.answer('28.157', { optype: PassageAsk.OP_FIGHT, index } as never);
    role.answer('7.12', {} as never);
  }
  const letters = () => postOf(role).of(role);
  expect(letters()).toEqual([]);
  realm.clock.now += 3 * DAY;
  role.turnDay();
  expect(letters().map(({ items, title }) => [title, items.length > 0])).toEqual([['密道星级宝箱', true]]);
});
