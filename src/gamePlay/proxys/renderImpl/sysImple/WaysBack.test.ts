import { vi } from 'vitest';
import type { TabBar } from '#engine';
import type { ManagerBase } from '#game';
import { GameAction, GetWayTip, ItemGetPanel, neighboursOf, openPanel, SysRef, UIStage } from '#game';
import { expect, test } from '#test';
import type { meiren4UI } from '#views';

const BOUNTY = 1012;
const HUNT = 901;
/** A soul that heroes rise by, and the shop that sells some. */
const SOUL = 206070;
const SHOP = 1006;

test('who has gone on from a list comes back to the same place in it', (game) => {
  const { dailyInsManager, dailyTaskManager } = SysRef;
  const { listTask, tabType } = game.open(dailyTaskManager);
  game.tap(tabType, 'item1');
  const at = listTask.array.findIndex(({ tpl }) => tpl.gameactionID === BOUNTY);
  listTask.scrollTo(at);
  game.wait(100);
  const scrolled = listTask.scrollBar.value;
  game.tap(listTask.getCell(at)!, 'btnGo');
  game.shown(dailyInsManager);
  expect(dailyTaskManager.isOpen).toBe(false);
  // However long that takes.
  game.wait(2 * 3_600_000);
  UIStage.getMe().closeUIInStack();
  game.shown(dailyTaskManager);
  expect([tabType.selectedIndex, listTask.scrollBar.value]).toEqual([1, scrolled]);
  // Whoever closes that, too, is home.
  UIStage.getMe().closeUIInStack();
  game.wait(1000);
  expect(UIStage.getMe().hasFloatUI()).toBe(false);
});

test('a task that is done on another page of its window leads back, too, and one that leads nowhere looks so', (game) => {
  const { rewardManager, timeZLManager, turnTableManager, welfareManager } = SysRef;
  game.open(timeZLManager);
  const { tabContentType, listTask } = game.shown(timeZLManager);
  game.tap(tabContentType, 'item1');
  const cellOf = (words: string) => listTask.cells.find(({ dataSource }) => dataSource?.tpl.desc === words)!;
  expect(cellOf('挑战宗门首领').nodes.btnOper.gray).toBe(true);
  game.tap(cellOf('转动转轮'), 'btnOper');
  game.shown(turnTableManager);
  UIStage.getMe().closeUIInStack();
  game.shown(timeZLManager);
  expect([welfareManager.isOpen, rewardManager.isOpen, tabContentType.selectedIndex]).toEqual([true, true, 1]);
  UIStage.getMe().closeUIInStack();
  game.wait(1000);
  expect(UIStage.getMe().hasFloatUI()).toBe(false);
});

test('a way to another tab of the same window leads back to the one before', (game) => {
  const { shopManager } = SysRef;
  const { tabType } = game.open(shopManager);
  game.tap(tabType, 'item1');
  const tip = GetWayTip.getMe();
  tip.openID(SOUL);
  const { listWay } = game.shown(tip);
  game.tap(listWay.cells.find(({ dataSource }) => dataSource.way.id === SHOP)!, 'btnGoto');
  game.shown(shopManager);
  expect(tabType.selectedIndex).toBe(0);
  UIStage.getMe().closeUIInStack();
  game.shown(shopManager);
  expect(tabType.selectedIndex).toBe(1);
});

test('on the hunt windows lead back as in the city', (game) => {
  const { dailyInsManager, dailyTaskManager, funEntranceManager } = SysRef;
  funEntranceManager.changeUI2CombatMode();
  game.wait(1000);
  const { listTask } = game.open(dailyTaskManager);
  const at = listTask.array.findIndex(({ tpl }) => tpl.gameactionID === BOUNTY);
  listTask.scrollTo(at);
  game.wait(100);
  game.tap(listTask.getCell(at)!, 'btnGo');
  game.shown(dailyInsManager);
  UIStage.getMe().closeUIInStack();
  game.shown(dailyTaskManager);
  expect(funEntranceManager.HomeMode).toBe(false);
});

test('who looks at their companions before a battle comes back to its line-up, and can still begin it', (game) => {
  const { beautyManager, cardFormatManager } = SysRef;
  const begin = vi.fn();
  cardFormatManager.openID(0, begin, null, true);
  game.tap(game.shown(cardFormatManager).btnBeauty);
  game.wait(1000);
  const plans = neighboursOf<{ readonly beautyChangePanel: ManagerBase<meiren4UI> }>().beautyChangePanel;
  game.tap(game.shown(plans).btnChange);
  game.shown(beautyManager);
  UIStage.getMe().closeUIInStack();
  game.tap(game.shown(cardFormatManager).btnSave);
  game.wait(500);
  expect(begin).toHaveBeenCalledOnce();
});

