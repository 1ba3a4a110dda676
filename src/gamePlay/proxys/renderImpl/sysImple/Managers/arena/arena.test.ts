/*
 * Plays the arena through its windows: the tests open managers, tap buttons and read labels, lists
 * and sent messages. Time is moved on by game.wait, which lets days and seasons pass within a
 * test. Expected values follow the rules of the season's classes, such as the 1000 points of a
 * beginner.
 */
import { ContestResult, RDBinder, StrTools, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { ArenaChaRecord } from './ArenaChaRecord';
import { ArenaQuery } from './ArenaCmd';
import { ArenaRankPanel } from './ArenaRankPanel';
import { ArenaTop3Panel } from './ArenaTop3Panel';
import { progressOf } from './arenaRules';

/**
 * In milliseconds, as game.wait takes them.
 */
const DAY = 24 * 3_600_000;

test('a fight moves rank and points, and can be watched again', (game) => {
  const arena = game.open(SysRef.arenaManager);
  expect([arena.labMyRank.text, arena.listChaPlayer.array.length]).toEqual(['无', 5]);
  game.tap(arena.btnFight);
  SysRef.combatChlgManager.endBattles();
  const result = game.shown(ContestResult.getMe());
  game.wait(2000);
  const [rank, points] = result.listMove.array;
  // Who has not fought yet has no place, hence null, but already counts as having the 1000 points
  // of FIRST.
  expect([rank.from, points.from, result.listBout.array.length]).toEqual([null, 1000, 1]);
  expect(points.to).not.toBe(1000);
  game.tap(result.btnClose);
  expect(game.shown(SysRef.arenaManager).labMyRank.text).toBe(`${rank.to}`);
  game.tap(arena.btnRecord);
  const { listRecord } = game.shown(ArenaChaRecord.getMe());
  expect(listRecord.array.length).toBe(1);
  game.tap(listRecord.cells[0], 'btnPlay');
  expect(SysRef.arenaField.isReplay).toBe(true);
  // Ending the replay has to lead back to the reports it was started from.
  SysRef.arenaField.checkFinishChlg();
  game.shown(ArenaChaRecord.getMe());
});

test('who is attacked while they look asks where they stand now', (game) => {
  game.open(SysRef.arenaManager);
  // Takes away what the opening has sent, so that the next look finds just the reaction to 16.21.
  game.sent('16.6');
  game.receive('16.21');
  expect(game.sent('16.6')).toMatchObject([{ querytype: ArenaQuery.INFO }]);
  // So do the reports that they read.
  game.open(ArenaChaRecord.getMe());
  game.receive('16.21');
  expect(game.sent('16.6').map(({ querytype }) => querytype)).toEqual([ArenaQuery.INFO, ArenaQuery.RECORDS]);
});

test('the best three are honoured once a day', (game) => {
  const arena = game.open(SysRef.arenaManager);
  game.tap(arena.btnWorship);
  const { btnWorship0, labWorship0 } = game.shown(ArenaTop3Panel.getMe());
  game.tap(btnWorship0);
  expect([btnWorship0.disabled, labWorship0.text]).toEqual([true, '1']);
  game.closeRewards();
  // They may still be open when the next day begins.
  game.wait(DAY);
  // Somebody else may have become the first.
  const honours = Number(labWorship0.text);
  // The new day has emptied the set of those worshipped, while the counts go on; hence one more
  // than was read a moment ago.
  game.tap(btnWorship0);
  expect([btnWorship0.disabled, Number(labWorship0.text)]).toEqual([true, honours + 1]);
});

test('days and the season end with a mail each', (game) => {
  const arena = game.open(SysRef.arenaManager);
  // Without battles to watch, the result follows the tap at once and endBattles is not needed.
  SysRef.arenaManager.skip = true;
  for (let fights = 0; fights < 5; fights++) {
    game.tap(arena.btnFight);
    game.tap(game.shown(ContestResult.getMe()).btnClose);
  }
  // Seven days reach past the end of a week's season on whatever weekday the test begins.
  for (let day = 0; day < 7; day++) game.wait(DAY);
  // Mails are told apart by their full titles, so these words must match those that ArenaSeason
  // writes.
  const titles = postOf(game.player)
    .of(game.player)
    .map(({ title }) => title);
  const count = (word: string): number => titles.filter((title) => title === `论剑台${word}奖励`).length;
  // From Wednesday to Sunday.
  expect([count('每日'), count('赛季')]).toEqual([5, 1]);
  // The chest that five fights have opened.
  expect(titles).toContain('论剑台宝箱');
  // In the new season the player has no place until they fight, and the count of fights starts
  // again from 0.
  expect([arena.labMyRank.text, SysRef.arenaManager.FightTime]).toEqual(['无', 0]);
});

test('who has fought often may skip battles in later seasons, too', (game) => {
  const LEVEL = 57;
  game.receive('2.2', { type: LEVEL, finalValue: 40 });
  const arena = game.open(SysRef.arenaManager);
  const info = SysRef.arenaManager.arenaInfo!;
  // Ten fights, then none, as when a new season begins: the right to skip must outlast the fall to
  // 0.
  for (const fighttime of [10, 0]) game.receive('16.7', { ...info, fighttime });
  // The battle has to be shown here, since its skip button is what is looked at.
  SysRef.arenaManager.skip = false;
  game.tap(arena.btnFight);
  expect(game.shown(SysRef.combatInfoManager).btnSkip.label).toBe('跳过');
});

test('the ranking tells what its places get', (game) => {
  game.tap(game.open(SysRef.arenaManager).btnRank);
  const ranks = game.shown(ArenaRankPanel.getMe());
  // The first three stand apart from the list, so it begins with the fourth.
  expect(ranks.listRank.array[0].id).toBe(4);
  ranks.tabArena.selectedIndex = 1;
  // A row covers the places after lastid up to id: place 7 belongs to [4, 10], and place 10 still
  // does.
  expect(ranks.listRwd.array.slice(3, 6).map(({ id, lastid }) => [lastid, id])).toEqual([
    [3, 4],
    [4, 10],
    [10, 20],
  ]);
});

test('an open ranking follows what others do, and stays where it is read', (game) => {
  game.tap(game.open(SysRef.arenaManager).btnRank);
  const { listRank } = game.shown(ArenaRankPanel.getMe());
  // Away from the top, so that a list thrown back to its start would give itself away by y.
  listRank.scrollTo(8);
  game.wait(200);
  const [first] = listRank.cells;
  const { y } = first.localToGlobal(0, 0);
  game.sent('16.6');
  const before = listRank.array;
  game.wait(11_000);
  expect(game.sent('16.6')).toEqual([{ querytype: ArenaQuery.RANK }]);
  // A new array proves that the rows were replaced; the unchanged y proves that the reader's view
  // did not jump.
  expect([listRank.array === before, first.localToGlobal(0, 0).y]).toEqual([false, y]);
});

test('robots of the ranking have heroes of their level that can be looked at', (game) => {
  game.tap(game.open(SysRef.arenaManager).btnRank);
  const { listRank } = game.shown(ArenaRankPanel.getMe());
  game.tap(listRank.getCell(0)!, 'imgHead');
  const { labLevel, labPower, listHero } = game.shown(SysRef.partnerPanel);
  const powers = listHero.array.map(({ display }) => Number(display?.fightscore));
  // Checked before the sum, because reduce without a first value throws on an empty list.
  expect(powers.length).toBe(6);
  expect(StrTools.getCurrencyStr(powers.reduce((sum, power) => sum + power))).toBe(labPower.text);
  game.tap(listHero.getCell(0)!);
  const { labCP, labLev } = game.shown(SysRef.cardInfo);
  // The card groups its digits, 12345 as 12,345, so the plain number has to be written the same
  // way.
  expect([labCP.text, labLev.text]).toEqual([powers[0].toLocaleString('en-US'), `${labLevel.text}级`]);
});

const boxes = [{ cnt: 5 }, { cnt: 10 }, { cnt: 20 }];
test('the bar over the boxes is as full as the way to the next one', () => {
  // With 7 fights the next box is 10, and its step is 5 long: (2 - 3 / 5) / 3, which is (1 + 0.4)
  // / 3. Exactly 10 fills two of three steps, and 21 lies past the last box.
  const shown = [0, 7, 10, 21].map((fought) => progressOf(boxes, fought));
  expect(shown).toEqual([0, (1 + 0.4) / 3, 2 / 3, null]);
});

test('nobody is invited to fight while the season rests', (game) => {
  // That of its door.
  const isLit = () => RDBinder.hasSender(SysRef.arenaManager, 15_000);
  expect(isLit()).toBe(true);
  // The time left is in seconds, the wait in milliseconds; a minute more puts the clock safely
  // into the rest.
  game.wait(1000 * (SysRef.arenaManager.arenaInfo!.lefttime + 60));
  expect(isLit()).toBe(false);
  game.wait(2 * 3_600_000);
  expect(isLit()).toBe(true);
});
