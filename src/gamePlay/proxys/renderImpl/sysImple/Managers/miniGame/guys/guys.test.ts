/*
 * Plays the road of guysManager through its window: all but the last test open a road, let game
 * time pass in slices and read life, labels or places back. The crowd is steered by setting
 * boxModel.x, and finish carries a run to its end. The last test leaves the window alone and sends
 * its claims straight to the server.
 */
import { ItemGetPanel, SysRef, UIStage } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { SideGame } from '../SideGame';
import { GuyRotteTip } from './GuyRotteTip';
import { GuysFailPanel } from './GuysFailPanel';

/** A road that the left gates lose. */
const LOST = 4;

/** Until it ends; the arrow is stopped on the way. */
const finish = (game: Game): void => {
  // Gives up after 90 slices of a second, so a run that never ends fails the checks after it
  // instead of hanging the test. An open arrow panel is tapped away before each slice, or the run
  // would not get on.
  const { boxWin } = game.shown(SysRef.guysManager);
  for (let waited = 0; waited < 90 && !GuysFailPanel.getMe().isOpen && !boxWin.visible; waited++) {
    if (GuyRotteTip.getMe().isOpen) game.tap(game.shown(GuyRotteTip.getMe()).imgMask);
    game.wait(1000);
  }
};

test('a crowd grows at the gates over its lane, and the next road follows', (game) => {
  SysRef.guysManager.open(1);
  const road = game.shown(SysRef.guysManager);
  const { boxModel } = road;
  boxModel.x = 600;
  game.wait(6500);
  expect([boxModel.dataSource?.hp, road.labAtk.text]).toEqual([45, '攻击 1']);
  boxModel.x = 150;
  finish(game);
  game.wait(300);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.receive('7.16', { curroundindex: 5 });
  game.tap(road.btnNext);
  expect([road.labStage.text, road.boxWin.visible]).toEqual(['第2程', false]);
});

test('who leaves as soon as the boss has fallen has won', (game) => {
  SysRef.guysManager.open(1);
  const { boxModel, boxMons } = game.shown(SysRef.guysManager);
  boxModel.x = 600;
  game.wait(6500);
  boxModel.x = 150;
  // A hidden boxMons counts only once its data has a max; hidden alone, it would end the loop
  // before a foe has been set.
  const isDone = (): boolean => !!boxMons.dataSource?.max && !boxMons.visible;
  // The same 90 seconds as in finish, but in slices of 100 ms: the window has to close right after
  // the fall, before the run goes on to its own end.
  for (let waited = 0; waited < 900 && !isDone(); waited++) {
    if (GuyRotteTip.getMe().isOpen) game.tap(game.shown(GuyRotteTip.getMe()).imgMask);
    game.wait(100);
  }
  SysRef.guysManager.closeMe();
  game.wait(100);
  // Exactly one entry: closing the window must neither lose the claim nor send it twice.
  expect(game.sent('120.1').map(({ level }) => level)).toEqual([1]);
});

test('who never chooses loses, and begins anew', (game) => {
  SysRef.guysManager.open(LOST);
  const { boxModel } = game.shown(SysRef.guysManager);
  boxModel.x = 120;
  const before = boxModel.dataSource?.hp;
  finish(game);
  game.tap(game.shown(GuysFailPanel.getMe()).btnAgain);
  expect([boxModel.dataSource?.hp, GuysFailPanel.getMe().isOpen]).toEqual([before, false]);
});

test('Escape leaves no run standing still', (game) => {
  SysRef.guysManager.open(1);
  const { boxModel } = game.shown(SysRef.guysManager);
  boxModel.x = 150;
  const life = () => boxModel.dataSource?.hp ?? 0;
  for (let waited = 0; waited < 90 && !GuyRotteTip.getMe().isOpen; waited++) game.wait(1000);
  const before = life();
  // Closing the panel this way must settle it as well: life is higher at once, with no wait in
  // between.
  UIStage.getMe().closeUIInStack();
  expect([GuyRotteTip.getMe().isOpen, life() > before]).toEqual([false, true]);

  SysRef.guysManager.open(LOST);
  boxModel.x = 120;
  finish(game);
  expect(GuysFailPanel.getMe().isOpen).toBe(true);
  // The stack gives up only the fail panel. The road stays open, and life above 0 shows that a new
  // run has begun.
  UIStage.getMe().closeUIInStack();
  expect([GuysFailPanel.getMe().isOpen, SysRef.guysManager.isOpen, life() > 0]).toEqual([false, true, true]);
});

test('a run that stands still goes on where it was', (game) => {
  SysRef.guysManager.open(1);
  const { boxOpt } = game.shown(SysRef.guysManager);
  SysRef.guysManager.pause();
  // Taken after pause, so it is the place where the run stands: the same 2 seconds later, and
  // larger half a second after resume.
  const { y } = boxOpt;
  game.wait(2000);
  expect(boxOpt.y).toBe(y);
  SysRef.guysManager.resume();
  game.wait(500);
  expect(boxOpt.y).toBeGreaterThan(y);
});

test('a road that was won sooner than its gates come brings nothing', (game) => {
  const claim = (level: number): boolean => {
    SysRef.sendRpcNotice('120.1', { game: SideGame.ROADS, level });
    game.wait(500);
    const isGiven = ItemGetPanel.getMe().isOpen;
    // Closed again, or the next claim would find the panel of this one still open.
    game.closeRewards();
    return isGiven;
  };
  game.player.did('stagePass', 9);
  game.wait(10_000);
  const soon = claim(1);
  game.wait(30_000);
  // Calls in an array run from left to right: road 1 is claimed again about 40 seconds in and
  // counts, then road 2 half a second later, which is too soon.
  expect([soon, claim(1), claim(2)]).toEqual([false, true, false]);
});
