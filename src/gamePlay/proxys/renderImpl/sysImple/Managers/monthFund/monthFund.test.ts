import { JADE, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

const CARD = 68826001;
const LARGE_TIER = 3;
const DAY = 86_400_000;

test('a month card pays at once and on each of its days; others come with what was paid', (game) => {
  const { monCardManager } = SysRef;
  const before = game.player.count(JADE);
  game.player.paid(CARD);
  const state = () => monCardManager.uiLoader!.view!.listCards.array.map(({ left }) => left);
  const claim = () => {
    game.closeRewards();
    game.tap(game.open(monCardManager).listCards.cells[0], 'btnGet');
    game.wait(600);
    return game.player.count(JADE) - before;
  };
  game.wait(600);
  expect([claim(), state()]).toEqual([300 + 160, [30, 0, 30, 0, 0, 0]]);
  game.wait(DAY);
  expect(claim()).toBe(300 + 2 * 160);
  game.player.paid(LARGE_TIER);
  game.wait(100);
  expect(state()).toEqual([29, 0, 29, 30, 0, 0]);
  // The last one that waits comes into sight.
  for (const type of [1, 101]) SysRef.sendRpcNotice('13.20', { type });
  game.wait(600);
  game.closeRewards();
  expect(game.open(monCardManager).listCards.getCell(3)).not.toBeNull();
  game.sleep(30 * DAY);
  game.open(monCardManager);
  expect(state()).toEqual([0, 0, 0, 0, 0, 0]);
});

test('days of a card that nobody claimed come by mail, each once', (game) => {
  const { player } = game;
  player.paid(CARD);
  /** What was paid for it brings a pass of 20 jade a day. */
  const daily = 160 + 20;
  const mailed = (): number =>
    postOf(player)
      .of(player)
      .flatMap(({ items, title }) => (title === '月卡' ? items : []))
      .reduce((sum, { itemcount, itemid }) => sum + (itemid === JADE ? Number(itemcount) : 0), 0);
  for (const type of [1, 101]) SysRef.sendRpcNotice('13.20', { type });
  game.wait(DAY);
  expect(mailed()).toBe(0);
  game.wait(2 * DAY);
  expect(mailed()).toBe(2 * daily);
  game.sleep(27 * DAY);
  expect(mailed()).toBe(29 * daily);
});

test('a month fund is cheaper at first, pays each day once, and sends what nobody claimed', (game) => {
  const { indulgenceManager, jijinzhuManager, testRecharge } = SysRef;
  const panel = game.open(indulgenceManager);
  expect([jijinzhuManager.isOpen, panel.boxNormal.visible, panel.btnBuy.priceLabel]).toEqual([
    true,
    true,
    '68元 立即购买',
  ]);
  game.tap(panel.btnBuy);
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(2000);
  game.closeRewards();
  const before = game.player.count(JADE);
  const [first, second] = game.open(indulgenceManager).listRwd.cells;
  game.tap(first);
  game.wait(600);
  game.closeRewards();
  SysRef.sendRpcNotice('28.89', { type: 1, ver: 1, order: 1 });
  SysRef.sendRpcNotice('28.89', { type: 1, ver: 1, order: 2 });
  game.wait(100);
  expect([game.player.count(JADE) - before, game.messages()]).toEqual([
    120,
    ['付款成功', '奖励已领取', '还没有到领取的日子'],
  ]);
  expect([panel.btnBuy.disabled, second.nodes.tip.visible, panel.txtHasGet.text]).toEqual([
    ...[true, false, '已领取1天'],
  ]);
  game.sleep(30 * DAY);
  expect([game.open(indulgenceManager).btnBuy.disabled, indulgenceManager.getRound()]).toEqual([false, 2]);
  const letter = postOf(game.player)
    .of(game.player)
    .find(({ title }) => title === '月基金');
  expect(letter?.items.length).toBeGreaterThan(3);
});
