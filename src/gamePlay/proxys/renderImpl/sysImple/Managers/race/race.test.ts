/*
 * Plays the towers through the client's panels against the sample server: a win with a sweep, a
 * defeat, and the ranking around midnight. openCamp first moves the clock to a day with an open
 * tower, so the outcome doesn't hang on the weekday of the start. A battle is ended by waiting and
 * then calling checkFinishChlg, and tries and messages are compared afterwards.
 */
import { ChlgFailPanel, ChlgRwdPanel, ItemGetPanel, SysRef } from '#game';
import { placeOf, ranked } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { lineUp } from '#test/lineUp';
import { RaceTowerFormat } from './RaceTowerFormat';
import { RACE_RANKING, RACE_TEAM, RaceAsk } from './raceTower';

/**
 * In milliseconds, as game.wait takes them; the player's clock counts in seconds.
 */
const DAY = 24 * 3_600_000;
/** Of the war pass. */
const PASS_POINTS = 701020;
const CAMPS = [0, 1, 2, 3, 4, 5];

/** The first tower that lets somebody in today. */
const openCamp = (game: Game): number => {
  // Seven steps meet each weekday once, so finding nothing means that no tower opens all week.
  for (let days = 0; days < 7; days++) {
    const camp = CAMPS.find((race) => SysRef.raceTower.isOpenToday(race));
    if (camp !== undefined) return camp;
    game.wait(DAY);
  }
  throw new Error('No tower opens.');
};

test('a camp tower asks for heroes of its camp; three tries are free', (game) => {
  const { raceMainPanel, raceTower } = SysRef;
  const camp = openCamp(game);
  const { listTower } = game.open(raceMainPanel);
  const at = listTower.array.findIndex(({ name, closed }) => !closed && name.length === 3 && name.endsWith('族塔'));
  // Above 0 rules out both -1, when no open door has such a name, and the first door of the list.
  expect(at).toBeGreaterThan(0);
  raceTower.openRace(camp);
  const { labCount, listStage } = game.shown(raceTower);
  // Before the first win only the lowest floor is unlocked, and no try is used.
  expect([labCount.text, listStage.array.map(({ lock }) => lock)]).toEqual(['3/3', [false, true, true, true, true]]);
  game.tap(listStage.getCell(0)!, 'btnChallenge');
  const editor = game.shown(RaceTowerFormat.getMe());
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  const { listRwd } = game.shown(ChlgRwdPanel.getMe());
  game.wait(2000);
  expect(listRwd.array.some(({ dwBaseId }) => dwBaseId === PASS_POINTS)).toBe(true);
  ChlgRwdPanel.getMe().closeMe();
  game.shown(raceTower);
  // The won battle has used one of three tries, and the first floor now counts as completed.
  expect([labCount.text, listStage.array[0].com]).toEqual(['2/3', true]);
  // Others have climbed before: a floor leads to no prize of the first places.
  expect(placeOf(game.player, RACE_RANKING)).toBeGreaterThan(20);
  game.tap(listStage.getCell(0)!, 'btnSweeping');
  game.shown(ItemGetPanel.getMe());
  // A sweep takes a try like a battle and counts as a 'towerFight' too: one fight and one sweep
  // make 2.
  expect([labCount.text, game.player.done('towerFight')]).toEqual(['1/3', 2]);
});

test('a defeat costs no try', (game) => {
  const { raceTower } = SysRef;
  const camp = openCamp(game);
  const cardonlyid = 999_999;
  // A single new hero of the right camp gets past the check on camps but is too weak to win, which
  // brings about the defeat.
  const novice = game.player.table('mydb_cardobj_tbl').find((row) => row['阵营|d'] === camp)!;
  game.player.updateHero({ cardonlyid, cardid: novice['英雄ID|d'] });
  lineUp(game.player, [cardonlyid], RACE_TEAM);
  raceTower.openRace(camp);
  // Sent without opening the editor, so the line-up stays at this one hero.
  SysRef.sendRpcNotice('16.63', { querytype: RaceAsk.FIGHT, parm1: camp, parm2: 1, parm3: 1 });
  game.wait(3000);
  // The try is gone while the battle runs, and comes back only when the defeat is settled: 3, 2,
  // then 3 again.
  expect(raceTower.tries.left).toBe(2);
  SysRef.combatChlgManager.checkFinishChlg();
  game.shown(ChlgFailPanel.getMe());
  expect([raceTower.tries.left, game.messages()]).toEqual([3, ['获得征战令分×2']]);
});

test('nobody leaps ahead at midnight, when the places of the week are rewarded', (game) => {
  const { player } = game;
  const scores = () => ranked(player, RACE_RANKING)!.map(({ dwValue, guid }) => [guid, dwValue]);
  // Stops one second before midnight. With 100 seconds left it waits 99,000 ms, and the 2000 ms
  // below then cross midnight.
  game.wait(1000 * (player.beginOf(player.today + 1) - player.now - 1));
  const before = scores();
  game.wait(2000);
  expect(scores()).toEqual(before);
});
