/*
 * Follows one player through several guilds and checks what a newcomer finds there and what must
 * not be gained again by moving on. Two helpers lead the role from guild to guild on a realm of
 * their own and call back while it is a member. The callbacks push one value per guild into a
 * list, which the test compares at the end.
 */
import { expect, test } from 'vitest';
import type { Role } from '#server/game/Role';
import { TestRealm } from '#test/TestRealm';
import { samples } from '../../.cache/samples';
import { postOf } from '../players/Post';
import type { Guild } from './Guild';
import { guildsOf } from './Guilds';

const NAMES = ['灯下客栈', '摆渡人家', '守灯小会'];
const MERIT = 701005;
const AUCTION = 206;
const BOSS = 'boss最大生命值|s';

/** A player who founds a guild, does something in it and leaves it again, three times. */
function wander(visit: (role: Role, realm: TestRealm) => void): void {
  const realm = new TestRealm(Object.values(samples), { start: { level: 60, deeds: {} } });
  const [role] = realm.join('守钟人');
  realm.enter(role);
  role.gain('701002_9000');
  for (const szClanName of NAMES) {
    role.answer('6.2', {
      szClanName,
      szNotice: '灯给你留着',
      bAuto: 0,
      levLimit: 0,
      scoreValLimit: 0,
      clanLev: 0,
      dwClanId: 0,
    });
    // Runs between founding and leaving, so a callback may rely on `guildsOf(role).of(role)`;
    // leaving afterwards frees the role for the next founding.
    visit(role, realm);
    role.answer('6.53', null);
  }
}

test('founding is rewarded once', () => {
  const merits: number[] = [];
  wander((role) => merits.push(role.count(MERIT)));
  // The counts are totals: 50, 50, 50 would pass, while 50, 100, 150 would mean a reward each
  // time.
  expect([merits[0] > 0, new Set(merits).size]).toEqual([true, 1]);
});

test('a guild founded in the evening has nothing to sell', () => {
  const sales: number[] = [];
  wander((role, realm) => {
    const [from] = role.row('mydb_guildhuodong_tbl', AUCTION)!['活动时间|s'].split('|').map(Number);
    // The maximum keeps the clock from going back. If the auction began at second 72000, the first
    // visit would jump to 72060, so the next two guilds are founded after its start.
    realm.clock.now = Math.max(realm.clock.now, role.beginOf(role.today) + from + 60);
    role.pass();
    sales.push(
      guildsOf(role)
        .of(role)!
        .state('market', () => ({ lots: [] as unknown[] })).lots.length,
    );
  });
  // The first stood there before the chieftain came.
  expect([sales[0] > 0, ...sales.slice(1)]).toEqual([true, 0, 0]);
});

test('the boss tower pays for a chapter once, in whichever guild', () => {
  const letters: number[] = [];
  wander((role, realm) => {
    const guild = guildsOf(role).of(role)!;
    role.answer('6.46', { battle: true });
    const tower = guild.state('tower', () => ({ lives: new Map<number, number>() }));
    // Leaves the boss a millionth of its full life before the second battle, so that one fight can
    // finish it.
    tower.lives.set(1, Number(role.table('mydb_guildboss_tbl')[0][BOSS]) / 1e6);
    role.answer('7.12', { Giveup: 0, fighttype: 0 });
    role.answer('6.46', { battle: true });
    role.answer('7.12', { Giveup: 0, fighttype: 0 });
    letters.push(
      postOf(role)
        .of(role)
        .filter(({ title }) => title === '镇钟塔奖励').length,
    );
    // A whole day goes by before the next founding, so a reward that was merely daily would send
    // another letter and raise the total above 1.
    realm.clock.now += 86_400;
    realm.tick();
  });
  expect(letters).toEqual([1, 1, 1]);
});

/** A player who goes from one guild of robots to the next, twice. */
function visitRobots(visit: (role: Role, guild: Guild) => void, second = 0): void {
  const realm = new TestRealm(Object.values(samples), { start: { level: 60, deeds: {} } });
  const [role] = realm.join('守钟人');
  realm.enter(role);
  const guilds = guildsOf(role);
  if (second) realm.clock.now = role.beginOf(role.today) + second;
  // The slice is taken once, so the two guilds stay the same even if the ranking shifts when the
  // role moves.
  for (const guild of guilds.ranking.slice(0, 2)) {
    guilds.leave(role);
    guilds.admit(guild, role);
    guild.activity = 9999;
    realm.clock.now += 60;
    role.pass();
    visit(role, guild);
  }
}

test('members have bid all evening, also where no player was', () => {
  const free: number[] = [];
  visitRobots((_, guild) => {
    const { lots } = guild.state('market', () => ({ lots: [] as { bidder: unknown }[] }));
    free.push(lots.filter(({ bidder }) => !bidder).length);
  }, 77_000);
  expect(free.every((count) => count < 3)).toBe(true);
});

test('a player hunts with one guild at a time', () => {
  const fights: number[] = [];
  visitRobots((role, guild) => {
    const { open } = guild.state('woods', () => ({ open: -1 }));
    role.answer('6.129', { nParm: open, ntype: 4 });
    role.answer('7.12', { Giveup: 0, fighttype: 0 });
    fights.push(role.lastFights.length);
  });
  expect(fights).toEqual([1, 1]);
});

test('whoever has bid in one guild buys nothing in the next one that evening', () => {
  const realm = new TestRealm(Object.values(samples), { start: { level: 60, deeds: {} } });
  const [role, friend] = realm.join('守钟人', '灯下客');
  const guilds = guildsOf(role);
  // Both guilds are founded before the clock moves to the auction, since one founded too late
  // would have no goods that evening.
  const own = [guilds.found(role, NAMES[0], ''), guilds.found(friend, NAMES[1], '')];
  for (const each of [role, friend]) realm.enter(each);
  const [from] = role.row('mydb_guildhuodong_tbl', AUCTION)!['活动时间|s'].split('|').map(Number);
  realm.clock.now = role.beginOf(role.today) + from + 5;
  realm.tick();
  role.gain('701002_9000');
  const buyer = { platID: 1, zoneID: 1, playerID: role.id, nickName: new Uint8Array() };
  const paid = own.map((guild) => {
    // The first round finds the role in its own guild and changes nothing; the second moves it to
    // the friend's.
    if (guilds.of(role) !== guild) guilds.leave(role);
    if (!guilds.of(role)) guilds.admit(guild, role);
    const [lot] = guild.state('market', () => ({ lots: [] as { id: number; fullPrice: number }[] })).lots;
    const jade = role.count(701002);
    role.answer('6.143', { clanID: guild.id, itemOnlyID: lot.id, newPrice: lot.fullPrice, status: 2, ...buyer });
    // Jade drops only if the purchase went through, so a refused bid yields false.
    return jade > role.count(701002);
  });
  expect(paid).toEqual([true, false]);
});
