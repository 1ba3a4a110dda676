import { expect as check, test as plain, vi } from 'vitest';
import { CardTool, CostMessageBox, MyLogicData, SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import type { Game } from '#test';
import { expect, test } from '#test';
import { levelAt } from './worshipRules';

plain('offerings fill level after level, and the last one is full', () => {
  const needs = [30, 45, 0];
  check([29, 30, 74, 75, 500].map((offered) => levelAt(needs, offered))).toEqual([
    { lev: 0, rest: 29 },
    { lev: 1, rest: 0 },
    { lev: 1, rest: 44 },
    { lev: 2, rest: 0 },
    { lev: 2, rest: 425 },
  ]);
});

test('offerings are taken once a day, and strengthen the heroes of their job as the server counts it', (game) => {
  const { player } = game;
  player.gain('701001_900000|701002_9000');
  const page = game.open(SysRef.worshipManager);
  const button = (i: number) => page.listOffer.cells[i].nodes.btnBuy;
  const cards = CardTool.getCards().filter(({ job }) => job === 0);
  const before = cards.map(({ Cp }) => Cp);
  game.tap(button(0));
  game.wait(500);
  game.closeRewards();
  expect([page.labProg.text, (button(0) as { disabled?: boolean }).disabled]).toEqual(['10/30', true]);
  // Jade asks first.
  game.tap(button(3));
  game.tap(game.shown(CostMessageBox.getMe()).btnConfirm);
  game.wait(200);
  expect(page.labLev.text).toBe('1级');
  for (const [i, card] of cards.entries()) {
    expect(card.Cp).toBeGreaterThan(before[i]);
    expect(Math.round(card.Cp)).toBe(Math.round(player.powerOf(card.OnlyID)));
  }
  SysRef.sendRpcNotice('31.231', { index: 67_932_000, cointype: 1 });
  game.wait(200);
  expect(game.messages()).toEqual(['今天已经供过了']);
  game.wait(24 * 3_600_000);
  expect((button(0) as { disabled?: boolean }).disabled).toBe(false);
});

const press = (game: Game, ms: number): void => {
  const { imgWorship } = SysRef.wgEntranManager.ui;
  imgWorship.emit('mousedown', null as never);
  game.wait(ms);
  imgWorship.emit('click', null as never);
};

test('a tap on a building opens it, a long press only pulls the map, whose layers end together', (game) => {
  const map = game.open(SysRef.wgEntranManager);
  press(game, 300);
  expect(SysRef.worshipManager.isOpen).toBe(false);
  press(game, 100);
  game.shown(SysRef.worshipManager);
  expect(SysRef.wgEntranManager.isOpen).toBe(true);
  SysRef.worshipManager.closeMe();
  map.boxImg.x = map.width - map.f5.width;
  SysRef.wgEntranManager.onMapMoving();
  for (const layer of [map.f1, map.f2, map.f3, map.f4, map.f5])
    expect(map.boxImg.x + layer.x + layer.width).toBeCloseTo(map.width);
  expect(map.f6.x).toBe(map.f3.x);
});

test('the map announces the tournament, folds its bars, and stays shut where it is hidden', (game) => {
  const map = game.open(SysRef.wgEntranManager);
  const { krManager, wgEntranManager } = SysRef;
  const shownAfter = (seconds: number): boolean => {
    krManager.sumInfo = { ...krManager.sumInfo!, seasonBeginTime: MyLogicData.data.srvSysSec - seconds };
    wgEntranManager.updateWgBattleEff();
    return map.boxWill.visible;
  };
  const [from, to] = [779, 526].map((id) => game.player.setting(id));
  expect([from - 1, from, to, to + 1].map(shownAfter)).toEqual([false, true, true, false]);

  for (const dot of [map.imgTipMail, map.imgTipFriend, map.imgTipRank, map.imgTipVideo, map.imgTipDailyTask])
    dot.visible = false;
  wgEntranManager.BoxLDVis = false;
  game.wait(400);
  expect([map.boxTip.visible, map.boxLDH.visible, map.boxLDV.visible]).toEqual([false, false, false]);
  wgEntranManager.BoxLDVis = true;
  game.wait(400);
  expect([map.boxLDH.x, map.boxLDH.visible, map.boxLDH.alpha]).toEqual([38, true, 1]);

  wgEntranManager.closeMe();
  GameArgs.args = { ...GameArgs.args, hideWg: 1 };
  expect(wgEntranManager.openMe()).toBe(false);
  GameArgs.args = { ...GameArgs.args, hideWg: 0 };
  expect(game.messages()).toEqual(['敬请期待']);
});

test('who comes for the first time is shown around, and told of the season with a later visit', (game) => {
  const { guideManager, othersManager, wgEntranManager } = SysRef;
  const seen = new Set<number>();
  vi.spyOn(othersManager, 'checkGuide').mockImplementation((id) => seen.has(id));
  game.open(wgEntranManager);
  expect(guideManager.guideId).toBe(3028);
  guideManager.removeGuide(3028);
  seen.add(3028);
  wgEntranManager.closeMe();
  game.wait(500);
  game.open(wgEntranManager);
  game.wait(100);
  expect(guideManager.guideId).toBe(3029);
});
