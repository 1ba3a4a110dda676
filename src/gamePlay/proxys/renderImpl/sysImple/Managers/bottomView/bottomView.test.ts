/*
 * Each test drives the icon frames as a player and a server would: it feeds in messages, taps
 * icons, tabs or buttons, then reads which panel, tab and dots show. The helpers find a frame by
 * the id of its icon and read its strip, so a frame must have been built before its tabs can be
 * read. Activities run only as far as the list in '28.4' says, and their dots come in '28.20'.
 * Where the order of messages and waits matters, it is what the test is about.
 */
import type { View } from '#engine';
import { reportTo } from '#engine';
import { ActivityMainTpl, FramedPanel, ManagerBase, RDBinder, SysRef, TplTable } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import type { Game } from '#test';
import { expect, test } from '#test';
import { dingzhichengzhangUI, jihuomaduihuanUI, touziUI } from '#views';

const LEVEL = 57;
/**
 * From here on these are icon ids, which `frameOf` compares with `mainIconData.tpl.id`.
 */
const FUNDS = 3;
const MERGED = 52;
const NEW_SERVER = 8;
const WORLD_BOSS = 29;
const NOTICE = 61;
const FREE = 2;

const frameOf = (icon: number) =>
  SysRef.bottomViewManager.bottomViewArr.find(({ mainIconData }) => mainIconData.tpl.id === icon)!;
const strip = (icon: number) => frameOf(icon).uiLoader!.view!.zhujiemianTab;
/**
 * An open tab has an empty `lockText`, so only a locked one reads as its name followed by its
 * condition.
 */
const tabs = (icon: number): string[] => strip(icon).array.map(({ info }) => info.text + info.lockText);

/** Stands in for the panel of any feature. */
const newPanel = (view: new () => View = touziUI) => new FramedPanel(view, null, null, false);

const bind = (subKey: string, panel: FramedPanel, mainID = 0): void =>
  SysRef.bottomViewManager.initBindManagerInfo(subKey, panel, -1, -1, {
    isZeroActivity: mainID > 0,
    parmTpl: TplTable.getTbl(ActivityMainTpl).getTplInfo(mainID),
  });

/**
 * Without a `subid` the type is still listed but none of its rows counts as running, which ends
 * them all.
 */
const run = (game: Game, mainid: number, ...subid: number[]): void =>
  game.receive('28.4', { infos: [{ mainid, subid, reddot: 0, begintime: 0, endtime: 0 }] });

test('tabs change the panel; a locked one says when it opens', (game) => {
  const { investManager, jijinzhuManager: fund, levChange } = SysRef;
  // Level 11 is one short of the 12 that the second tab needs, so the frame begins with the first.
  game.receive('2.2', { type: LEVEL, finalValue: 11, changed: -189 });
  game.tap(frameOf(FUNDS).mainIconData.btn);
  const panel = game.shown(fund);
  expect(tabs(FUNDS)).toEqual(['基金', '投资达到12级开放']);
  // `onSubViewFun` returns at the refusal, before it touches the open panel, so the message is all
  // that happens.
  game.tap(strip(FUNDS).cells[1]);
  expect([game.messages(), fund.isOpen]).toEqual([['达到12级后开放'], true]);

  game.receive('2.2', { type: LEVEL, finalValue: 12, changed: 1 });
  game.shown(levChange);
  levChange.closeMe();
  expect(tabs(FUNDS)).toEqual(['基金', '投资']);
  game.tap(strip(FUNDS).cells[1]);
  game.shown(investManager);
  expect(panel.onStage).toBe(false);
});

test('a panel that is opened anywhere shows in its tab; both close together', (game) => {
  const { investManager } = SysRef;
  const panel = game.open(investManager);
  const frame = frameOf(FUNDS);
  expect([frame.isOpen, frame.clickSubInfo?.text]).toEqual([true, '投资']);
  const dot = strip(FUNDS).cells[1].nodes.dot;
  RDBinder.sendTip(frame, frame.clickSubInfo!.redType, true);
  expect(dot.visible).toBe(true);
  // Opening the tab has set `closesFrame` on the panel's place, so closing the panel takes the
  // frame with it.
  game.tap(panel.btnClose);
  expect([frame.isOpen, investManager.isOpen]).toEqual([false, false]);
  game.open(investManager);
  expect(panel.parent).toBe(frame.uiLoader!.view!.boxPanel);
});

