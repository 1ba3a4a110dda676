import { EconomySrv, SysRef } from '#game';
import { expect, test } from '#test';
import { GoldManager } from './GoldManager';

const JADE = 701002;
const [six, thirty] = [1, 2];

test('who taps twice pays once, and gets more the first time', (game) => {
  const { testRecharge } = SysRef;
  const jade = () => game.player.count(JADE);
  const before = jade();
  const buy = () => {
    EconomySrv.rechargeGoods(six);
    EconomySrv.rechargeGoods(six);
    game.tap(game.shown(testRecharge).btnConfirm);
    game.wait(2000);
  };
  buy();
  expect([jade() - before, testRecharge.isOpen, game.messages()]).toEqual([120, false, ['付款成功']]);
  buy();
  expect([jade() - before, SysRef.reChargeData.Total]).toEqual([180, 120]);
});

test('a payment that fails or is called off gives nothing', (game) => {
  const before = game.player.count(JADE);
  EconomySrv.rechargeGoods(six);
  game.tap(game.shown(SysRef.testRecharge).btnFail);
  game.wait(2000);
  EconomySrv.rechargeGoods(six);
  game.tap(game.shown(SysRef.testRecharge).btnCancel);
  expect([game.player.count(JADE) - before, game.messages()]).toEqual([0, ['付款失败，没有扣款']]);
});

test('vouchers pay first, and money only for what they do not cover', (game) => {
  const { moneyTicket, testRecharge } = SysRef;
  game.grantVouchers(10);
  moneyTicket.queryBalance();
  game.wait(100);
  const before = game.player.count(JADE);
  EconomySrv.rechargeGoods(six);
  game.wait(2000);
  expect([moneyTicket.balanceYuan, game.player.count(JADE) - before, testRecharge.isOpen]).toEqual([4, 120, false]);
  EconomySrv.rechargeGoods(thirty);
  expect([game.shown(testRecharge).labRMB.text, moneyTicket.balanceYuan]).toEqual(['30元', 4]);
});

test('vouchers whose answer is lost never pay a second time by money', (game) => {
  const { moneyTicket, testRecharge } = SysRef;
  game.grantVouchers(10);
  moneyTicket.queryBalance();
  game.wait(100);
  const jade = game.player.count(JADE);
  game.loseAnswer('/api/vouchers');
  EconomySrv.rechargeGoods(six);
  game.wait(8000);
  expect([moneyTicket.balanceYuan, game.player.count(JADE) - jade, testRecharge.isOpen]).toEqual([4, 120, false]);
});

test('gold grows dearer with each purchase of the day', (game) => {
  const { listGold } = game.open(GoldManager.getMe());
  const { gold, tpl } = listGold.array[1];
  const [before, jade] = [game.player.count(701001), game.player.count(JADE)];
  for (const _ of tpl.cost) {
    game.tap(listGold.cells[1], 'btnGet');
    game.wait(100);
  }
  expect(game.player.count(701001) - before).toBe(3 * gold);
  expect(jade - game.player.count(JADE)).toBe(120);
  expect(listGold.array[1].time).toBe(0);
});
