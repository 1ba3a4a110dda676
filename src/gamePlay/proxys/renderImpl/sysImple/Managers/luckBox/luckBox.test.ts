import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { filledBar, stepsOf, untilNextCheck } from './luckBoxRules';

const HOUR = 3_600_000;
const PRICE = 67018301;

test('it comes and goes by the hour', () => {
  const waits = [8, 12, 23.5].map((hour) => untilNextCheck(hour * HOUR, 10, 22) - 500);
  expect(waits.map((wait) => wait / HOUR)).toEqual([2, 10, 10.5]);
});

test('gifts follow for the first, the third and the fifth box', () => {
  const needs = [1, 3, 5];
  const states = stepsOf(needs, 4, 1).map(({ isDue, isGot }) => [isDue, isGot]);
  expect(states).toEqual([
    [false, true],
    [true, false],
    [false, false],
  ]);
  const places = [100, 200, 300];
  expect([0, 1, 2, 4, 9].map((taken) => filledBar(needs, taken, places, 400))).toEqual([0, 0.25, 0.37, 0.62, 0.75]);
});

test('a box opens, and all of it is taken: first for free, the next day for its price', (game) => {
  const { luckBoxManager: manager } = SysRef;
  const { player } = game;
  const toNoon = (): void => game.wait((player.beginOf(player.today + 1) + 12 * 3600 - player.now) * 1000);
  toNoon();
  let box = game.open(manager);
  const collect = (): number => {
    game.wait(300);
    const got = game.shown(ItemGetPanel.getMe()).listItem.array.length;
    game.closeRewards();
    return got;
  };
  const open = (): void => {
    game.tap(box.boxChest);
    game.messages();
    game.tap(box.btnGet);
    expect(game.messages()).toEqual(['请稍候']);
    game.wait(6000);
    expect(box.itemArray.array.filter(({ dwBaseId }) => dwBaseId)).toHaveLength(5);
  };
  expect([box.btnGet.label, box.btnBuy.disabled]).toEqual(['开启宝箱', true]);
  open();
  expect(box.btnGet.label).toBe('领取');
  game.tap(box.btnGet);
  expect(collect()).toBeGreaterThanOrEqual(5);
  expect([box.btnGet.label, box.btnGet.disabled, box.btnRwd0.visible]).toEqual(['已领取', true, true]);
  game.tap(box.btnRwd0);
  expect([collect(), box.btnRwd0.visible]).toEqual([2, false]);

  toNoon();
  box = game.open(manager);
  open();
  expect([box.btnGet.label, box.btnGet.disabled, box.btnBuy.priceLabel]).toEqual(['明天再来', true, '6元']);
  game.tap(box.btnBuy);
  game.wait(300);
  expect(game.sent('2.85')).toHaveLength(1);
  player.paid(PRICE);
  expect(collect()).toBeGreaterThanOrEqual(5);
  game.wait(11 * HOUR);
  expect(manager.isOpen).toBe(false);
});

test('boxes beyond the last gift count towards the next ones', (game) => {
  const { player } = game;
  const toNoon = (): void => game.wait((player.beginOf(player.today + 1) + 12 * 3600 - player.now) * 1000);
  for (let i = 0; i < 6; i++) {
    toNoon();
    player.paid(PRICE);
  }
  for (let i = 0; i < 3; i++) SysRef.sendRpcNotice('2.150');
  toNoon();
  game.closeRewards();
  const { btnRwd0, btnRwd1 } = game.open(SysRef.luckBoxManager);
  expect([btnRwd0.visible, btnRwd1.visible]).toEqual([true, false]);
});

test('who leaves while the box opens finds one box there, still shut', (game) => {
  const { luckBoxManager: manager } = SysRef;
  game.wait((game.player.beginOf(game.player.today + 1) + 12 * 3600 - game.player.now) * 1000);
  const { btnGet, manghePos } = game.open(manager);
  const { length } = manghePos.children;
  game.tap(btnGet);
  game.wait(100);
  manager.closeMe();
  game.open(manager);
  expect([manghePos.children.length, btnGet.label]).toEqual([length, '开启宝箱']);
});