test('the tab of an activity shows while that runs', (game) => {
  const type = 3;
  const first = 67622001;
  const second = 67622002;
  // The keys are sub types: 1 belongs to the row `first`, 2 to `second`.
  const { 1: card, 2: orders } = SysRef.hefuManager.id2Open[type];
  run(game, type, second);
  frameOf(MERGED).onMainIconFun();
  game.shown(orders);
  expect(tabs(MERGED)).toEqual(['合泽余庆']);

  // This row does not run yet, so `nextOpen` only remembers it; the next list that contains it
  // opens its tab.
  frameOf(MERGED).nextOpen(TplTable.getTbl(ActivityMainTpl).getTplInfo(first)!);
  expect(card.isOpen).toBe(false);
  run(game, type, first, second);
  game.shown(card);
  expect(tabs(MERGED)).toEqual(['合泽目标', '合泽余庆']);

  // With no tab left to show, `freshSubView` closes the frame, and that closes the panel inside.
  run(game, type);
  expect([card.isOpen, frameOf(MERGED).isOpen]).toEqual([false, false]);
});

test('an icon leads to the tab with the red dot, also when that comes a moment later', (game) => {
  const type = 3;
  const first = 67622001;
  const second = 67622002;
  const frame = frameOf(MERGED);
  // Every reply covers both rows, so lighting one puts out the other, and 0 puts out both.
  const light = (subid: number): void =>
    game.receive('28.20', {
      mainid: type,
      infos: [first, second].map((each) => ({ isopen: 1, hasdot: Number(each === subid), subid: each })),
    });
  run(game, type, first, second);
  light(0);
  frame.onMainIconFun();
  // Short steps stop soon after the frame opens, leaving time within the 1000 ms in which a late
  // dot may still change the tab.
  for (let i = 0; i < 100 && !frame.isOpen; i++) game.wait(16);
  expect(frame.clickSubInfo?.text).toBe('合泽目标');
  light(second);
  game.wait(100);
  expect(frame.clickSubInfo?.text).toBe('合泽余庆');
  // By now the player is reading.
  light(first);
  // The earlier switch has set `_guessedUntil` to 0, so this dot changes nothing, however soon it
  // comes.
  game.wait(1000);
  expect(frame.clickSubInfo?.text).toBe('合泽余庆');

  frame.closeMe();
  frame.onMainIconFun();
  expect(frame.clickSubInfo?.text).toBe('合泽目标');
  // For an activity even a tab chosen by its dot stays a guess. This reply puts that dot out and
  // lights the other, so the frame moves once more.
  light(second);
  game.wait(100);
  expect(frame.clickSubInfo?.text).toBe('合泽余庆');
});

test('a tab whose dot goes out with the first look stays open beside others that wait', (game) => {
  const HUNT = 21;
  const frame = frameOf(NEW_SERVER);
  game.player.gain(`${HUNT}_9999`);
  game.wait(500);
  frame.onMainIconFun();
  // Longer than the 1000 ms for late dots, so a switch to another waiting tab would have happened
  // by now.
  game.wait(2000);
  expect(frame.clickSubInfo?.text).toBe('开泽余庆');
});

test('a function asks for the red dots of the activities beside it', (game) => {
  const type = 18;
  const shop = 67388003;
  const { wordlBossKaoShang: pass } = SysRef.worldBossManager;
  run(game, type, shop);
  pass.openMe();
  game.shown(pass);
  // The opened tab is a function, so `_askDots` goes on to ask; for an activity it would stop. One
  // type gives one query.
  expect(game.sent('28.11')).toEqual([{ mainid: type }]);
  game.receive('28.20', { mainid: type, infos: [{ isopen: 1, hasdot: 1, subid: shop }] });
  expect(strip(WORLD_BOSS).cells[0].nodes.dot.visible).toBe(true);
});

