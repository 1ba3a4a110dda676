/*
 * Runs an older server beside a younger one that is tied to it, steps the clock through the
 * newcomer's first week and gathers which contest letters reach each of two players. The newcomer
 * must get none of the listed titles and the veteran both, so a contest goes by the age of the
 * oldest server, while joining it depends on a player's own.
 */
import { expect, test } from 'vitest';
import crossChapionship from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/crossChapionship/crossChapionship.sample';
import { GradeSeasons } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/gradeArena/GradeSeasons';
import gradeArena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/gradeArena/gradeArena.sample';
import wargod from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/wargod/tournament.sample';
import { BEGINS, DAYS } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/wargod/tournamentRules';
import { TestRealm } from '#test/TestRealm';
import { postOf } from '../players/Post';
import { seasonOf } from './Season';

const DAY = 86_400;
/** Letters of two contests that are closed in a server's first week. */
const TITLES = ['跨泽夺魁奖励', '武神会选拔'];
const WEEK = 7;

test('contests between servers are as old as the oldest, and players join once their own is old enough', () => {
  const samples = [crossChapionship, gradeArena, wargod];
  const [clock] = new TestRealm([]).join('钟守');
  const old = new TestRealm(samples);
  // The tournament begins in two days.
  old.clock.now = seasonOf(clock, DAYS).begin + (DAYS - 2) * DAY + clock.setting(BEGINS[0]);
  const young = new TestRealm(samples, { opensToday: true }, old);
  // Whoever comes first brings the contests on for all.
  const roles = [...young.join('新守'), ...old.join('老守')];
  const [newcomer, veteran] = roles;
  expect(GradeSeasons.of(veteran).index).toBe(1);
  young.enter(newcomer);
  old.enter(veteran);
  // Sets, because a letter that stays in the post is read again on later passes, two for each day.
  const inFirstWeek = roles.map(() => new Set<string>());
  // Only the old realm's clock is moved; the loop ends because the newcomer's serverDay follows it
  // past 7.
  for (; newcomer.serverDay <= WEEK; old.clock.now += DAY / 2) {
    for (const realm of [young, old]) realm.tick();
    for (const [i, role] of roles.entries())
      for (const { title } of postOf(role).of(role)) if (TITLES.includes(title)) inFirstWeek[i].add(title);
  }
  expect(inFirstWeek).toEqual([new Set(), new Set(TITLES)]);
});
