import { ItemGetPanel, RDBinder, SysRef } from '#game';
import { expect, test } from '#test';

const DAY = 24 * 3_600_000;
const JADE_CHIP = 701120;

test('a free pack is taken once a day, and lights its dot until then', (game) => {
  const { limitShopManager } = SysRef;
  const shop = game.open(limitShopManager);
  const lit = () => RDBinder.hasSender(limitShopManager, 312);
  const before = game.player.count(JADE_CHIP);
  expect(lit()).toBe(true);
  game.tap(shop.listItem.cells[0], 'btnCharge');
  expect([game.player.count(JADE_CHIP) - before, lit()]).toEqual([10, false]);
  expect(shop.listItem.array.at(-1)).toMatchObject({ nrechargeid: -4, limit: 1 });
  game.wait(DAY);
  expect(lit()).toBe(true);
});

test('who saves for a pack knows when it goes: with the month, or once the server is older', (game) => {
  SysRef.limitShopManager.openByTag('limitmonth');
  const { labTime, listItem } = game.shown(SysRef.limitShopManager);
  const first = listItem.array[0].nrechargeid;
  // The month has thirty more days.
  expect(labTime.text).toMatch(/^20天/);
  game.wait(20 * DAY);
  expect(game.open(SysRef.limitShopManager).listItem.array.map(({ nrechargeid }) => nrechargeid)).toContain(first);
  game.wait(DAY);
  expect(game.open(SysRef.limitShopManager).listItem.array.map(({ nrechargeid }) => nrechargeid)).not.toContain(first);
});

test('packs for money are paid for, delivered and counted', (game) => {
  SysRef.limitShopManager.openByTag('week');
  const shop = game.shown(SysRef.limitShopManager);
  const at = () => shop.listItem.array.findIndex(({ nrechargeid }) => nrechargeid === 64628022);
  for (let i = 0; i < 2; i++) {
    game.tap(shop.listItem.cells[at()], 'btnCharge');
    game.tap(game.shown(SysRef.testRecharge).btnConfirm);
    game.wait(2000);
    game.tap(game.shown(ItemGetPanel.getMe()).btnSure);
  }
  expect(shop.listItem.array[at()].limit).toBe(2);
  expect(shop.listItem.getCell(at())?.nodes.btnCharge.visible ?? false).toBe(false);
});
