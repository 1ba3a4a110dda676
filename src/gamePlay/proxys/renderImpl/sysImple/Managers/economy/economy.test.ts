import { vi } from 'vitest';
import { stage, timer } from '#engine';
import { EconomySrv, ItemGetPanel, JADE, MessageBox, ReChargeTpl, SendMsgTools, SysRef } from '#game';
import { postOf } from '#sample';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { expect, test } from '#test';
import { Client } from '#test/Client';
import { GoldManager } from './GoldManager';

const six = 1;
const PAID = 1582; // 支付成功
const thirty = 2;
/** Sold once a day for money. */
const PACK = 64602001;
/** Sold three times for 50 jade. */
const JADE_PACK = 64602031;
const EVENT_PACK = 65136001;
const WEEK = 7 * 86_400_000;

const payByVouchers = () => SysRef.moneyTicket.pay(ReChargeTpl.queryByID(six)!);

test('who taps twice pays once, and gets more the first time', (game) => {
  const { testRecharge } = SysRef;
  const jade = () => game.player.count(JADE);
  const before = jade();
  const buy = () => {
    EconomySrv.rechargeGoods(six);
    EconomySrv.rechargeGoods(six);
    game.wait(2000);
    game.tap(game.shown(testRecharge).btnConfirm);
    // What lies below the button.
    EconomySrv.rechargeGoods(thirty);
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

test('a payment whose answer is lost says so, and what was paid for is there', (game) => {
  const { testRecharge } = SysRef;
  const before = game.player.count(JADE);
  game.loseAnswer('/api/pay');
  EconomySrv.rechargeGoods(six);
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(8000);
  expect([game.player.count(JADE) - before, game.messages()]).toEqual([120, ['付款没有得到答复，到账后会自动显示']]);
  expect(game.warnings()).toEqual([expect.stringContaining('/api/pay')]);
});

test('what was paid for while the line was down is shown once it is back, and only then', (game) => {
  const panel = ItemGetPanel.getMe();
  const before = game.player.count(JADE);
  game.loseLine();
  game.receive('28.29');
  game.player.paid(six);
  game.wait(5000);
  expect(game.shown(panel).listItem.array).toHaveLength(1);
  panel.closeMe();
  game.loseLine();
  game.receive('28.29');
  game.wait(5000);
  expect([game.player.count(JADE) - before, panel.isOpen]).toEqual([120, false]);
});

test('packs come as often as they are sold, for money and for jade; then nobody takes money for them', (game) => {
  const buy = (id: number) => {
    EconomySrv.BuyLibao(id);
    game.wait(2000);
    if (SysRef.testRecharge.isOpen) game.tap(game.shown(SysRef.testRecharge).btnConfirm);
    game.wait(2000);
    return game.messages().at(-1);
  };
  const before = game.player.count(209001);
  expect([buy(PACK), buy(PACK)]).toEqual(['付款成功', '这件商品现在买不到，没有扣款']);
  expect([game.player.count(209001) - before, SysRef.reChargeData.Total]).toEqual([6, 60]);
  game.player.gain(`${JADE}_1000`);
  const jade = game.player.count(JADE);
  buy(JADE_PACK);
  expect(jade - game.player.count(JADE)).toBe(50);
  // Tips of items sell the same packs.
  SysRef.sendRpcNotice('4.54', { index: JADE_PACK, num: 1 });
  game.wait(100);
  for (let i = 0; i < 2; i++) buy(JADE_PACK);
  expect(jade - game.player.count(JADE)).toBe(150);
});

test('vouchers pay first, and money only for what they do not cover', (game) => {
  const { moneyTicket, testRecharge } = SysRef;
  const { labVouchers } = game.open(SysRef.rechargeManager);
  game.grantVouchers(10);
  // The letter that tells of them.
  postOf(game.player).send(game.player, { title: '代金券', text: '10元' });
  game.wait(100);
  expect(labVouchers.text).toBe('代金券10元');
  const before = game.player.count(JADE);
  EconomySrv.rechargeGoods(six);
  game.tap(game.shown(MessageBox.getMe()).btnCancel);
  game.tap(game.shown(testRecharge).btnCancel);
  game.wait(2000);
  EconomySrv.rechargeGoods(six);
  game.confirm();
  game.wait(2000);
  expect([moneyTicket.balanceYuan, game.player.count(JADE) - before, testRecharge.isOpen]).toEqual([4, 120, false]);
  EconomySrv.rechargeGoods(thirty);
  expect([game.shown(testRecharge).labRMB.text, moneyTicket.balanceYuan]).toEqual(['30元', 4]);
});

test('vouchers that are refused say why before money is asked for', (game) => {
  game.grantVouchers(10);
  SysRef.moneyTicket.queryBalance();
  game.wait(100);
  EconomySrv.rechargeGoods(six);
  // Spent elsewhere meanwhile.
  game.grantVouchers(-8);
  game.confirm();
  game.wait(100);
  expect([game.messages(), SysRef.testRecharge.isOpen]).toEqual([['代金券不够付这一件'], true]);
});

test('without a known balance the channel is paid at once', async () => {
  const client = await Client.start();
  const { moneyTicket, testRecharge } = SysRef;
  const { services } = client.network;
  services.cashier.grant(client.role.id, 10);
  vi.spyOn(services, 'answer').mockReturnValueOnce('{"code":5}');
  moneyTicket.queryBalance();
  client.wait(100);
  EconomySrv.rechargeGoods(six);
  client.wait(100);
  expect([moneyTicket.balance, testRecharge.isOpen]).toEqual([0, true]);
});

test('who taps again while vouchers take long to pay is charged once', async () => {
  const client = await Client.start({ slow: { '/api/vouchers': 3000 } });
  const { moneyTicket } = SysRef;
  client.network.services.cashier.grant(client.role.id, 20);
  moneyTicket.queryBalance();
  client.wait(4000);
  const said = vi.spyOn(SendMsgTools, 'message');
  for (let tap = 0; tap < 3; tap++) {
    payByVouchers();
    client.wait(1800);
  }
  expect(said).toHaveBeenCalledWith('正在用代金券付款……');
  client.wait(8000);
  expect(moneyTicket.balanceYuan).toBe(14);
  payByVouchers();
  client.wait(8000);
  expect(moneyTicket.balanceYuan).toBe(8);
});

test('vouchers whose answer is lost never pay a second time by money', (game) => {
  const { moneyTicket, testRecharge } = SysRef;
  game.grantVouchers(10);
  moneyTicket.queryBalance();
  game.wait(100);
  // As much as the purchase will take.
  game.grantVouchers(6);
  const jade = game.player.count(JADE);
  const update = moneyTicket.updateBalance.bind(moneyTicket);
  vi.spyOn(moneyTicket, 'updateBalance').mockImplementationOnce((balance) => {
    update(balance);
    game.loseAnswer('/api/vouchers');
  });
  payByVouchers();
  game.wait(8000);
  expect([moneyTicket.balanceYuan, game.player.count(JADE) - jade, testRecharge.isOpen]).toEqual([10, 120, false]);
  expect(game.messages()).toEqual(['支付成功']);
  expect(game.warnings()).toEqual([expect.stringContaining('/api/vouchers')]);
});

test('vouchers that pay without a word are told of, and never pay twice', async () => {
  const client = await Client.start();
  const { moneyTicket, testRecharge } = SysRef;
  const { services } = client.network;
  const said = vi.spyOn(SendMsgTools, 'msgByID');
  const answer = services.answer.bind(services);
  const jade = client.role.count(JADE);
  services.cashier.grant(client.role.id, 20);
  moneyTicket.queryBalance();
  client.wait(100);
  for (const words of ['', '{}', '[]']) {
    vi.spyOn(services, 'answer').mockImplementation((address, body) => {
      const reply = answer(address, body);
      return body.includes('"type":"pay"') ? words : reply;
    });
    payByVouchers();
    client.wait(8000);
  }
  expect([moneyTicket.balanceYuan, client.role.count(JADE) - jade, testRecharge.isOpen]).toEqual([2, 240, false]);
  expect(said.mock.calls).toEqual([[PAID], [PAID], [PAID]]);
});

for (const slow of [2000, 9000])
  test(`vouchers that pay ${slow} ms late leave nothing to pay with money`, async () => {
    const client = await Client.start();
    const { moneyTicket, testRecharge } = SysRef;
    const { services } = client.network;
    const answer = services.answer.bind(services);
    const jade = client.role.count(JADE);
    services.cashier.grant(client.role.id, 10);
    moneyTicket.queryBalance();
    client.wait(100);
    vi.spyOn(services, 'answer').mockImplementation((address, body) => {
      if (!body.includes('"type":"pay"')) return answer(address, body);
      client.network.later(() => void answer(address, body), timer.now + slow);
      return '';
    });
    payByVouchers();
    client.wait(12_000);
    moneyTicket.queryBalance();
    client.wait(100);
    expect([moneyTicket.balanceYuan, client.role.count(JADE) - jade, testRecharge.isOpen]).toEqual([4, 120, false]);
  });

test('gold grows dearer with the last purchases of the day, and its event adds some at the first price', (game) => {
  const { listGold } = game.open(GoldManager.getMe());
  const { gold, tpl } = listGold.array[1];
  const button = listGold.cells[1].nodes.btnGet;
  const before = game.player.count(701001);
  const jade = game.player.count(JADE);
  const times = tpl.extraCount + tpl.buy;
  let shown = 0;
  for (let left = times; left > 0; left--) {
    expect(listGold.array[1].time).toBe(left);
    shown += Number(button.nodes.labPrice.text);
    button.emit('click', {} as never);
    game.wait(100);
  }
  expect(game.player.count(701001) - before).toBe(times * gold);
  expect([shown, jade - game.player.count(JADE)]).toEqual([240, 240]);
  expect(listGold.array[1].time).toBe(0);
});

test('the gold on offer grows with the stages that are won', (game) => {
  const { listGold } = game.open(GoldManager.getMe());
  const before = game.player.count(701001);
  const { gold } = listGold.array[0];
  game.player.did('stagePass', 40);
  game.wait(100);
  const now = listGold.array[0].gold;
  expect(now).toBeGreaterThan(gold);
  listGold.cells[0].nodes.btnGet.emit('click', {} as never);
  game.wait(100);
  expect(game.player.count(701001) - before).toBe(now);
});

test('piles of gold bags leave room for what is sold and for the way out', (game) => {
  game.player.gain('207005_60000|207006_9|207007_9');
  const { btnClose } = game.open(GoldManager.getMe());
  expect(btnClose.localToGlobal(0, btnClose.height).y).toBeLessThan(stage.height);
});

test('packs of an event are sold anew when it comes again', (game) => {
  const { player } = game;
  while (player.sells(EVENT_PACK)) player.paid(EVENT_PACK);
  game.wait(100);
  expect(SysRef.activityMan.getChargeData(EVENT_PACK)?.boughttimes).toBe(3);
  game.wait(WEEK);
  expect([player.sells(EVENT_PACK), SysRef.activityMan.getChargeData(EVENT_PACK)]).toEqual([true, null]);
});

test('a price that the table lacks is told to whoever keeps it', (game) => {
  const told = vi.spyOn(NetUtils, 'submitErrorInfo').mockImplementation(() => {});
  EconomySrv.rechargeGoods(987_654);
  expect(told.mock.calls).toEqual([[expect.stringContaining('987654')]]);
  expect(game.sent('28.16')).toEqual([]);
});
