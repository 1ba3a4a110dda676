/*
 * Plays a whole season of the war with two players who win each fight they begin, and then checks
 * the letter that closes it. Each seat bundles a player with a way to ask the server and to read
 * the last answer. The rounds run until the season's number changes, so the test doesn't depend on
 * how long a season is. The expected prizes are worked out from the places that the letter itself
 * names.
 */
import { expect, test } from 'vitest';
import type { Player } from '#sample';
import { postOf } from '#sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { CountryOperType as Oper } from '../CountryOperType';
import countryWar from '../countryWar.sample';
import { War } from './War';

const HOUR = 3600;
const DAY = 24 * HOUR;
const MERIT = 701144;
const Kind = { PEOPLE: 1, CAMPS: 2 } as const;

test('a season brings players what their place and that of their camp promise, once, and the next begins at home without points', () => {
  const realm = new TestRealm([countryWar]);
  const people = realm.join('甲守', '乙守');
  const seats = people.map((who) => {
    realm.enter(who);
    const { last } = hear(who);
    const ask = (qType: number, parm1 = 0, parm2: Player['id'] = 0) =>
      who.answer('31.158', { qType, parm1, parm2 } as never);
    // Both win all that they begin.
    const battle = who.battle.bind(who);
    // `battle` is bound before it is replaced, or the new one would call itself without end.
    who.battle = (terms) => ({ ...battle(terms), win: true });
    const page = () => {
      ask(Oper.REQ_UI);
      return last('31.159');
    };
    return { ask, last, page, who };
  });
  const lettersOf = (who: Player) =>
    postOf(who)
      .of(who)
      .filter(({ title }) => title === '三营战赛季奖励');
  const { season } = War.of(people[0]);
  while (War.of(people[0]).season === season) {
    for (const { ask, page, who } of seats) {
      const war = War.of(who);
      const here = war.town(page().pos)!;
      const near = war.borderOf(here).map((id) => war.town(id)!);
      // Skips cities without guards, as a fight needs one to name, and those of friends.
      const goal = near.find(({ camp, guards }) => guards.length && !war.areFriends(camp, war.campOf(who)));
      if (goal) ask(Oper.REQ_FIGHT, goal.row['城池ID|d'], goal.guards[0].person.id);
    }
    realm.clock.now += 6 * HOUR;
    realm.tick();
  }
  const rewards = people[0].table('mydb_NationalWarreward_tbl');
  for (const { page, who } of seats) {
    const [{ items, text }, ...others] = lettersOf(who);
    // Takes the numbers between 第 and 名, the player's own place first: 第2名 and 第1名 give [2, 1].
    const [place, camp] = [...text.matchAll(/第(\d+)名/g)].map(([, number]) => Number(number));
    const promised = [place, camp].map(
      (at, i) =>
        rewards.find((row) => row['类型|d'] === [Kind.PEOPLE, Kind.CAMPS][i] && at <= row['名称|d'])!['奖励|s'],
    );
    const sums = new Map<number, number>();
    // Both prizes may hold the same item, so counts are added up: 5_10 and 5_20 make 30 of item 5.
    for (const [id, count] of promised.flatMap((all) => all.split('|').map((one) => one.split('_').map(Number))))
      sums.set(id, (sums.get(id) ?? 0) + count);
    // What the cities have brought comes along.
    const more = items.filter(({ itemcount, itemid }) => Number(itemcount) !== sums.get(itemid));
    expect(more.every(({ itemcount, itemid }) => itemid === MERIT && Number(itemcount) > sums.get(itemid)!)).toBe(true);
    // No second letter, no points, and a place in the camp's own base.
    expect([others, page().score, page().pos]).toEqual([[], 0, War.of(who).baseOf(War.of(who).campOf(who))]);
  }
  const before = people.map((who) => lettersOf(who).length);
  for (let day = 0; day < 8; day++) {
    realm.clock.now += DAY;
    realm.tick();
  }
  expect(people.map((who) => lettersOf(who).length)).toEqual(before);
});
