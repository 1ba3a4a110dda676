/*
 * Plays the feature through its pages, from the tap on a door or a boss to what the lists, labels
 * and post then show. Time moves only by game.wait, which lets the tests cross the fall and the
 * return of a boss.
 */
import { ChlgRwdPanel, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { CSBossRankTip } from './CSBossRankTip';

test('doors to the modes among players lead to those that are open', (game) => {
  const { listRifts } = game.open(SysRef.csManager);
  expect(listRifts.array.slice(0, 3).map(({ listRank }) => listRank)).toEqual([1, 2, 3]);
  game.tap(listRifts.cells[0]);
  game.shown(SysRef.arenaManager);
});

test('a boss of all servers remembers who has hurt it, and comes back after its fall', (game) => {
  const page = game.open(SysRef.csBossManager);
  page.listBoss.scrollTo(0);
  game.tap(page.listBoss.cells[0]);
  expect([page.labName.text, page.btnChlg.disabled, page.labHP.text]).toEqual(['载舟老鼋', false, '100%']);
  game.tap(page.btnChlg);
  SysRef.csBossField.checkFinishChlg();
  game.shown(ChlgRwdPanel.getMe());
  ChlgRwdPanel.getMe().closeMe();
  const again = game.shown(SysRef.csBossManager);
  expect(again.labChlgTime.text).toBe('还可挑战2次');
  // The list goes by harm, so the first place means that the player has done more than the robots
  // so far.
  expect(again.listDmg.array[0]).toMatchObject({ name: game.player.name });
  game.tap(again.btnDetail);
  expect(game.shown(CSBossRankTip.getMe()).boxMy.dataSource).toMatchObject({ rank: 1 });
  CSBossRankTip.getMe().closeMe();

  // The other servers alone wear a boss down in six hours, so it has fallen by now at the latest,
  // and the player's share has come by post.
  game.wait(6 * 3_600_000);
  expect(postOf(game.player).of(game.player).at(-1)).toMatchObject({ title: '跨泽首领' });
  SysRef.csBossManager.closeMe();
  const later = game.open(SysRef.csBossManager);
  expect([later.btnChlg.disabled, later.timeBox.visible]).toEqual([true, true]);
  // The page stays open during this wait: it must free the button and hide the countdown by
  // itself.
  game.wait(2.01 * 3_600_000);
  expect([later.btnChlg.disabled, later.timeBox.visible]).toEqual([false, false]);
});

test('bosses fall and come back also while nobody looks', (game) => {
  // More than three times the six hours that a boss can last, so one that stands now has fallen
  // and returned.
  game.wait(20 * 3_600_000);
  const { listBoss } = game.open(SysRef.csBossManager);
  expect(listBoss.array.some(({ kill }) => !kill)).toBe(true);
});
