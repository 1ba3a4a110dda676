import { expect, test } from 'vitest';
import { EmClanRet } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/EmClanRet';
import { TestRealm } from '#test/TestRealm';
import { Realm } from '../game/Realm';
import type { Role } from '../game/Role';
import { readRules } from '../host/readSources';
import { Position } from './Guild';
import { guildsOf } from './Guilds';
import { summaryOf } from './messages';

const rules = readRules();
const NOON = Date.UTC(2025, 0, 1, 4) / 1000;

/** Players of one server who have no samples; the first has founded a guild that asks. */
function start(...names: readonly string[]) {
  const realm = new TestRealm([], { start: { like: 30 } });
  const players = realm.join('甲守', ...names);
  const guilds = guildsOf(players[0]);
  const guild = guilds.found(players[0], '灯下客', '');
  guild.rule = { asks: true, level: 0, power: 0 };
  return { clock: realm.clock, guild, guilds, players };
}

test('two officers who accept the same applicant get one member', () => {
  const { guild, guilds, players } = start('乙守', '丙守');
  const [master, vice, guest] = players;
  guilds.admit(guild, vice, Position.VICE);
  expect(guilds.applications.apply(guest, guild.id)).toBe(EmClanRet.EmClanRet_EC_APPLY_ISSUED_SUCC);
  expect([master, vice].map((officer) => guilds.applications.decide(officer, guest.id, true))).toEqual([0, 0]);
  expect([guild.members.size, guild.applicants.size]).toEqual([3, 0]);
});

test('guilds carry the mark of their own server', () => {
  const realm = new Realm({ rules, samples: [], now: () => NOON }, { id: 2, name: '九山' });
  const guilds = guildsOf(realm.accounts.create('甲守', '甲守') as Role);
  expect(new Set(guilds.ranking.map((guild) => summaryOf(guilds, guild).zoneid))).toEqual(new Set([2]));
});

test('whoever joins one guild is on the list of no other', () => {
  const { guild, guilds, players } = start('乙守');
  const [, guest] = players;
  const open = [...guilds.all.values()].find(({ rule }) => !rule.asks)!;
  guilds.applications.apply(guest, guild.id);
  guilds.applications.apply(guest, open.id);
  expect([guilds.of(guest), guild.applicants.size]).toEqual([open, 0]);
  expect(guilds.applications.decide(players[0], guest.id, true)).toBe(EmClanRet.EmClanRet_EC_ADD_OTHER);
});

test('rights end with the position', () => {
  const { guild, guilds, players } = start('乙守', '丙守');
  const [master, vice, member] = players;
  guilds.admit(guild, vice);
  guilds.admit(guild, member);
  expect(guilds.expel(vice, member.id)).toBe(EmClanRet.EmClanRet_EC_CANT_KICK_OUT_POWER);
  expect(guilds.promote(master, vice.id, Position.VICE)).toBe(EmClanRet.EmClanRet_EC_CHANGE_POWER_SUCC);
  expect(guilds.changeNotice(vice, '喝茶')).toBe(EmClanRet.EmClanRet_EC_NOTICE_SUCC);
  guilds.promote(master, vice.id, Position.MEMBER);
  expect([
    guilds.changeNotice(vice, '喝酒'),
    guilds.expel(vice, member.id),
    guilds.dissolve(vice),
    guilds.promote(vice, member.id, Position.VICE),
    guilds.applications.decide(vice, 1, true),
  ]).toEqual([
    EmClanRet.EmClanRet_EC_NOTICE_POWER,
    EmClanRet.EmClanRet_EC_CANT_KICK_OUT_POWER,
    EmClanRet.EmClanRet_EC_DISPOSE_POWER,
    EmClanRet.EmClanRet_EC_CANT_CHANGE_PWOER,
    EmClanRet.EmClanRet_EC_ADD_MEMBER_POWER,
  ]);
  expect(guild.notice).toBe('喝茶');
});

