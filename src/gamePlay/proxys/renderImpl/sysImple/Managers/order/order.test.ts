/*
 * Plays the errand board through its panels and its messages: sending, claiming, hurrying,
 * refreshing and searching, with and without the privilege. Tests tap or send a request, let the
 * game's clock run, and then compare the board, the stock or the messages sent. Deals are random,
 * so they take what they expect from the errands on the board, and answer some questions only if
 * these came up.
 */
import { ItemGetPanel, JADE, MessageBox, MyLogicData, SysRef, WealthType } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { AutoUseYBPanel } from './AutoUseYBPanel';
import { OrderAutoPanel } from './OrderAutoPanel';
import { OrderSendPanel } from './OrderSendPanel';
import { GOOD, hurryPrice, OrderState } from './orderRules';
import { PreAutoPanel } from './PreAutoPanel';

const HOUR = 3_600_000;
const TICKET = 646380;
const RICHER = 3;
const PRIVILEGE = 64614002;

/** Privileges add to rewards. */
const richer = (game: Game, count: number): number => Math.floor(count * (1 + game.player.privilege(RICHER) / 10_000));

/** The VIP level that has errands searched for. */
const SEARCHER = 3;

test('heroes run an errand for energy, and bring back its reward', (game) => {
  const { orderManager } = SysRef;
  const board = game.open(orderManager);
  const [{ tpl }] = board.listOrder.array;
  const energy = MyLogicData.data.wealth.OrderEnergy;
  game.tap(board.listOrder.cells[0], 'btnSend');
  // Who fits is chosen already.
  game.tap(game.shown(OrderSendPanel.getMe()).btnSend);
  // Looked up by its template each time, because the errand changes its place when its state
  // changes.
  const order = () => board.listOrder.array.find((each) => each.tpl === tpl)!;
  expect([energy - MyLogicData.data.wealth.OrderEnergy, order().data.state]).toEqual([tpl.energy, OrderState.RUNNING]);
  // Who is on the way can't be sent again.
  expect(orderManager.senders.size).toBeGreaterThan(0);
  game.wait(12 * HOUR);
  // DONE is the highest state and the board sorts downwards, so the finished errand has to stand
  // first.
  expect([board.listOrder.array[0].tpl, order().data.state]).toEqual([tpl, OrderState.DONE]);
  // Rewards read like "5_10|6_20": the first part gives item 5 and count 10.
  const [item, count] = tpl.rwds.split('|')[0].split('_').map(Number);
  const before = game.player.count(item);
  game.tap(board.btnGetAll);
  game.tap(game.shown(ItemGetPanel.getMe()).btnSure);
  // A claimed errand leaves the board, so the lookup gives undefined.
  expect([game.player.count(item) - before, order()]).toEqual([richer(game, count), undefined]);
});

test('whoever buys the privilege has two more errands at once', (game) => {
  const board = game.open(SysRef.orderManager);
  const before = board.listOrder.array.length;
  game.player.paid(PRIVILEGE);
  game.wait(2000);
  // The difference is compared, so the test doesn't depend on how many errands the board starts
  // with.
  expect(board.listOrder.array.length - before).toBe(2);
});

test('errands show the reward and the time that the privilege makes of them', (game) => {
  const board = game.open(SysRef.orderManager);
  const times = () => board.listOrder.cells.slice(0, 2).map(({ nodes }) => nodes.labTime.text);
  const usual = times();
  game.player.paid(PRIVILEGE);
  game.wait(2000);
  game.open(SysRef.orderManager);
  const [{ tpl }] = board.listOrder.array;
  const counts = tpl.rwds.split('|').map((item) => ({ dwCount: richer(game, Number(item.split('_')[1])) }));
  // Compares the counts alone, in order; whatever else the reward cells hold is ignored.
  expect(board.listOrder.cells[0].nodes.listRwd.array).toMatchObject(counts);
  expect(times()).not.toEqual(usual);
});

