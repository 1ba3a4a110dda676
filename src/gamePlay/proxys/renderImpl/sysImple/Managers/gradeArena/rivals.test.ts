/*
 * Plays a fight between two joined players through the public queries. The first one fights once
 * and notes the score; then newcomers join until one of them is matched with that player and
 * challenges. Both must then see the same report first, with the challenger on the left, and the
 * score of the one who was found must not change.
 */
import { expect, test } from 'vitest';
import { fillTeams } from '#server/contests/teams';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import gradeArena from './gradeArena.sample';
import { Query, SIZES, TEAMS } from './gradeRules';

const FRAME = 7;

test('players of one ladder meet with their three line-ups, and both keep the report', () => {
  const realm = new TestRealm([gradeArena]);
  const join = (name: string) => {
    const [role] = realm.join(name);
    fillTeams(role, TEAMS, SIZES);
    const ask = (queryType: number, parm = 0) => role.answer('32.1', { queryType, parm } as never);
    return { ...hear(role), ask, role };
  };
  const other = join('乙守');
  Object.assign(other.role, { frame: FRAME });
  other.ask(Query.QUERY_MATCH);
  other.ask(Query.QUERY_CHALLENGE);
  const points = other.last('32.2').Score;
  // Whoever begins finds one of those who are near.
  let own = other;
  // Rivals are drawn by chance, so each try needs a newcomer: a player who has a rival would keep
  // it. After 100 tries the loop gives up.
  for (let i = 0; i < 100 && own.last('32.6')?.dstInfo?.simpleinfo.myname !== '乙守'; i++) {
    own = join(`甲守${i}`);
    own.ask(Query.QUERY_MATCH);
  }
  const { formationOnlyIds } = own.last('32.6').dstInfo;
  expect(TEAMS.map((type) => formationOnlyIds[type].onlyId.filter(Number).length)).toEqual([...SIZES]);
  own.ask(Query.QUERY_CHALLENGE);
  for (const { ask, last } of [own, other]) {
    ask(Query.QUERY_FIGHT_REPORT);
    const [{ left, right }] = last('32.4').info;
    expect([left.playeronlyID, right.playeronlyID]).toEqual([own.role.id, other.role.id]);
    expect(right.nHeadFarmeId).toBe(FRAME);
  }
  // Who is found loses nothing.
  other.ask(Query.QUERY_MAIN);
  expect(other.last('32.2').Score).toBe(points);
});
