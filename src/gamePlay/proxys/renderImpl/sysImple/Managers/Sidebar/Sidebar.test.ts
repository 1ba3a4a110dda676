/*
 * Plays the sidebar reward through: the first tap only leads to the sidebar, and after the return
 * the same button claims.
 */
import { EventBridge, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

test('who has come in from the sidebar gets its reward once', (game) => {
  const pf = PfApi.getMe();
  const went: string[] = [];
  Object.assign(pf, { canAddSideBar: 1, navigateToScene: (scene = 'sidebar') => went.push(scene) });
  const panel = game.open(SysRef.sidebarManager);
  game.tap(panel.btnDone);
  expect([went, game.sent('2.204')]).toEqual([['sidebar'], []]);
  // Stands for the host's word that the player came in from the sidebar; the event makes the panel
  // read it.
  Object.defineProperty(pf, 'sideBarAdded', { value: true });
  EventBridge.getMe().emit('sceneChange');
  expect([panel.btnDone.label, panel.imgTips.visible]).toEqual(['领取', true]);
  game.tap(panel.btnDone);
  game.wait(500);
  expect([SysRef.sidebarManager.GotAwd, SysRef.sidebarManager.directlyOpen()]).toEqual([true, false]);
});
