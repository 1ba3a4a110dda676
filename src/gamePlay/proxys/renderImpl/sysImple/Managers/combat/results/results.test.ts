/*
 * Plays through the panels that end a battle, and the loading screen before one: a test opens a
 * panel, takes its view from `game.shown`, then waits or taps and looks at lists, labels and
 * callbacks. After a panel is shown anew, its view is asked for again before anything else is done
 * with it.
 */
import { vi } from 'vitest';
import { reportTo } from '#engine';
import {
  CardTool,
  ChlgFailPanel,
  ChlgRwdPanel,
  ChlgSucPanel,
  FightLoading,
  RDBinder,
  RDType,
  SysRef,
  WealthType,
} from '#game';
import { expect, test } from '#test';

const STAGE = 1003;
const TOWER = 49;
/**
 * Four ids take turns while counts run on from 1: in `things(5)` the fifth is 701001 again, with a
 * count of 5.
 */
const things = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ dwBaseId: [701001, 701003, 206015, 701013][i % 4], dwCount: i + 1 }));

test('a victory shows what came, one after the other, and closes by itself', (game) => {
  const panel = ChlgRwdPanel.getMe();
  panel.showPanel({ rwds: things(5) }, 2, false, STAGE);
  const view = game.shown(panel);
  expect([view.listRwd.height, view.listRwd.array.length, view.btnNext.visible]).toEqual([253, 0, false]);
  game.wait(700);
  const shown = view.listRwd.array.length;
  expect(shown > 0 && shown < 5).toBe(true);
  game.wait(1300);
  expect(view.listRwd.array.length).toBe(5);
  // The waits add up: some rewards are there by 700 ms, all five by 2000, and the panel is closed
  // by 5000.
  game.wait(3000);
  expect(panel.isOpen).toBe(false);
});

test('a tap hurries the victory', (game) => {
  const panel = ChlgRwdPanel.getMe();
  panel.showPanel({ rwds: things(3) }, TOWER, false, STAGE);
  const view = game.shown(panel);
  // The button can't be tapped while rewards still come in; a tap on the list brings all three and
  // both buttons at once.
  expect(() => game.tap(view.btnDone)).toThrow();
  game.tap(view.listRwd);
  expect([view.listRwd.array.length, view.btnDone.alpha, view.btnNext.alpha]).toEqual([3, 1, 1]);
  game.tap(view.btnDone);
  expect(panel.isOpen).toBe(false);
});

test('each victory calls back once, also when the next one takes its place', (game) => {
  const panel = ChlgRwdPanel.getMe();
  const called: string[] = [];
  const show = (name: string) =>
    panel.showPanel(
      { rwds: [] },
      TOWER,
      false,
      STAGE,
      () => called.push(`${name} closed`),
      () => called.push(`${name} goes on`),
    );
  show('first');
  game.shown(panel);
  show('second');
  // Being replaced counts as closing but not as going on, so only one callback has run.
  expect(called).toEqual(['first closed']);
  const view = game.shown(panel);
  game.wait(2000);
  game.tap(view.btnNext);
  expect(called).toEqual(['first closed', 'second closed', 'second goes on']);
});

test('experience fills the bar, level after level', (game) => {
  const panel = ChlgSucPanel.getMe();
  panel.showInfo(1, 0, 1_000_000, things(7), STAGE);
  const view = game.shown(panel);
  expect([view.labLev.text, view.labMapType.text, view.listItems.width]).toEqual(['1级', '第3关 浅滩', 469]);
  game.tap(view.listItems);
  expect(view.listItems.array.length).toBe(7);
  // 万 stands for ten thousand, so a million reads as 100万.
  expect(view.labAddExp.text).toBe('+100万');
  game.wait(2000);
  // `parseInt` stops at 级 and keeps the number before it.
  expect(Number.parseInt(view.labLev.text, 10)).toBeGreaterThan(4);
});

