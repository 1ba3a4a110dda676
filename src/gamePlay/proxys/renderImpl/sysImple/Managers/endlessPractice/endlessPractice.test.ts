import { ChlgRwdPanel, SysRef, Time, TimerServer } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { lineUp } from '#test/lineUp';
import { BuffPanel } from './BuffPanel';
import { EndlessRankPanel } from './EndlessRankPanel';
import { EndlessSupport } from './EndlessSupport';
import { RwdPanel } from './RwdPanel';

const DAY = 24 * 3_600_000;

/** Plays waves until a blessing waits, or the run is over. */
const fight = (game: Game) => {
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(600);
};

test('a run goes from blessing to blessing until the heroes fall; the way pays once a day', (game) => {
  lineUp(game.player);
  const { endlessManager } = SysRef;
  const panel = game.open(endlessManager);
  game.tap(panel.btnGo);
  let waves = 0;
  while (BuffPanel.getMe().isOpen && waves < 200) {
    game.tap(game.shown(BuffPanel.getMe()).listBuff.getCell(0)!, 'btnChoose');
    fight(game);
    waves++;
  }
  expect(waves).toBeGreaterThan(5);
  expect(game.shown(ChlgRwdPanel.getMe()).listRwd.array.length).toBeGreaterThan(0);
  ChlgRwdPanel.getMe().closeMe();
  game.shown(endlessManager);
  expect([panel.btnGo.disabled, endlessManager.topWave]).toEqual([true, waves - 1]);
  endlessManager.showRewards();
  game.tap(game.shown(RwdPanel.getMe()).listSuper.getCell(0)!, 'get');
  expect(game.sent('13.9')).toEqual([{ index: 5 }]);
  RwdPanel.getMe().closeMe();
  game.closeRewards();
  game.wait(DAY);
  expect(endlessManager.leftToday).toEqual({ left: 1, all: 1 });
  // The run begins higher up now, and so does what it promises.
  game.open(endlessManager);
  const promised = panel.listRwd.array;
  game.tap(panel.btnGo);
  expect([panel.listRwd.array, panel.labWave.text === '第1波']).toEqual([promised, false]);
});

test('who gives up in the middle of a wave ends the run there, with the waves won before', (game) => {
  lineUp(game.player);
  const { combatInfoManager, endlessManager } = SysRef;
  game.tap(game.open(endlessManager).btnGo);
  for (let wave = 0; wave < 3; wave++) {
    game.tap(game.shown(BuffPanel.getMe()).listBuff.getCell(0)!, 'btnChoose');
    if (wave === 2) combatInfoManager.disContinue = true;
    fight(game);
  }
  expect([BuffPanel.getMe().isOpen, endlessManager.topWave]).toEqual([false, 2]);
});

test('who does not choose in time is given a blessing', (game) => {
  game.tap(game.open(SysRef.endlessManager).btnGo);
  game.shown(BuffPanel.getMe());
  game.sent('13.6');
  game.wait(21_000);
  expect([game.sent('13.6').length, BuffPanel.getMe().isOpen]).toEqual([1, false]);
});

test('the next wave takes nobody away from what they do meanwhile', (game) => {
  lineUp(game.player);
  const { endlessField, endlessManager, funEntranceManager, raceMainPanel } = SysRef;
  game.tap(game.open(endlessManager).btnGo);
  game.tap(game.shown(BuffPanel.getMe()).listBuff.getCell(0)!, 'btnChoose');
  game.wait(3000);
  funEntranceManager.changeUI2HomeMode(true);
  game.open(raceMainPanel);
  endlessField.checkFinishChlg(true);
  game.wait(1000);
  game.sent('13.8');
  game.wait(21_000);
  expect([game.sent('13.8').length, endlessField.isOpen, raceMainPanel.isOpen]).toEqual([1, false, true]);
});

test('at midnight nobody waits for yesterday’s next wave', (game) => {
  game.wait(TimerServer.getNextDay(false) - Time.nowMs - 10_000);
  const panel = game.open(SysRef.endlessManager);
  game.tap(panel.btnGo);
  game.shown(BuffPanel.getMe());
  game.wait(12_000);
  expect([BuffPanel.getMe().isOpen, panel.btnGo.disabled, panel.btnGo.label]).toEqual([false, false, '出发']);
});

test('who leaves in the middle of a run finds it ended the next day, as far as the heroes came', (game) => {
  lineUp(game.player);
  game.tap(game.open(SysRef.endlessManager).btnGo);
  game.tap(game.shown(BuffPanel.getMe()).listBuff.getCell(0)!, 'btnChoose');
  fight(game);
  game.shown(BuffPanel.getMe());
  const { topWave } = SysRef.endlessManager;
  game.sleep(DAY);
  const [letter] = postOf(game.player)
    .of(game.player)
    .filter(({ title }) => title === '无尽试炼每日奖励');
  expect([letter.items.length > 0, SysRef.endlessManager.topWave > topWave + 1]).toEqual([true, true]);
  expect(letter.text).toContain(`第${SysRef.endlessManager.topWave}波`);
});

test('one hero comes to help, one goes', (game) => {
  const support = EndlessSupport.getMe();
  support.openByIndex(0);
  const panel = game.shown(support);
  const at = panel.listSupportMe.array.findIndex(({ hero }) => hero.canHire);
  panel.listSupportMe.scrollTo(at);
  game.tap(panel.listSupportMe.getCell(at)!, 'btnChoose');
  game.wait(100);
  expect(support.meHire).toHaveLength(1);
  expect(panel.listSupportMe.getCell(at)!.nodes.btnChoose.disabled).toBe(true);
});

test('those who came further are stronger', (game) => {
  game.tap(game.open(SysRef.endlessManager).btnRank);
  const { listRank } = game.shown(EndlessRankPanel.getMe());
  const rivals = listRank.array.toSorted((a, b) => Number(b.dwValue2) - Number(a.dwValue2));
  const waves = rivals.map(({ dwValue }) => Number(dwValue));
  expect([waves.length > 10, waves]).toEqual([true, waves.toSorted((a, b) => b - a)]);
});

test('a tap on one of those who came furthest shows who they are', (game) => {
  game.tap(game.open(SysRef.endlessManager).btnRank);
  const { box0 } = game.shown(EndlessRankPanel.getMe());
  game.tap(box0);
  expect(game.sent('2.16')).toEqual([{ onlyid: box0.dataSource!.onlyId }]);
});