test('good errands wait for the next day', (game) => {
  const board = game.open(SysRef.orderManager);
  game.player.vip.level = SEARCHER;
  // Asks for quality 4 or more, which lies above `GOOD` (3), so that at least one errand is there
  // to be kept overnight.
  SysRef.sendRpcNotice('9.47', { rare: 4, useyb: true });
  game.wait(100);
  const good = board.listOrder.array.filter(({ tpl }) => tpl.quality >= GOOD).map(({ tpl }) => tpl);
  expect(good.length).toBeGreaterThan(0);
  game.wait(24 * HOUR);
  const next = game.open(SysRef.orderManager).listOrder.array;
  // Only the good ones have to be there still; the other places are dealt anew and may hold
  // anything.
  expect(next.map(({ tpl }) => tpl)).toEqual(expect.arrayContaining(good));
  // Errands that were kept take up places of the new day's six instead of adding to them.
  expect(next).toHaveLength(6);
});

test('who is in a hurry pays for the rest of the way', (game) => {
  const board = game.open(SysRef.orderManager);
  game.tap(board.listOrder.cells[0], 'btnSend');
  const panel = game.shown(OrderSendPanel.getMe());
  game.tap(panel.btnAutoSend);
  game.tap(panel.btnSend);
  const running = board.listOrder.array.find(({ data }) => data.state === OrderState.RUNNING)!;
  // Away from the second in which it gets cheaper.
  game.wait(60_000);
  // Read before hurrying, while the errand still has time left to be priced.
  const price = SysRef.orderManager.priceOf(running);
  const jade = game.player.count(701002);
  SysRef.orderManager.hurry(running);
  game.confirm();
  expect([jade - game.player.count(701002), board.listOrder.array[0].data.state]).toEqual([price, OrderState.DONE]);
  // The first part covers 50 minutes: 1 and 50 cost 20. At 51 a second part has begun, so 40. At
  // 240 the 190 beyond the base make ceil(3.8) = 4 more parts, so 5 × 20 = 100.
  expect([1, 50, 51, 240].map((m) => hurryPrice(60 * m, { base: 50, space: 50, price: 20 }))).toEqual([
    20, 20, 40, 100,
  ]);
});

test('the board is dealt for nothing, then for tickets, and jade is asked for', (game) => {
  game.player.gain(`${TICKET}_1`);
  const board = game.open(SysRef.orderManager);
  // A question may come up before the deal, depending on what the last one brought, so it is
  // confirmed only if it is open.
  const refresh = (button: typeof board.btnRefresh) => {
    game.tap(button);
    if (MessageBox.getMe().isOpen) game.confirm();
    game.wait(100);
  };
  // Uses up the free refreshes of the day, so that the single ticket is next in turn.
  for (let i = 0; i < 3; i++) refresh(board.btnRefresh);
  refresh(board.btnRefreshItem);
  // With neither free refreshes nor tickets left, the button for jade takes over.
  expect([game.player.count(TICKET), board.btnRefreshYB.visible]).toEqual([0, true]);
  OrderAutoPanel.getMe().openMe();
  const auto = game.shown(OrderAutoPanel.getMe());
  // Index 3 in the list becomes `rare: 5` in the request expected below.
  auto.listQuality.selectedIndex = 3;
  game.tap(auto.btnConfirm);
  if (PreAutoPanel.getMe().isOpen) game.tap(game.shown(PreAutoPanel.getMe()).btnConfirm);
  game.tap(game.shown(AutoUseYBPanel.getMe()).btnConfirm);
  // Confirming doesn't send the request at once; it goes out within the six seconds waited next.
  expect(game.sent('9.47')).toEqual([]);
  game.wait(6000);
  expect(game.sent('9.47')).toEqual([{ rare: 5, useyb: true }]);
});

