import { SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { lineUp } from '#test/lineUp';

const HOUR = 3_600_000;

const pass = (game: Game): void => {
  game.tap(game.shown(SysRef.chlgBookManager).btnChlg);
  game.endBattle();
};

test('gates are passed in their order; who is quick finds a hidden one', (game) => {
  lineUp(game.player);
  const book = game.open(SysRef.chlgBookManager);
  expect([book.listItems.array.length, book.listItems.selectedIndex]).toEqual([6, 0]);
  for (let gate = 1; gate <= 6; gate++) pass(game);
  // One more than the round began with.
  expect([book.listItems.array.length, book.listItems.selectedIndex, book.imgHidden.visible]).toEqual([7, 6, true]);
  game.wait(3000);
  pass(game);
  expect([book.btnChlg.label, book.btnChlg.disabled]).toEqual(['已通关', true]);

  game.tap(book.btnRecs);
  const { listRecs } = game.shown(SysRef.chlgBookRecsTip);
  game.tap(listRecs.getCell(0)!, 'btnReplay');
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
  game.shown(SysRef.chlgBookManager);
});

test('a round ends, and the next one begins', (game) => {
  const first = game.open(SysRef.chlgBookManager).labRound.text;
  game.wait(25 * HOUR);
  expect(SysRef.chlgBookManager.isOpen).toBe(false);
  expect(game.open(SysRef.chlgBookManager).labRound.text).not.toBe(first);
});

test('after its last round it says that it is over, and stays closed', (game) => {
  game.player.send('9.36', { info: { itemid: 0, itemcount: 0 }, secVal: 0, logs: [], beginSec: 0 });
  game.wait(100);
  SysRef.chlgBookManager.openMe();
  expect([game.messages(), SysRef.chlgBookManager.isOpen]).toEqual([['过关斩将已结束'], false]);
});

test('a gate that was asked for twice in a row pays once', (game) => {
  lineUp(game.player);
  const jade = game.player.count(701002);
  for (const command of ['9.37', '9.37', '7.12', '7.12'] as const) SysRef.sendRpcNotice(command);
  game.wait(1000);
  expect(game.player.count(701002)).toBe(jade + 40);
});
