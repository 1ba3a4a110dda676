/*
 * Plays a purchase from the shop page to the delivered items, choosing from two pools on the way.
 */
import { ActivityType, SysRef } from '#game';
import { expect, test } from '#test';
import { OptBoxTip } from './OptBoxTip';

const PACK = 65136001;
const BOOKS = 206009;

test('what is chosen of each pool is what the pack holds', (game) => {
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 19);
  const panel = game.shown(SysRef.optBoxManager);
  const index = panel.listGift.array.findIndex(({ tpl }) => tpl.id === PACK);
  // With nothing chosen yet, buying opens the tip at the first pool instead of paying.
  game.tap(panel.listGift.cells[index], 'btnMoney');
  const tip = game.shown(OptBoxTip.getMe());
  game.tap(tip.listItem2.cells[1]);
  game.tap(tip.btnGet);
  game.tap(tip.listItem2.cells[0]);
  game.tap(tip.btnGet);
  // Stored from 1: the second cell gives 2, the first gives 1.
  expect(SysRef.optBoxManager.getVal(PACK)).toEqual([2, 1]);
  const before = game.player.count(BOOKS);
  game.player.paid(PACK, SysRef.optBoxManager.getVal(PACK).join('_'));
  game.wait(200);
  expect(game.player.count(BOOKS) - before).toBe(20);
});
