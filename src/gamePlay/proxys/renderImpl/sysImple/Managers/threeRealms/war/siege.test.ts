import { vi } from 'vitest';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { QueueType } from '../forts/QueueType';
import { Battlefield } from './Battlefield';
import { League } from './League';
import { rulesIn } from './rulesIn';
import { Sect } from './Sect';

test('two teams that fall in the same round are both gone', ({ player }) => {
  const race = player.row('mydb_sanjiebase_tbl', 1)!;
  const sects = [1, 2].map((id) => new Sect(id, `${id}`));
  const field = new Battlefield(race, sects, player.now, rulesIn(player, 0), player);
  const [robot] = player.robots;
  const [own, foe] = [player, robot].map((person, i) => {
    const member = sects[i].member(person);
    field.muster(member, [{ power: 1000, fighters: robot.fighters }]);
    return member.teams[0];
  });
  const home = field.forts.get(own.fort)!;
  foe.fort = home.id;
  foe.queue = QueueType.QT_ATTACKER;
  foe.rests = Number.POSITIVE_INFINITY;
  home.teams = [own, foe];
  const none = new Map(
    robot.fighters.flatMap(
      ({ cardonlyid, postype }) =>
        [
          [cardonlyid, 0],
          [postype, 0],
        ] as const,
    ),
  );
  const battle = vi
    .spyOn(player, 'battle')
    .mockReturnValue({ id: 1, win: false, lives: none, foeLives: none } as never);
  field.goOn(field.opens + race['战斗时长|d'] + 1);
  expect(battle).toHaveBeenCalledOnce();
  expect([own.isDead, foe.isDead, home.teams]).toEqual([true, true, []]);
});

test('who changes guilds during a race goes on for the one that their teams stand for', ({ player }) => {
  const race = player.row('mydb_sanjiebase_tbl', 1)!;
  const sects = [new Sect(1, '1', guildsOf(player).found(player, '灯下客', '')), new Sect(2, '2')];
  const field = new Battlefield(race, sects, player.now, rulesIn(player, 0), player);
  expect(field.sectOf(player)).toBe(sects[0]);
  field.muster(sects[1].member(player), [{ power: 1000, fighters: [] }]);
  expect(field.sectOf(player)).toBe(sects[1]);
});

test('who moves to a guild in another race of the hour fights on in the first one alone', ({ player }) => {
  const league = League.of(player);
  const guild = guildsOf(player).found(player, '灯下客', '');
  const [before, now] = [2, league.openRace].map((id) => {
    const sect = new Sect(id === 2 ? 2 : guild.id, '', id === 2 ? undefined : guild);
    const field = new Battlefield(
      player.row('mydb_sanjiebase_tbl', id)!,
      [sect],
      player.now,
      rulesIn(player, 0),
      player,
    );
    Reflect.get(league, '_fields').set(id, field);
    return field;
  });
  expect(league.fieldFor(player, guild)).toBe(now);
  before.muster(before.sects[0].member(player), [{ power: 1000, fighters: [] }]);
  expect(league.fieldFor(player, guild)).toBe(before);
});

test('of guilds that are equal otherwise, those that came stand before those that stayed away', ({ player }) => {
  const race = player.row('mydb_sanjiebase_tbl', 1)!;
  const [away, here] = [1, 2].map((id) => new Sect(id, `${id}`));
  const field = new Battlefield(race, [away, here], player.now, rulesIn(player, 0), player);
  field.muster(here.member(player), [{ power: 1000, fighters: [] }]);
  expect(field.ranking).toEqual([here, away]);
});

test('heroes who have left their player count as fallen, and a team without any falls', ({ player }) => {
  const race = player.row('mydb_sanjiebase_tbl', 1)!;
  const sect = new Sect(1, '1');
  const field = new Battlefield(race, [sect], player.now, rulesIn(player, 0), player);
  const member = sect.member(player);
  const fighters = player.fighters.slice(0, 2);
  field.muster(member, [{ power: 1000, fighters }]);
  const [team] = member.teams;
  const leave = (i: number) => {
    player.removeHeroes([fighters[i].cardonlyid]);
    field.follow(member);
    return [team.life, team.isDead, field.forts.get(sect.birth)!.teams.length];
  };
  expect([leave(0), leave(1)]).toEqual([
    [0.5, false, 1],
    [0, true, 0],
  ]);
});
