import { CardTableGift, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { firstInSight } from './bagFloors';
import { LuckyWelfareBagRwdPanel } from './LuckyWelfareBagRwdPanel';

const TAG = 676120;
const LUCK = 701137;
const DAY = 24 * 3_600_000;

test('the row that was opened last stands first, as far as there are rows below it', () => {
  expect([0, 1, 5, 8, 10].map((current) => firstInSight(10, current))).toEqual([1, 1, 5, 8, 8]);
});

test('one bag of each row opens, and whoever takes a find begins again', (game) => {
  const { luckyWelfareBagManager: manager } = SysRef;
  const { player } = game;
  player.pay(`${TAG}_${player.count(TAG)}`);
  const panel = game.open(manager);
  game.wait(200);
  const bagIn = (row: number, bag: number) => panel.listItems.getCell(row)!.nodes.listGoods.getCell(bag)!;
  game.tap(bagIn(0, 1));
  expect([game.messages(), game.sent('28.62')]).toEqual([['道具不足'], []]);
  // The first pack of a day costs nothing.
  game.tap(game.shown(CardTableGift.getMe()).listGift.getCell(0)!, 'btnCoin');
  game.wait(200);
  game.closeRewards();
  CardTableGift.getMe().closeMe();
  game.tap(bagIn(1, 0));
  expect(game.messages()).toEqual(['先解开上面一层的福袋']);
  const luck = player.count(LUCK);
  game.tap(bagIn(0, 1));
  game.wait(1500);
  game.tap(bagIn(1, 2));
  game.wait(1500);
  expect(game.sent('28.62')).toEqual([{ nPos: 2 }, { nPos: 3 }]);
  expect([player.count(TAG), player.count(LUCK) - luck]).toEqual([1, 20]);
  const { item } = panel.listItems.array[1].data!;
  const before = player.count(item!.itemid);
  game.tap(panel.listItems.getCell(1)!, 'btnGetPrize');
  game.tap(game.shown(LuckyWelfareBagRwdPanel.getMe()).btnSure);
  game.wait(200);
  expect(player.count(item!.itemid) - before).toBe(item!.itemcount);
  expect(panel.listItems.array.filter(({ data }) => data)).toEqual([]);
  SysRef.sendRpcNotice('28.63', { nIndex: 1 });
  game.wait(100);
  expect(game.messages()).toContain('这一层的福袋还没有解开');
});

test('bags of everybody bring a reward to those who have paid', (game) => {
  const { luckyWelfareBagManager: manager } = SysRef;
  const panel = game.open(manager);
  game.wait(3 * 3_600_000);
  game.open(manager);
  game.wait(500);
  game.tap(panel.btnSvrPoint);
  const points = game.shown(manager._luckyWelfareBagSvrPoint);
  const first = () => points.lisgRwd.array.find(({ tpl }) => tpl.subID === 1)!;
  expect([manager.getSvrPoint() > 500, first().canGet]).toEqual([true, false]);
  game.player.paid(1);
  game.wait(500);
  game.closeRewards();
  expect(first().canGet).toBe(true);
  game.tap(points.lisgRwd.getCell(0)!, 'get');
  game.wait(500);
  expect([first().hasGet, points.lisgRwd.array.at(-1)!.tpl.subID]).toEqual([true, 1]);
});

test('a reward for the bags of everybody that was not claimed comes by mail', (game) => {
  const { player } = game;
  player.paid(1);
  game.wait(8 * DAY);
  const mails = postOf(player).of(player);
  expect(mails.filter(({ from }) => from?.includes('全泽福袋'))).toHaveLength(1);
});
