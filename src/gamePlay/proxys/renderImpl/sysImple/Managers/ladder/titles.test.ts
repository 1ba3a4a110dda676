import { expect, test } from 'vitest';
import type { Role } from '#server/game/Role';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import ladder from './ladder.sample';
import { LadderQuery, SEASON } from './ladderRules';

const DAY = 86_400;

test('the first three of a season have a title, and others none', () => {
  const realm = new TestRealm([ladder]);
  const roles = realm.join('甲守', '乙守', '丙守', '丁守');
  for (const who of roles) realm.enter(who);
  const { order } = roles[0].shared<{ order: Role[] }>('ladder', () => ({ order: [] }));
  order.unshift(...roles);
  realm.clock.now += SEASON * DAY;
  for (const who of roles) who.turnDay();
  const titles = roles.map((who) => [1, 2, 3, 4].filter((title) => who.done(`title${title}`)));
  expect(titles).toEqual([[1], [2], [3], []]);
});

test('who beats somebody on the ladder stands at their rank', () => {
  const [role] = new TestRealm([ladder]).join('甲守');
  const { last } = hear(role);
  const battle = role.battle.bind(role);
  role.battle = (terms) => ({ ...battle(terms), win: true });
  const ask = (querytype: number, parm1 = 0, parm2 = 0) => role.answer('31.20', { querytype, parm1, parm2 } as never);
  const page = () => last('31.21');
  ask(LadderQuery.QT_UI);
  for (let i = 0; i < 2; i++) {
    const { botid, rank } = page().targets[0].basemsg;
    ask(LadderQuery.QT_FIGHT, rank, botid);
    expect(page().myrank).toBe(rank);
  }
  // Whoever has come close to the top meets all who are left, and somebody to beat, even when nobody is above.
  const { order } = role.shared<{ order: Role[] }>('ladder', () => ({ order: [] }));
  for (const place of [3, 1, 0]) {
    order.splice(order.indexOf(role), 1);
    order.splice(place, 0, role);
    ask(LadderQuery.QT_REFRESH);
    const rivals: { basemsg: { rank: number; fightscore: number } }[] = last('31.26').targets;
    expect(rivals.filter(({ basemsg }) => basemsg.rank < place)).toHaveLength(place);
    expect(rivals.some(({ basemsg }) => basemsg.fightscore < role.power)).toBe(true);
  }
});
