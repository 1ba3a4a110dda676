import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import type { Sample } from '../Answers';
import type { Role } from '../game/Role';
import { postOf } from './Post';

const DAY = 86_400;
const CLUB = '游戏圈';
const FRIENDS = '今日邀友';

const invite = (count: number) => (role: Role) => {
  for (let i = 0; i < count; i++) role.answer('28.95', { type: 101, order: 0, addtimes: 1 } as never);
};
const claim = (order: number) => (role: Role) => role.answer('28.95', { type: 101, order } as never);
const share = (role: Role) => role.answer('2.204', { operate: 1 } as never);
const like = (role: Role) => role.did('gameClub4', 3);
const film = (role: Role) => role.did('gameClub7');
const thanks = (taskid: number) => (role: Role) => role.answer('2.204', { operate: 0, taskid } as never);

/** What somebody does on a day, in a feature, and what a letter brings of it at midnight. */
test.each<readonly [string, Sample, readonly ((role: Role) => void)[], string, readonly number[]]>([
  ['nothing', samples.pfAct, [], CLUB, []],
  ['one invitation', samples.pfAct, [invite(1)], FRIENDS, [701002, 207007]],
  ['three, with one goal claimed', samples.pfAct, [invite(3), claim(1)], FRIENDS, [701002, 206006]],
  ['a share', samples.pfAct, [share], CLUB, [701002, 207007]],
  ['a share, claimed', samples.pfAct, [share, thanks(1)], CLUB, []],
  ['what the host’s club counts', samples.pfAct, [like], CLUB, [701002, 207007]],
  ['what it counts once a week', samples.pfAct, [film], CLUB, [701002, 209102]],
])('a day with %s', (_, sample, deeds, from, items) => {
  const realm = new TestRealm([sample], { start: { like: 60 } });
  const [role] = realm.join('甲守');
  realm.enter(role);
  for (const act of deeds) act(role);
  // The next day has nothing left of it.
  for (let day = 0; day < 2; day++) {
    realm.clock.now += DAY;
    realm.tick();
  }
  const letters = postOf(role)
    .of(role)
    .filter((letter) => letter.from?.includes(from));
  expect(letters.flatMap((letter) => letter.items.map(({ itemid }) => itemid))).toEqual(items);
});

test('letters that bring something wait for who is away, and then stay for two weeks', () => {
  const realm = new TestRealm([samples.mail], { start: { like: 60 } });
  const [role] = realm.join('甲守');
  const visit = () => realm.enter(role).close();
  const has = (title: string) =>
    postOf(role)
      .of(role)
      .some((letter) => letter.title === title);
  visit();
  for (let day = 0; day < 2; day++) postOf(role).send(role, { title: '奖励', text: '', items: '701002_500' });
  // What a card pays day after day lies in one.
  expect(postOf(role).of(role).at(-1)?.items).toEqual([{ itemid: 701002, itemcount: 1000 }]);
  postOf(role).send(role, { title: '求助', text: '' });
  const seen = [40, 13, 1].map((days) => {
    realm.clock.now += days * DAY;
    visit();
    return [has('奖励'), has('求助')];
  });
  expect(seen).toEqual([
    [true, false],
    [true, false],
    [false, false],
  ]);
});
