import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { fillTeams } from './teams';

test('line-ups that the server fills are those that players could save', () => {
  const realm = new TestRealm([]);
  const [role] = realm.join('甲守');
  const add = (cardonlyid: number, cardid: number, more = {}) =>
    role.updateHero({ cardonlyid, cardid, lev: 100, insqua: 4, ...more });
  const link = { LianJieOnlyid: 2, BeiLianJieOnlyid: 3 };
  role.removeHeroes([...role.heroes.keys()]);
  add(1, 100313, { sisterInfos: [{ itemid: 0, itemcount: 4 }] });
  add(2, 101112, link);
  add(3, 200311, link);
  add(4, 300310);
  for (const copy of [5, 6]) add(copy, 100109);
  fillTeams(role, [7, 8, 9], [6, 6, 6]);
  const teams = [7, 8, 9].map((type) => role.teams[type].infos.map(({ cardonlyid }) => cardonlyid));
  // Of two that are linked one stands in each line-up, and of one name there are two in all. The deputy stays with its hero.
  expect(teams).toEqual([[1, 2, 5], [3, 6], []]);
});