test('a guild always has one master, until its last member leaves', () => {
  const { guild, guilds, players } = start('乙守', '丙守');
  const [master, vice, member] = players;
  guilds.admit(guild, member);
  guilds.admit(guild, vice, Position.VICE);
  const masters = () =>
    [...guild.members.values()].filter(({ position }) => position === Position.MASTER).map(({ id }) => id);
  guilds.promote(master, vice.id, Position.MASTER);
  expect([masters(), guild.member(master.id)?.position]).toEqual([[`${vice.id}`], Position.VICE]);
  guilds.leave(vice);
  expect(masters()).toEqual([`${master.id}`]);
  guilds.leave(master);
  guilds.leave(member);
  expect([guilds.all.has(guild.id), guilds.of(member)]).toEqual([false, undefined]);
});

test('a player whose friend gives up the guild leads it, whatever its robots have given or become', () => {
  const { guild, guilds, players } = start('乙守');
  const [master, mate] = players;
  const [robot] = master.robots.filter((each) => !guilds.of(each));
  guilds.admit(guild, robot, Position.VICE);
  guilds.admit(guild, mate);
  guild.contribute(guild.member(robot.id)!, 100, 0);
  guilds.leave(master);
  expect(guild.master?.id).toBe(`${mate.id}`);
});

test('a master who doesn’t come back makes room for who does, and applicants don’t wait for ever', () => {
  const { clock, guild, guilds, players } = start('乙守', '丙守');
  const [master, mate, guest] = players;
  const here = new Set([master]);
  for (const player of players) Object.defineProperty(player, 'isOnline', { get: () => here.has(player) });
  const live = (days: number, ...there: readonly Role[]) => {
    here.clear();
    for (const player of there) here.add(player);
    for (let i = 0; i < days; i++) {
      clock.now += 86_400;
      guilds.goOn();
    }
  };
  live(1, master);
  guilds.applications.apply(mate, guild.id);
  live(6, mate);
  expect(guilds.of(mate)).toBe(undefined);
  live(2, mate);
  expect([guild.master?.id, guild.member(master.id)?.position]).toEqual([`${mate.id}`, Position.VICE]);
  guilds.applications.apply(guest, guild.id);
  expect(guilds.applications.decide(mate, guest.id, true)).toBe(0);
  // Who still comes keeps the place.
  live(9, mate, master);
  expect(guild.master?.id).toBe(`${mate.id}`);
});

test('robots leave places to the friends of who has founded a guild', () => {
  const { clock, guild, guilds, players } = start('乙守', '丙守', '丁守');
  guild.rule = { asks: false, level: 0, power: 0 };
  for (let i = 0; i < 500; i++) {
    clock.now += 600;
    guilds.goOn();
  }
  const codes = players.slice(1).map((friend) => guilds.applications.apply(friend, guild.id));
  expect([guild.members.size > 10, codes]).toEqual([true, [0, 0, 0]]);
});

test('robots run guilds of their own, let players in and come to theirs', () => {
  const { clock, guild, guilds, players } = start('乙守');
  const home = guilds.ranking.find(({ rule }) => rule.asks)!;
  const funds = home.funds;
  guilds.applications.apply(players[1], home.id);
  guild.rule = { asks: false, level: 0, power: 0 };
  for (let i = 0; i < 86400; i += 600) {
    clock.now += 600;
    guilds.goOn();
  }
  expect([guilds.of(players[1]), home.funds > funds, guild.members.size > 5]).toEqual([home, true, true]);
  expect(home.events.length).toBeGreaterThan(5);
});

test('a master ends no guild that others play in', () => {
  const { guild, guilds, players } = start('乙守');
  const [master, mate] = players;
  guilds.admit(guild, mate);
  expect([guilds.dissolve(master), guilds.of(mate)]).toEqual([EmClanRet.EmClanRet_EC_DISPOSE_POWER, guild]);
  guilds.leave(mate);
  expect([guilds.dissolve(master), guilds.of(master)]).toEqual([0, undefined]);
});