test('a defeat leads to advice', (game) => {
  const panel = ChlgFailPanel.getMe();
  let closed = 0;
  panel.showPanel(1, STAGE, false, () => closed++);
  const view = game.shown(panel);
  expect([view.labInsName.text, view.btnStatistics.visible]).toEqual(['第3关 浅滩', false]);
  game.tap(view.btnStrong);
  expect([panel.isOpen, closed]).toEqual([false, 1]);
});

test('after a defeat the strongest of those who have fought is there to grow', (game) => {
  const [first, ...others] = CardTool.getSortCpCards(true);
  // Another hero than the first of the sorted list, so that opening simply the strongest of all
  // would fail the test.
  const weak = others.find(({ CardID }) => CardID !== first.CardID)!;
  vi.spyOn(SysRef.stageField, 'lastChlgInfo', 'get').mockReturnValue({
    carobjs: [{ isplayerteam: true, cardid: weak.CardID, feature: [] }],
  } as never);
  ChlgFailPanel.getMe().showPanel(1, STAGE);
  game.tap(game.shown(ChlgFailPanel.getMe()).btnHero);
  expect([game.shown(SysRef.cardMain) !== null, SysRef.cardMain.card?.CardID]).toEqual([true, weak.CardID]);
});

test('a defeat offers the ways to grow that the player has by now', (game) => {
  const panel = ChlgFailPanel.getMe();
  const hints = (level: number) => {
    // The level must be in place before the panel opens, for it decides which hints are offered.
    game.receive('2.2', { type: WealthType.LEVEL, finalValue: level });
    panel.showPanel(1, STAGE);
    return game.shown(panel).listHints;
  };
  expect(hints(12).array.map(({ funName }) => funName)).toEqual(['给英雄升级', '鸣钟请新英雄', '换一身好装备']);
  const list = hints(65);
  expect(list.array.length).toBeGreaterThan(9);
  game.tap(list.cells[1]);
  expect([panel.isOpen, SysRef.summonManager.isOpen]).toEqual([false, true]);
  const again = hints(65);
  again.scrollTo(again.array.length - 1);
  const [before, last] = again.cells.slice(-2);
  expect(last.x - before.x).toBe(again.cellWidth);
});

test('what helps at once stands before other ways to grow', (game) => {
  const { cardMain, weaponStoreMan } = SysRef;
  const placeOf = (name: string): number => {
    ChlgFailPanel.getMe().showPanel(1, STAGE);
    return game.shown(ChlgFailPanel.getMe()).listHints.array.findIndex(({ funName }) => funName === name);
  };
  // Any object makes `canRise` true, so the hint for levels is ready and stands first.
  const levels = vi.spyOn(cardMain, 'checkUpLev').mockReturnValue({} as never);
  const places = [placeOf('给英雄升级')];
  levels.mockReturnValue(null);
  vi.spyOn(cardMain, 'checkUpRank').mockReturnValue(false);
  RDBinder.invite(weaponStoreMan, RDType.WEAPON_STORE, true);
  // With neither levels nor ranks waiting, but the dot of the weapon store on, 重铸神兵 is ready
  // instead. The sign is 1 because the hint for levels now stands behind it.
  places.push(Math.sign(placeOf('给英雄升级') - placeOf('重铸神兵')));
  expect(places).toEqual([0, 1]);
});

test("the loading screen tells when all files are there, or can't be had", (game) => {
  // What is missing is reported, too.
  reportTo(() => {});
  const panel = FightLoading.getMe();
  let told = 0;
  // Two files, none at all, and one that is missing: each round must call back just once, which
  // makes 3.
  for (const files of [{ effect: ['effect/1012/1012.sk', 'effect/1013/1013.sk'] }, {}, { map: ['map/missing.png'] }]) {
    panel.showPanel(files, () => told++);
    game.shown(panel);
    game.wait(1000);
    panel.closeMe();
  }
  expect(told).toBe(3);
});
