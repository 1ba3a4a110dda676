import { expect, test } from 'vitest';
import chapionship from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/chapionship/chapionship.sample';
import crossChapionship from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/crossChapionship/crossChapionship.sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { postOf } from '../players/Post';
import { prizeAt } from './prizeAt';

const HOUR = 3600;
const WEEK = 7 * 24;
const RANKING = '31.104';

test('in a week players of two servers come to a place in the tournament of their own and in that of all, and get what it promises', () => {
  const samples = [chapionship, crossChapionship];
  const near = new TestRealm(samples);
  const far = new TestRealm(samples, {}, near);
  const people = [...near.join('甲守', '乙守'), ...far.join('丙守')];
  const seats = people.map((who, i) => {
    (i < 2 ? near : far).enter(who);
    return { who, ...hear(who), places: new Map<string, number>() };
  });
  const goOn = (): void => {
    near.clock.now += HOUR;
    for (const realm of [near, far]) realm.tick();
  };
  // Whoever comes in the middle of a tournament waits for the next one.
  while (people[0].today % 7 !== 4) goOn();
  for (const { who } of seats) postOf(who).deliver(who);

  const tables = {
    夺魁赛奖励: 'mydb_guanjunsaijiangli_tbl_utf8',
    跨泽夺魁奖励: 'mydb_kuaguanjiangli_tbl_utf8',
  } as const;
  for (let hour = 0; hour < WEEK; hour++) {
    goOn();
    for (const { last, places, who } of seats) {
      const fresh = postOf(who)
        .of(who)
        .filter(({ waits }) => waits);
      postOf(who).deliver(who);
      for (const { items, text, title } of fresh) {
        const place = Number(/第(\d+)名/.exec(text)![1]);
        const prize = prizeAt(who.table(tables[title as keyof typeof tables]), place);
        expect(items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|')).toBe(prize?.['奖励内容|s']);
        expect(places.has(title)).toBe(false);
        places.set(title, place);
        if (title !== '跨泽夺魁奖励') continue;
        who.answer('31.95', { nType: 4 } as never);
        const ranked = last(RANKING).rankInfos.findIndex(
          ({ ullOnlyId }: { ullOnlyId: number }) => ullOnlyId === who.id,
        );
        expect(ranked + 1).toBe(place);
      }
    }
  }
  const placesIn = (title: string) => seats.map(({ places }) => places.get(title) ?? 0);
  const [one, other, stranger] = placesIn('夺魁赛奖励');
  expect([one !== other, Math.min(one, other, stranger) > 0]).toEqual([true, true]);
  expect(new Set(placesIn('跨泽夺魁奖励')).size).toBe(3);
});