test('nothing is spent on the board while all errands are under way', (game) => {
  const { player } = game;
  const board = game.open(SysRef.orderManager);
  // Tickets are there to be spent, and energy enough for the whole board, so that only the lack of
  // room can hold the search back.
  player.gain(`${TICKET}_5|${WealthType.ORDER_ENERGY}_900`);
  const free = SysRef.orderManager.freeLeft;
  let hero = 900;
  // Goes through a copy, as the board's own array may change while errands are being sent.
  for (const { tpl } of [...board.listOrder.array]) {
    // An errand that asks for no job still needs somebody, so it gets one hero of job 1. Each
    // errand has new heroes, since those under way are refused for another.
    const cardonlyids = (tpl.jobs.length ? tpl.jobs : [1]).map((job) => {
      const form = player
        .table('mydb_cardobj_tbl')
        .find((row) => row['职业|d'] === job && row['星级|d'] >= tpl.reqQua)!;
      player.updateHero({ cardonlyid: ++hero, cardid: form['英雄ID|d'] });
      return hero;
    });
    SysRef.sendRpcNotice('9.16', { nID: tpl.id, cardonlyids });
  }
  game.wait(100);
  expect(board.listOrder.array.map(({ data }) => data.state)).not.toContain(OrderState.WAITING);
  game.player.vip.level = SEARCHER;
  SysRef.sendRpcNotice('9.47', { rare: 5, useyb: true });
  game.wait(100);
  // Tickets and free refreshes are both looked at, because a search would spend the free ones
  // first.
  expect([player.count(TICKET), SysRef.orderManager.freeLeft]).toEqual([5, free]);
  // Nor is anything asked.
  board.btnAuto.emit('click', null as never);
  expect([OrderAutoPanel.getMe().isOpen, game.messages().at(-1)]).toEqual([false, '订单都在派送，送到并收下后再刷新']);
});

test('what is paid to have the board dealt until something rare comes is told as one sum', (game) => {
  const before = game.player.count(JADE);
  game.player.vip.level = SEARCHER;
  // No errand reaches quality 99, so the search goes on until its limit of deals or until the jade
  // runs out.
  SysRef.sendRpcNotice('9.47', { rare: 99, useyb: true });
  game.wait(100);
  const spent = before - game.player.count(JADE);
  expect(spent).toBeGreaterThan(100);
  // Exactly one message may tell of spending, and it has to hold the whole sum.
  expect(game.messages().filter((text) => text.startsWith('消耗'))).toEqual([expect.stringContaining(`${spent}`)]);
});

test('who lets the board be dealt at once can choose another quality again', (game) => {
  const board = game.open(SysRef.orderManager);
  const auto = game.open(OrderAutoPanel.getMe());
  game.tap(auto.checkAuto);
  game.tap(auto.btnConfirm);
  if (PreAutoPanel.getMe().isOpen) game.tap(game.shown(PreAutoPanel.getMe()).btnConfirm);
  game.wait(6000);
  // Once the search has run with the box ticked, the board itself offers the shortcut, ticked as
  // well.
  expect([board.boxDirect.visible, board.checkDirect.selected]).toEqual([true, true]);
  game.tap(board.checkDirect);
  OrderAutoPanel.getMe().openMe();
  // Taking the tick away hides the shortcut, and the choice of quality opens again.
  expect([board.boxDirect.visible, OrderAutoPanel.getMe().isOpen]).toEqual([false, true]);
});

test('a question that is tapped away agrees to nothing, whatever is ticked in it', (game) => {
  const { orderManager } = SysRef;
  game.open(orderManager);
  // Type 0 is the free refresh; three of them leave jade as the way to pay, which is what the
  // question is about.
  for (let i = 0; i < 3; i++) SysRef.sendRpcNotice('9.15', { rType: 0 });
  game.wait(100);
  // Counts the question about good errands as answered, so that it can't stand in front of the one
  // about jade.
  PreAutoPanel.getMe().confirm = true;
  orderManager.reqOper(5);
  const question = game.shown(AutoUseYBPanel.getMe());
  game.tap(question.checkTips);
  AutoUseYBPanel.getMe().closeMe();
  orderManager.reqOper(5);
  game.wait(6000);
  // Asked again and nothing sent: the tick counts only together with a confirmation.
  expect([AutoUseYBPanel.getMe().isOpen, game.sent('9.47')]).toEqual([true, []]);
});
