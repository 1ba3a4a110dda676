import { afterEach, vi } from 'vitest';
import { GetWayTip, ItemGetPanel, SysRef } from '#game';
import { postOf, Winners } from '#sample';
import { expect, test } from '#test';
import { resultLine } from './resultLine';

const TICKET = 670020;

afterEach(() => vi.restoreAllMocks());

test('only the best draw shows three bells, and only good ones three of a kind', () => {
  const lines = (tier: number) => Array.from({ length: 300 }, () => resultLine(tier));
  const isEqual = ([a, b, c]: readonly string[]) => a === b && b === c;
  expect(resultLine(1)).toEqual(['2', '2', '2']);
  expect(lines(2).every((line) => isEqual(line) && line[0] !== '2')).toBe(true);
  expect(lines(3).some(isEqual)).toBe(false);
});

test('the mill draws once for free, then for tallies; the best prize wins the seat', (game) => {
  const { fruitMachineManager: mill, festActManager } = SysRef;
  game.player.pay(`${TICKET}_${game.player.count(TICKET)}`);
  festActManager.jumpToBottomView(11, 136);
  const panel = game.shown(mill);
  expect([panel.free.visible, panel.boxCost1.visible, panel.num.text]).toEqual([true, false, '50']);
  game.tap(panel.btnTen);
  expect(game.sent('28.178')).toEqual([{ queryType: 0 }]);
  game.shown(GetWayTip.getMe());
  GetWayTip.getMe().closeMe();

  // The wheels turn, and come to rest one after the other. No luck yet: the best prize begins the count anew.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  game.tap(panel.btnOne);
  game.tap(panel.btnOne);
  game.wait(6000);
  const result = game.shown(ItemGetPanel.getMe());
  expect([result.listItem.array.length, panel.num.text, panel.free.visible]).toEqual([1, '49', false]);
  game.closeRewards();
  luck.mockRestore();

  game.player.gain(`${TICKET}_60`);
  mill.skip = true;
  for (let i = 0; i < 5; i++) {
    game.tap(panel.btnTen);
    game.wait(500);
    game.closeRewards();
    game.wait(200);
  }
  expect([game.player.count(TICKET), panel.bxName.text]).toEqual([10, game.player.name]);
  game.wait(31 * 60_000);
  expect(panel.bxName.text).toBe('虚位以待');
  mill.closeMe();
  festActManager.jumpToBottomView(11, 136);
  game.wait(100);
  const mails = postOf(game.player).of(game.player);
  expect(mails.filter(({ title }) => title === '闸口主位')).toHaveLength(1);
});

test('who can draw no more is told why', (game) => {
  const { fruitMachineManager: mill, festActManager } = SysRef;
  festActManager.jumpToBottomView(11, 136);
  mill.skip = true;
  const panel = game.shown(mill);
  const room = vi.spyOn(game.player, 'hasRoom').mockReturnValue(false);
  game.tap(panel.btnOne);
  game.wait(500);
  expect(game.messages().at(-1)).toBe('背包空间不足，请先整理背包');
  room.mockRestore();
  game.player.gain(`${TICKET}_10`);
  game.wait(100);
  vi.spyOn(game.player, 'pay').mockReturnValue(false);
  game.tap(panel.btnTen);
  game.wait(500);
  expect(game.messages().at(-1)).toBe('道具不足');
});

test('who taps the wheels to wait no longer draws and pays once', (game) => {
  const { fruitMachineManager: mill, festActManager } = SysRef;
  festActManager.jumpToBottomView(11, 136);
  const panel = game.shown(mill);
  game.player.pay(`${TICKET}_${game.player.count(TICKET)}`);
  game.player.gain(`${TICKET}_30`);
  game.wait(300);
  game.tap(panel.btnTen);
  game.wait(300);
  game.tap(panel.boxWheels);
  game.wait(6000);
  expect(game.player.count(TICKET)).toBe(20);
});

test('the wheels rest after any refusal, and the player may try again', (game) => {
  const { fruitMachineManager: mill, festActManager } = SysRef;
  festActManager.jumpToBottomView(11, 136);
  const panel = game.shown(mill);
  game.sent('28.178');
  Object.assign(game.player, { answer: () => true });
  const refusals = [
    () => game.receive('28.179', { retcode: 1 }),
    () => game.receive('2.6', { maincmd: 28, subcmd: 178, code: 1 }),
  ];
  for (const refuse of refusals) {
    game.tap(panel.btnOne);
    game.wait(6000);
    refuse();
    const { strip } = panel.item1.nodes;
    const { y } = strip;
    game.wait(100);
    expect([game.sent('28.178').length, y, strip.y]).toEqual([1, 0, 0]);
  }
});

test('a free draw that was used lights no dot on another device, and does again the next day', async (game) => {
  const { fruitMachineManager: mill, festActManager } = SysRef;
  game.player.pay(`${TICKET}_${game.player.count(TICKET)}`);
  festActManager.jumpToBottomView(11, 136);
  mill.skip = true;
  game.tap(game.shown(mill).btnOne);
  game.wait(500);
  await game.changeDevice();
  const waits = (): boolean => {
    SysRef.sendRpcNotice('28.11', { mainid: 11 });
    game.wait(500);
    game.player.gain(`${TICKET}_1`);
    game.wait(500);
    return SysRef.festActManager.getSubTip(11, 136);
  };
  expect(waits()).toBe(false);
  game.wait(86_400_000);
  expect(waits()).toBe(true);
});

test('own wins stay own ones after a new name', (game) => {
  const { player } = game;
  const prize = { item: TICKET, count: 1, weight: 1 };
  const winners = new Winners(player, 'test', () => [prize, { ...prize, item: 701001, weight: 99 }]);
  winners.add([prize]);
  player.rename('新的名字');
  expect(winners.all.length - winners.others.length).toBe(1);
});