test('where nothing opens any more, as an event that has ended, the way leads on to the window before', (game) => {
  const { dailyInsManager, dailyTaskManager } = SysRef;
  const { waysBack } = UIStage.getMe();
  game.open(dailyTaskManager);
  const wayBack = dailyTaskManager.wayBack();
  dailyTaskManager.closeMe();
  game.open(dailyInsManager);
  waysBack.leave([[dailyTaskManager, wayBack]]);
  waysBack.leave([[{}, () => false]]);
  dailyInsManager.closeMe();
  game.shown(dailyTaskManager);
});

test('the back button leads from the hunt to the list that led there', (game) => {
  const { dailyTaskManager, funEntranceManager, keyboardManager } = SysRef;
  const { listTask } = game.open(dailyTaskManager);
  const at = listTask.array.findIndex(({ tpl }) => tpl.gameactionID === HUNT);
  listTask.scrollTo(at);
  game.wait(100);
  game.tap(listTask.getCell(at)!, 'btnGo');
  game.wait(1000);
  expect([funEntranceManager.HomeMode, dailyTaskManager.isOpen]).toEqual([false, false]);
  keyboardManager.back();
  game.shown(dailyTaskManager);
  expect(funEntranceManager.HomeMode).toBe(true);
});

test('a lost connection brings the window back with the tab that was chosen', (game) => {
  const { cardBagManager, rankManager, summonManager } = SysRef;
  const bars: [Parameters<typeof openPanel>[0] & object, () => TabBar][] = [
    [rankManager, () => rankManager.uiLoader!.view!.tabRank1],
    [summonManager, () => summonManager.uiLoader!.view!.tabSummon],
    [cardBagManager, () => cardBagManager.uiLoader!.view!.tabBelong],
  ];
  for (const [window, bar] of bars) {
    openPanel(window);
    game.shown(window);
    game.tap(bar(), 'item1');
    game.loseLine();
    game.receive('28.29');
    game.wait(8000);
    game.shown(window);
    expect([window.constructor.name, bar().selectedIndex]).toEqual([window.constructor.name, 1]);
    window.closeMe();
  }
});

test('what a player has just got stays before them when the line is back, and then the window where they were', (game) => {
  const { cardBagManager } = SysRef;
  const loseLine = (): void => {
    game.loseLine();
    game.receive('28.29');
    game.wait(8000);
  };
  openPanel(cardBagManager);
  game.shown(cardBagManager);
  const gains = [{ itemid: 701002, itemcount: 300 }];
  ItemGetPanel.showPanel(gains);
  game.shown(ItemGetPanel.getMe());
  // It comes once the others were seen.
  ItemGetPanel.getMe().showPanel(gains, { desc: '第十天' });
  for (let times = 0; times < 2; times++) loseLine();
  for (let windows = 0; windows < 2; windows++) {
    expect(ItemGetPanel.getMe().isOpen).toBe(true);
    game.closeRewards();
  }
  game.wait(2000);
  game.shown(cardBagManager);
  expect(ItemGetPanel.getMe().isOpen).toBe(false);
});

test('a lost connection brings back what a building has opened, and what was opened on the hunt', (game) => {
  const { actEntranceManager, bagManager, funEntranceManager, manHuangZhiDiManager } = SysRef;
  const { btnAutoHuting, btnBag } = funEntranceManager.uiLoader!.view!;
  const loseLine = (): void => {
    game.loseLine();
    game.receive('28.29');
    game.wait(8000);
  };
  game.tap(actEntranceManager.uiLoader!.view!.imgPet);
  game.shown(manHuangZhiDiManager);
  loseLine();
  game.shown(manHuangZhiDiManager);
  manHuangZhiDiManager.closeMe();
  game.tap(btnAutoHuting);
  game.wait(1000);
  game.tap(btnBag);
  game.shown(bagManager);
  loseLine();
  game.shown(bagManager);
  expect(funEntranceManager.HomeMode).toBe(false);
});

test('what can’t be had yet says why in place of the button that would lead there', (game) => {
  const tip = GetWayTip.getMe();
  tip.openID(206012);
  const { listWay } = game.shown(tip);
  const offers = listWay.cells.map(({ dataSource, nodes }) => ({
    closed: GameAction.closedBy(dataSource.way.id, '206012'),
    goes: nodes.btnGoto.visible,
    says: nodes.openDesc.visible,
  }));
  expect(offers.length).toBeGreaterThan(0);
  expect(offers.filter(({ closed, goes, says }) => goes === says || (goes && closed))).toEqual([]);
});

test('the back button holds a battle, and closes nothing that it hides', (game) => {
  const { combatInfoManager, dailyInsManager, keyboardManager } = SysRef;
  const { btnChlg } = game.open(dailyInsManager);
  game.tap(btnChlg);
  const { btnPause } = game.shown(combatInfoManager);
  const label = btnPause.label;
  expect([keyboardManager.back(), dailyInsManager.isOpen, btnPause.label === label]).toEqual([true, true, false]);
});
