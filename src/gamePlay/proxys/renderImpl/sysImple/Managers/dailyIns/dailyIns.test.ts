/*
 * Plays the daily dungeon window from outside: each test opens it through SysRef, taps its buttons
 * and reads back what the panel shows, what was sent and what the player owns. The first follows
 * one difficulty from challenge to free sweep and over midnight. The second forces defeats to walk
 * through the failure panel, and the third fakes the player's level to meet a difficulty that is
 * still shut.
 */
import { vi } from 'vitest';
import { ChlgFailPanel, ItemGetPanel, MyLogicData, SysRef } from '#game';
import { expect, test } from '#test';
import { DailyInsTpl } from './DailyInsTpl';

const DAY = 24 * 3_600_000;

test('a difficulty is won once; the highest is swept for free, until the next day', (game) => {
  const { dailyInsManager } = SysRef;
  const panel = game.open(dailyInsManager);
  expect([panel.btnFree.disabled, panel.listIns.array.map(({ next }) => next)]).toEqual([
    true,
    [true, false, false, false, false],
  ]);
  game.tap(panel.btnChlg);
  game.endBattle();
  game.shown(dailyInsManager);
  expect(panel.listIns.array[0].pass).toBe(true);
  const gold = game.player.count(701001);
  game.tap(panel.btnFree);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  expect([game.player.count(701001) - gold, panel.btnFree.disabled]).toEqual([2 * 9400, true]);
  game.wait(DAY);
  game.open(dailyInsManager);
  expect([panel.btnFree.disabled, panel.listIns.array[0].pass]).toEqual([false, true]);
});

test('after a defeat the line-up and the next try are a tap away, and no try is lost', (game) => {
  const { cardFormatManager, dailyInsManager } = SysRef;
  const { player } = game;
  // Bound before the spy takes the method's place, so the mock can run the real fight and overturn
  // just its win; calling player.fight inside it would recurse without end.
  const fight = player.fight.bind(player);
  vi.spyOn(player, 'fight').mockImplementation((...terms) => ({ ...fight(...terms), win: false }));
  game.tap(game.open(dailyInsManager).btnChlg);
  const lose = () => {
    game.wait(3000);
    SysRef.dailyInsField.checkFinishChlg();
    return game.shown(ChlgFailPanel.getMe());
  };
  game.tap(lose().btnAgain);
  game.tap(lose().btnFormat);
  game.tap(game.shown(cardFormatManager).btnSave);
  // One send each for the challenge button, for the retry, and for saving the line-up, which
  // starts the fight again.
  expect(game.sent('7.18')).toEqual(Array.from({ length: 3 }, () => ({ nType: 1, nLevel: 1, num: 1 })));
  game.tap(lose().btnDone);
  game.shown(dailyInsManager);
  expect(dailyInsManager.leftToday).toMatchObject({ left: 10 });
});

test('a difficulty that waits for a level says so on its button, and no dot calls there', (game) => {
  const { dailyInsManager } = SysRef;
  const next = DailyInsTpl.ofType(DailyInsTpl.types[0].type)[5];
  // One level short of what the sixth difficulty asks, while the message below reports the one
  // before it as reached, so the level alone holds it back.
  vi.spyOn(MyLogicData, 'getLevel').mockReturnValue(next.enterLev - 1);
  game.receive('7.17', { datas: [{ nType: next.type, nLevel: next.diff - 1, nFree: 0, nBuy: 0 }] });
  const { btnChlg, imgTipAll } = game.open(dailyInsManager);
  expect([btnChlg.disabled, btnChlg.label, imgTipAll.visible]).toEqual([true, `达到${next.enterLev}级开放`, false]);
});
