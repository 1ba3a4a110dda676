/*
 * Ticks two skip boxes, reloads the game, and expects both still ticked without another tap.
 */
import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

test('who wants to skip what moves says so once, not on each new page', async (game) => {
  const bells = game.open(SysRef.summonManager);
  game.tap(bells.checkSkip);
  // Set to false after the first tap, so that the final check shows the arena keeping its own
  // choice.
  SysRef.arenaManager.skip = false;
  SysRef.festActManager.jumpToBottomView(11, 65);
  game.tap(game.shown(SysRef.adventureAct).checkEffect);
  PfApi.getMe().reloadGame();
  await game.restart();
  expect([game.open(SysRef.summonManager).checkSkip.selected, SysRef.arenaManager.skip]).toEqual([true, false]);
  SysRef.festActManager.jumpToBottomView(11, 65);
  expect(game.shown(SysRef.adventureAct).checkEffect.selected).toBe(true);
});
