import { GOLD, JADE, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { recoveredItems } from './ResRecoveryBox';

const DAY = 86_400_000;

test('what was missed yesterday comes back, half of it free and all of it for jade', (game) => {
  const { resRecovery } = SysRef;
  expect(resRecovery.haveRecovery()).toBe(false);
  game.player.did('dailyTask', 6);
  game.wait(DAY);
  expect(resRecovery.haveRecovery()).toBe(true);
  const panel = game.open(resRecovery);
  expect(panel.listItem.array.map(({ nTotal, tpl }) => [tpl.name, nTotal])).toEqual([['疾巡', 1]]);
  const [gold, jade] = [GOLD, JADE].map((item) => game.player.count(item));
  const [whole] = recoveredItems({ ...panel.listItem.array[0], type: 1 });
  game.tap(panel.listItem.cells[0], 'btnGet');
  game.wait(600);
  game.closeRewards();
  expect([game.player.count(GOLD) - gold, resRecovery.haveRecovery()]).toEqual([Math.floor(whole.dwCount / 2), false]);
  // The page stays until the player goes.
  expect(resRecovery.isOpen).toBe(true);

  game.wait(DAY);
  const again = game.open(resRecovery);
  again.tabRecoveryType.selectedIndex = 1;
  game.wait(100);
  game.tap(again.listItem.cells[1], 'btnGet');
  game.wait(600);
  expect(jade - game.player.count(JADE)).toBe(5);
});

test('who was away yesterday missed all of it, whatever they did before', (game) => {
  game.player.did('dailyTask', 6);
  game.sleep(2 * DAY);
  game.wait(2000);
  expect(game.open(SysRef.resRecovery).listItem.array.map(({ nTotal }) => nTotal)).toEqual([1, 6]);
});

test('half of an odd count is rounded down, and nothing stays nothing', (_game) => {
  const counts = (item: string, type: number) => recoveredItems({ item, type }).map(({ dwCount }) => dwCount);
  expect([counts('701001_5', 0), counts('701001_5', 1), counts('0_0', 0), counts('', 1)]).toEqual([[2], [5], [], []]);
});

test('gifts for time in the game that were earned and not claimed come by mail', (game) => {
  const { player } = game;
  game.wait(320_000);
  SysRef.sendRpcNotice('28.45', { prizeindex: 1 });
  game.sleep(DAY);
  game.wait(1000);
  const gifts = postOf(player)
    .of(player)
    .filter(({ from }) => from?.includes('潮信'))
    .flatMap(({ items }) => items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`));
  expect(gifts).toContain('701013_2400');
  expect(gifts).not.toContain('207005_1');
});

test('a tap on the gift at the player’s feet takes it', (game) => {
  game.wait(125_000);
  const { near } = game.open(SysRef.onlineRwdManager);
  game.tap(near);
  game.closeRewards();
  expect([game.sent('28.45'), near.visible]).toEqual([[{ prizeindex: 1 }], false]);
});
