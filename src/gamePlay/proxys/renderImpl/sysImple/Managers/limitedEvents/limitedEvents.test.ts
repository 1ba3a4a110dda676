import { ActivityType, ItemGetPanel, RDBinder, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';

const { LIMIT } = ActivityType;
const [DRAWS, JEWELS] = [44, 100];
const HUB_DOT = 319;
/** The entry of the draws. */
const BELL = 64910001;
const LANTERN_TICKET = 209102;

const frame = () => SysRef.bottomViewManager.bottomViewArr.find(({ mainIconData }) => mainIconData.tpl.id === 7)!;
const strip = () => frame().uiLoader!.view!.zhujiemianTab;
const tabOf = (name: string) => strip().cells[strip().array.findIndex(({ info }) => info.text === name)];
const isLit = () => RDBinder.hasSender(SysRef.limitManager, HUB_DOT);
const goalTab = (game: Game, subType: number) =>
  game.shown(SysRef.limitManager.id2Open[LIMIT][subType]) as never as {
    readonly listRwd: { getCell(i: number): never; readonly array: readonly { count: number; hasGet: boolean }[] };
  };

test('red dots lead from the city to a goal, and go with its claim', (game) => {
  expect(isLit()).toBe(false);
  game.player.did('summonTimes', 10);
  game.wait(100);
  expect(isLit()).toBe(true);
  game.tap(frame().mainIconData.btn);
  game.shown(SysRef.limitManager);
  const tab = tabOf('钟声有礼');
  expect(tab.getChildByName('dot')!.visible).toBe(true);
  game.tap(tab);
  const { listRwd } = goalTab(game, DRAWS);
  const before = game.player.count(LANTERN_TICKET);
  game.tap(listRwd.getCell(0), 'get');
  expect(game.player.count(LANTERN_TICKET)).toBe(before + 1);
  expect(listRwd.array.map(({ hasGet }) => hasGet).slice(-2)).toEqual([false, true]);
});

test('an event that ends while it is open says so, and another one takes its place', (game) => {
  game.player.did('summonTimes', 10);
  SysRef.limitManager.jumpToBottomView(LIMIT, DRAWS);
  goalTab(game, DRAWS);
  const infos = SysRef.bottomViewManager.activities.infos.map((info) => ({
    ...info,
    subid: info.subid.filter((id) => id !== BELL),
  }));
  game.receive('28.4', { infos });
  expect(game.messages()).toEqual(['钟声有礼已结束']);
  expect(SysRef.limitManager.id2Open[LIMIT][DRAWS].isOpen).toBe(false);
  game.shown(SysRef.limitManager);
});

test('what is claimed after midnight is refused aloud; the new day closes the window', (game) => {
  game.player.did('summonTimes', 10);
  const week = 7 * 24 * 3_600_000;
  game.open(SysRef.limitManager);
  game.wait(week);
  expect(SysRef.limitManager.isOpen).toBe(false);
  game.messages();
  SysRef.sendRpcNotice('28.12', { mainid: BELL, subid: 1 });
  game.wait(100);
  expect(game.messages()).toEqual(['尚未达成领取条件']);
  SysRef.sendRpcNotice('28.12', { mainid: 1, subid: 1 });
  game.wait(100);
  expect(game.messages()).toEqual(['活动尚未开启']);
});

test('upgrades are counted while the window is closed', (game) => {
  game.player.did('jewelUp', 6);
  SysRef.limitManager.jumpToBottomView(LIMIT, JEWELS);
  const { listRwd } = goalTab(game, JEWELS);
  expect(listRwd.array.map(({ count }) => count)).toEqual([6, 6, 6, 6, 6, 6]);
  game.tap(listRwd.getCell(0), 'get');
  ItemGetPanel.getMe().closeMe();
  game.wait(500);
  expect(isLit()).toBe(false);
});
