import { vi } from 'vitest';
import { JADE, NetUtils, ReChargeTpl, SysRef } from '#game';
import { expect, test } from '#test';

const POINTS = 646642;
const GIFT = 67642001;
const TEA = 67642301;
const PILLOW = 67642302;
const DAY = 24 * 3_600_000;

const WEEK = 7 * DAY;

test('whoever comes back after a week is welcomed, and nobody else', (game) => {
  const { playerRegreHY, playerRegressionManager: house, playerRegressionShop } = SysRef;
  game.sleep(WEEK - DAY);
  expect([house.isWelcome, game.player.sells(GIFT), game.player.sells(TEA)]).toEqual([false, false, false]);
  game.sleep(WEEK);
  expect(house.isWelcome).toBe(true);
  game.open(house);
  const chests = game.shown(playerRegreHY);
  expect([chests.labProRwd.text, chests.labMax.text]).toEqual(['10', '/600']);
  game.player.did('dailyTask', 18);
  game.wait(200);
  playerRegreHY.openMe();
  game.wait(200);
  expect([chests.labProRwd.text, chests.listRwd.array.map(({ canGet }) => canGet)]).toEqual([
    ...['100', [true, false, false, false, false, false]],
  ]);
  // One that isn't earned shows what is in it, the other one opens.
  game.tap(chests.listRwd.getCell(1)!, 'btnRwd');
  expect(chests.imgPreview.visible).toBe(true);
  game.tap(chests.listRwd.getCell(0)!, 'btnRwd');
  game.wait(300);
  game.closeRewards();
  expect([game.sent('28.131'), chests.listRwd.array[0].hasGet]).toEqual([[{ index: 1, type: 1 }], true]);

  game.tap(house.ui.listTab.items[2]);
  const shop = game.shown(playerRegressionShop);
  game.player.paid(TEA);
  for (let i = 0; i < 2; i++) game.player.paid(TEA);
  for (let i = 0; i < 3; i++) game.player.paid(PILLOW);
  game.wait(300);
  game.closeRewards();
  expect(shop.listRwds.array.slice(-2).map(({ tpl }) => tpl.id)).toEqual([TEA, PILLOW]);
  game.wait(15 * DAY);
  expect([house.isWelcome, house.isOpen]).toEqual([false, false]);
  // The next welcome sells everything anew.
  game.sleep(WEEK);
  expect(game.player.sells(PILLOW)).toBe(true);
});

test('their pass has tasks of its own, and sells points', (game) => {
  game.sleep(WEEK);
  const { playerRegressionManager: house, playerRegressionZL } = SysRef;
  game.open(house);
  game.tap(house.ui.listTab.items[3]);
  const pass = game.shown(playerRegressionZL);
  // The login of today was claimed by itself.
  expect(game.player.count(POINTS)).toBe(10);
  game.player.gain(`${JADE}_100`);
  game.tap(pass.btnBuyPoints);
  game.confirm();
  game.wait(300);
  game.closeRewards();
  expect(game.player.count(POINTS)).toBe(60);
  for (let i = 0; i < 5; i++) {
    game.player.gain(`${JADE}_50`);
    game.tap(pass.btnBuyPoints);
    game.confirm();
    game.wait(300);
    game.closeRewards();
  }
  expect([game.player.count(POINTS), game.messages().at(-1)]).toEqual([260, '今日购买次数已用完']);
  game.tap(pass.btnTen);
  expect(game.sent('13.62')).toMatchObject([{ type: 8 }]);
  game.closeRewards();
  game.tap(pass.tabContentType.items[1]);
  expect(pass.listTask.array.length).toBeGreaterThan(3);
});

test('operators hear of a gift that has no price', (game) => {
  const report = vi.spyOn(NetUtils, 'submitErrorInfo').mockReturnValue();
  vi.spyOn(ReChargeTpl, 'queryByID').mockReturnValue(null);
  game.sleep(WEEK);
  const { playerRegressionGift, playerRegressionManager: house } = SysRef;
  game.open(house);
  game.tap(house.ui.listTab.items[1]);
  expect(game.shown(playerRegressionGift).btnBuy.disabled).toBe(true);
  expect(report).toHaveBeenCalledWith(expect.stringContaining('PlayerRegressionGift'));
});
