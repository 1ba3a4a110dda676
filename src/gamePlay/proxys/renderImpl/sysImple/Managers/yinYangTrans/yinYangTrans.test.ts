import { ActivityType, CardTool, ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { exchangeable, YYBagPanel } from './YYBagPanel';

const MIRROR = 651280;
const SOURCE = 500205;
const DAY = 24 * 3_600_000;

test('a hero becomes another one of the demons or gods, if the player keeps the result', (game) => {
  game.player.updateHero({ cardonlyid: 9001, cardid: SOURCE, lev: 30 });
  game.player.gain(`${MIRROR}_20`);
  game.wait(100);
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 62);
  const panel = game.shown(SysRef.yyTransAct);
  const change = (): void => {
    game.tap(panel.btnBag);
    const { listBag } = game.shown(YYBagPanel.getMe());
    game.tap(listBag.getCell(exchangeable(0).findIndex(({ OnlyID }) => OnlyID === 9001))!);
    game.wait(500);
    // Nobody else may use it meanwhile.
    expect(CardTool.getCard(9001)!.disOper()).toBe(-4);
    game.tap(panel.btnTrans);
    game.wait(300);
  };
  change();
  // Who has come stands there in full size, however often somebody else was asked for.
  game.wait(700);
  expect(panel.boxHero1.scaleX).toBe(1);
  expect([panel.boxDone.visible, game.player.count(MIRROR)]).toEqual([true, 10]);
  game.tap(panel.btnCancel);
  game.wait(200);
  expect([CardTool.getCard(9001)!.disOper(), panel.boxDone.visible]).toEqual([0, false]);
  change();
  const heroes = CardTool.getCards().length;
  game.tap(panel.btnDone);
  game.wait(300);
  expect([CardTool.getCard(9001), CardTool.getCards().length]).toEqual([null, heroes]);
  const made = CardTool.getCards().at(-1)!;
  expect([made.Level, made.Star, made.Camp > 3]).toEqual([30, 5, true]);
});

test('a result that nobody has settled is there again at the next login', (game) => {
  game.receive('28.83', { newcard: { cardid: 600105, lev: 3 } as never, srccardonlyid: 5, isfromcancel: false });
  expect(SysRef.yyTransAct.isAdded(5)).toBe(true);
  game.receive('28.83', { newcard: { cardid: 600105, lev: 3 } as never, srccardonlyid: 5, isfromcancel: true });
  expect(SysRef.yyTransAct.isAdded(5)).toBe(false);
});

test('a result that was given up as the line broke holds its hero no longer', (game) => {
  game.player.updateHero({ cardonlyid: 9001, cardid: SOURCE, lev: 30 });
  game.receive('28.83', { newcard: { cardid: 600105, lev: 3 } as never, srccardonlyid: 9001, isfromcancel: false });
  expect(CardTool.getCard(9001)!.disOper()).toBe(-4);
  game.loseLine();
  SysRef.sendRpcNotice('28.81', { iscancel: true });
  game.wait(60_000);
  expect(CardTool.getCard(9001)!.disOper()).toBe(0);
});

test('a result that comes after the window was closed waits there', (game) => {
  game.player.updateHero({ cardonlyid: 9001, cardid: SOURCE, lev: 30 });
  game.player.gain(`${MIRROR}_10`);
  game.wait(100);
  const open = () => {
    SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 62);
    return game.shown(SysRef.yyTransAct);
  };
  const panel = open();
  game.tap(panel.btnBag);
  const { listBag } = game.shown(YYBagPanel.getMe());
  game.tap(listBag.getCell(exchangeable(0).findIndex(({ OnlyID }) => OnlyID === 9001))!);
  game.wait(500);
  game.tap(panel.btnTrans);
  SysRef.limitManager.closeMe();
  game.wait(300);
  expect([game.player.count(MIRROR), CardTool.getCard(9001)!.disOper()]).toEqual([0, -4]);
  expect(open().boxDone.visible).toBe(true);
});

test('who is still choosing at midnight has chosen nobody: the window is closed by then', (game) => {
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 62);
  game.tap(game.shown(SysRef.yyTransAct).btnBag);
  const picker = YYBagPanel.getMe();
  game.shown(picker);
  game.wait(DAY);
  expect([picker.isOpen, SysRef.yyTransAct.isOpen]).toEqual([false, false]);
});

test('what the old hero had learned comes back, and the player sees it', (game) => {
  const { player } = game;
  player.updateHero({ cardonlyid: 9001, cardid: SOURCE, lev: 30, juexue: [{ itemid: 300100, itemcount: 3 }] });
  player.gain(`${MIRROR}_10`);
  SysRef.sendRpcNotice('28.81', { cardonlyid: 9001 });
  game.wait(300);
  SysRef.sendRpcNotice('28.81', { issave: true });
  const shown = game.shown(ItemGetPanel.getMe()).listItem.array;
  expect([player.heroes.has(9001), shown.length > 0]).toEqual([false, true]);
});

test('who grows while the result waits loses nothing by it', (game) => {
  const { player } = game;
  player.updateHero({ cardonlyid: 9001, cardid: SOURCE, lev: 30 });
  player.gain(`${MIRROR}_10`);
  const change = (): void => SysRef.sendRpcNotice('28.81', { cardonlyid: 9001 });
  change();
  game.wait(300);
  player.updateHero({ cardonlyid: 9001, lev: 40 });
  SysRef.sendRpcNotice('28.81', { issave: true });
  game.wait(300);
  expect([player.heroes.has(9001), [...player.heroes.values()].at(-1)!.lev]).toEqual([false, 40]);
  // One star more is worth more than the exchange.
  player.updateHero({ cardonlyid: 9001, cardid: SOURCE, lev: 30 });
  player.gain(`${MIRROR}_10`);
  change();
  game.wait(300);
  expect([player.count(MIRROR), player.workOf(9001)]).toEqual([0, 'exchange']);
  player.updateHero({ cardonlyid: 9001, cardid: SOURCE + 1 });
  game.wait(300);
  expect([player.count(MIRROR), player.workOf(9001)]).toEqual([10, undefined]);
});

test('who never pays borrows two mirrors a day', (game) => {
  const FREE = 65128009;
  SysRef.limitManager.jumpToBottomView(ActivityType.LIMIT, 62);
  const { imgTipGift } = game.shown(SysRef.yyTransAct);
  expect(imgTipGift.visible).toBe(true);
  const before = game.player.count(MIRROR);
  SysRef.sendRpcNotice('28.16', { recharindex: FREE });
  game.wait(200);
  expect([game.player.count(MIRROR) - before, imgTipGift.visible]).toEqual([2, false]);
});
