/*
 * Checks that an invitation is counted on the player's return, not at the moment of sharing, and
 * that it survives a restart.
 */
import { CardTool, EventBridge, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

const hostShares = () => Object.assign(PfApi.getMe(), { canShare: true, shareGame: () => true });

test('invitations count when the player comes back, five a day', (game) => {
  hostShares();
  const panel = game.open(SysRef.wechatShareManager);
  const invite = () => {
    SysRef.wechatShareManager.share();
    EventBridge.getMe().emit('sceneChange');
    game.wait(100);
  };
  // Company makes all heroes stronger, for the client and the server alike.
  const [hero] = CardTool.getCards();
  // Kept from before the invitation, to prove that the hero's power rises and matches the server's
  // figure.
  const power = hero.Cp;
  invite();
  expect([hero.Cp > power, hero.Cp]).toEqual([true, game.player.powerOf(hero.OnlyID)]);
  expect(panel.listGoal.array.map(({ canGet }) => canGet)).toEqual([true, false, false]);
  game.tap(panel.listGoal.cells[0], 'get');
  game.wait(100);
  expect(panel.listGoal.array[0].canHas).toBe(true);
  // With the first one this makes seven invitations, yet every goal's count stops at 5 and the
  // message about the daily limit appears.
  for (let i = 0; i < 6; i++) invite();
  expect(panel.listGoal.array.map(({ count }) => count)).toEqual([5, 5, 5]);
  expect(game.messages()).toContain('今日邀请人数已达上限');
  // Tomorrow has goals of its own.
  game.wait(24 * 3_600_000);
  invite();
  expect(panel.listGoal.array.map(({ canGet, canHas }) => canGet && !canHas)).toEqual([true, false, false]);
});

test('an invitation counts also when the host has closed the game meanwhile', async (game) => {
  hostShares();
  SysRef.wechatShareManager.share();
  // The game goes down after sharing and before the return, so the count must come from what
  // outlived the restart.
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(1000);
  EventBridge.getMe().emit('sceneChange');
  game.wait(1000);
  expect(SysRef.vipServiceManager.totalShareNum).toBe(1);
});