test('an icon of one feature opens its panel alone', (game) => {
  const notice = newPanel();
  const { btn } = frameOf(NOTICE).mainIconData;
  expect(btn.onStage).toBe(false);
  // A `btnID` other than 0 binds the panel directly to the icon, so `hasStrip` is false and the
  // frame itself stays closed.
  notice.bindToBottomView(-1, -1, '0', NOTICE);
  expect(btn.parent).toBeTruthy();
  frameOf(NOTICE).onMainIconFun();
  game.shown(notice);
  expect(frameOf(NOTICE).isOpen).toBe(false);
});

test('a page without a frame says in one line what to mend, instead of lying in a corner', (game) => {
  const told: string[] = [];
  reportTo((what) => told.push(what));
  const unbound = newPanel(dingzhichengzhangUI);
  const bound = newPanel(dingzhichengzhangUI);
  bound.bindToBottomView(-1, -1, '7', 0, 69106000);
  // The order matches the expected messages: no tab registered, a tab that no row provides, and a
  // manager that is no `FramedPanel`.
  for (const page of [unbound, bound, new ManagerBase(dingzhichengzhangUI)]) game.open(page);
  expect(told).toEqual(
    ['registers no tab', 'gives the tab 69106000_7', 'extend FramedPanel'].map((words) =>
      expect.stringContaining(words),
    ),
  );
});

test('panels that need the bars of the main screen open without tabs', (game) => {
  const code = newPanel(jihuomaduihuanUI);
  // Bound without a `mainID`, the panel counts as a function and not as an activity.
  bind('56_0', code);
  frameOf(FREE).onMainIconFun();
  game.shown(code);
  expect(frameOf(FREE).isOpen).toBe(false);
});

test('what a window shows inside opens that window in its tab', (game) => {
  const type = 3;
  const subType = 1;
  const row = 67622001;
  const panel = SysRef.hefuManager.id2Open[type][subType];
  run(game, type, row);
  // The panel is opened directly, not by its icon; its `FramePlace` finds the frame and opens that
  // at the panel's tab instead.
  panel.openMe();
  game.shown(panel);
  expect([frameOf(MERGED).isOpen, tabs(MERGED)]).toEqual([true, ['合泽目标']]);
});

test('a page of the short version has the first two icons alone', (game) => {
  const icons = () =>
    SysRef.bottomViewManager.bottomViewArr.filter(({ mainIconData }) => mainIconData.btn.onStage).length;
  expect(icons()).toBeGreaterThan(2);
  LoginInfo.varsiontype = '1';
  game.receive('28.4', { infos: [] });
  // `btnVis` is worked out when an icon renders, so the icons already in the city stay until they
  // are rendered again.
  SysRef.bottomViewManager.refreshBox();
  expect(icons()).toBeLessThanOrEqual(2);
});

test('whoever looks for another tab is not taken back to the open one when something arrives', (game) => {
  const frame = SysRef.bottomViewManager.bottomViewArr.find(
    ({ mainIconData }) => mainIconData.tpl.name === 'btnLimit',
  )!;
  frame.onMainIconFun();
  game.wait(1000);
  const { zhujiemianTab } = frame.uiLoader!.view!;
  const began = zhujiemianTab.scrollBar.value;
  // Far enough to put the open tab out of sight; otherwise `isLeft` would be false and the test
  // would prove nothing.
  zhujiemianTab.scrollTo(zhujiemianTab.array.length - 8);
  const looksAt = zhujiemianTab.scrollBar.value;
  frame.freshSubView();
  expect(looksAt).toBeGreaterThan(began + zhujiemianTab.width);
  expect(zhujiemianTab.scrollBar.value).toBe(looksAt);
  // A new opening calls `reveal` without asking `isLeft`, so the strip returns to the tab that
  // opens.
  frame.closeMe();
  frame.onMainIconFun();
  game.wait(1000);
  expect(zhujiemianTab.scrollBar.value).toBe(began);
});
