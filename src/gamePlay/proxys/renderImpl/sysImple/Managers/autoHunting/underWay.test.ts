/*
 * Checks that a boss fight goes on when its page is left, and that its result is counted once and
 * told once. Most tests begin with fightElsewhere, which leaves a fight running behind the city,
 * then start something else and end the battle with skip or checkFinishChlg. They compare two
 * things that may come at different times: the stages passed, which the player's record holds, and
 * the panels opened, which watch counts. Waits are needed between steps, as fights and answers
 * take time.
 */
import { vi } from 'vitest';
import type { ManagerBase } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, MapActType, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { lineUp, strongest } from '#test/lineUp';
import { StageSucPanel } from './StageSucPanel';

const BOSS = { opttype: 2 };
/** The first stage. */
const STAGE = 1001;

const passed = ({ player }: Game): number => player.done('stagePass');

/** Asks for the boss, sees it fall in, and leaves for the city. */
function fightElsewhere(game: Game): void {
  SysRef.funEntranceManager.changeUI2CombatMode();
  game.tap(game.shown(SysRef.combatInfoManager).btnChlg);
  game.shown(SysRef.stageField);
  game.wait(3000);
  SysRef.funEntranceManager.changeUI2HomeMode();
  game.wait(500);
  // What the tests build on: the page is closed, the fight still runs, and nothing is passed yet.
  expect([SysRef.stageField.isOpen, SysRef.stageField.combating, passed(game)]).toEqual([false, true, 0]);
}

/**
 * Lets the battle run for a while before it asks for the result, then leaves half a second for the
 * answer.
 */
function skip(game: Game): void {
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(500);
}

/** How often each of these has opened by the end. */
function watch(...panels: ManagerBase[]): () => number[] {
  const counts = panels.map(() => 0);
  // Wraps openMe of each panel and still calls the real one, so the panels behave as before.
  // Openings before this call are not counted, so it must come before the step under test.
  panels.forEach((panel, i) => {
    const open = panel.openMe;
    panel.openMe = (...how) => {
      counts[i]++;
      return open.apply(panel, how);
    };
  });
  // Hands out the same array each time, in the order of the panels given.
  return () => counts;
}

test('a boss fight that was left for another battle is won all the same, and both are told once', (game) => {
  fightElsewhere(game);
  const told = watch(StageSucPanel.getMe(), ChlgRwdPanel.getMe(), ChlgFailPanel.getMe());
  const { player } = game;
  // The tower battle has to be won too, since the end expects floor + 1.
  lineUp(player, strongest(player), 24);
  const floor = SysRef.practiceTower.topfloor;
  SysRef.practiceTower.reqChaNextStage();
  game.shown(SysRef.practiceTowerField);
  // Nothing covers the battle that plays now.
  expect([passed(game), told()]).toEqual([1, [0, 0, 0]]);
  // Ends the tower battle. Its own reward comes first, and the stage's victory only once that
  // panel is closed.
  skip(game);
  for (const panel of [ChlgRwdPanel.getMe(), StageSucPanel.getMe()]) {
    game.shown(panel as ManagerBase);
    panel.closeMe();
  }
  // Time for a panel to open again by mistake; the counts below would then be 2.
  game.wait(1000);
  expect([passed(game), SysRef.practiceTower.topfloor, told()]).toEqual([1, floor + 1, [1, 1, 0]]);
});

test('a victory told in the city leads to the next boss, and so does a defeat to the next try', (game) => {
  fightElsewhere(game);
  SysRef.stageField.checkFinishChlg();
  game.wait(3000);
  game.tap(game.shown(StageSucPanel.getMe()).btnConfirm);
  game.shown(SysRef.stageField);
  SysRef.funEntranceManager.changeUI2HomeMode();
  SysRef.stageField.checkFinishChlg(true);
  game.shown(StageSucPanel.getMe());
  // No fight is lost here: the panel is opened by hand for the first stage, to try its button
  // alone.
  ChlgFailPanel.getMe().showPanel(MapActType.CHAPTER, STAGE);
  game.tap(game.shown(ChlgFailPanel.getMe()).btnAgain);
  game.shown(SysRef.stageField);
});

test('a victory told in the city does not call the next boss by itself', (game) => {
  fightElsewhere(game);
  SysRef.stageField.checkFinishChlg();
  game.wait(3000);
  const victory = StageSucPanel.getMe();
  game.shown(victory);
  // From later stages on the next one follows when the time is up.
  Object.assign(victory, { _practiceFloor: 0 });
  // Plays the end of the countdown without waiting for it. The cast is needed because the type
  // does not offer this method.
  (victory as unknown as { cd4Close(rest: number): void }).cd4Close(0);
  game.wait(1000);
  expect([victory.isOpen, SysRef.stageField.combating, passed(game)]).toEqual([false, false, 1]);
});

test('a battle that comes while the player only watches one takes the screen, and keeps it', (game) => {
  const { combatChlgManager, funEntranceManager, previewInsField, stageField } = SysRef;
  const preview = () => SysRef.sendRpcNotice('7.37', { indexval: 1011001 });
  preview();
  game.shown(previewInsField);
  SysRef.adventureManager.fightBoss();
  game.shown(stageField);
  game.wait(1000);
  expect([stageField.isOpen, funEntranceManager.HomeMode]).toEqual([true, false]);
  // Hands over a copy, so the handler does not get the very object that the field holds.
  combatChlgManager.handleChlgCombat(structuredClone(stageField.origChlgInfo!), false, 1);
  game.shown(stageField);
  preview();
  game.shown(previewInsField);
  // A page that gives the screen back a little later would be caught by this second.
  game.wait(1000);
  expect([previewInsField.isOpen, funEntranceManager.HomeMode]).toEqual([true, false]);
});

test('who watches a replay meanwhile passes the stage, and hears of it afterwards', (game) => {
  fightElsewhere(game);
  const told = watch(StageSucPanel.getMe());
  SysRef.combatChlgManager.handleChlgCombat(structuredClone(SysRef.stageField.origChlgInfo!), true);
  game.shown(SysRef.stageField);
  game.wait(2000);
  // The stage is passed while the replay still runs, but its panel is held back until skip ends
  // that.
  expect([SysRef.stageField.isReplay, passed(game), told()]).toEqual([true, 1, [0]]);
  skip(game);
  game.shown(StageSucPanel.getMe());
  expect(told()).toEqual([1]);
});

test('a boss that is asked for five times is beaten once; who has left it may ask again', (game) => {
  const { sendRpcNotice } = SysRef;
  for (let i = 0; i < 5; i++) sendRpcNotice('7.14', BOSS);
  // Five requests for the result of one fight still count as one victory.
  for (let i = 0; i < 5; i++) sendRpcNotice('7.12');
  game.wait(500);
  expect(passed(game)).toBe(1);
  sendRpcNotice('7.14', BOSS);
  // Nobody asks for this result. After ten seconds the next request for a boss is enough to raise
  // the count from 1 to 2.
  game.wait(10_000);
  sendRpcNotice('7.14', BOSS);
  game.wait(100);
  expect(passed(game)).toBe(2);
});

test('each result belongs to its own battle, whatever was asked for before', (game) => {
  fightElsewhere(game);
  // A page that never asks for a result.
  SysRef.sendRpcNotice('7.37', { indexval: 1011001 });
  game.shown(SysRef.previewInsField);
  skip(game);
  game.shown(StageSucPanel.getMe());
  StageSucPanel.getMe().closeMe();
  SysRef.adventureManager.reqChlgBoss();
  game.shown(SysRef.stageField);
  // One stage is passed, so the new fight is on 1001 + 1 = 1002; the victory told before has not
  // been counted for it.
  expect([SysRef.stageField.insTpl?.id, passed(game)]).toEqual([STAGE + 1, 1]);
  skip(game);
  expect([game.shown(StageSucPanel.getMe()).onStage, passed(game)]).toEqual([true, 2]);
});

test('a result that is lost with the line comes once more', (game) => {
  fightElsewhere(game);
  const told = watch(StageSucPanel.getMe());
  game.loseLine();
  SysRef.stageField.checkFinishChlg();
  game.wait(1000);
  game.shown(StageSucPanel.getMe());
  // The request went out twice, the first lost with the line, yet there is one victory and one
  // panel.
  expect([passed(game), told(), game.sent('7.12').length]).toEqual([1, [1], 2]);
});

test('a battle that was lost with the line begins after the login; one that has begun does not begin again', (game) => {
  const told = watch(StageSucPanel.getMe());
  SysRef.funEntranceManager.changeUI2CombatMode();
  // The line is lost in either direction: first on stage 1001, then on 1002, as the first round is
  // won.
  for (const [i, lost] of (['down', 'up'] as const).entries()) {
    // The spy still lets the fight begin. It is made anew each round, so one call is expected both
    // times, while told keeps adding up to i + 1.
    const begins = vi.spyOn(SysRef.stageField, 'startChlgCombat');
    SysRef.adventureManager.reqChlgBoss();
    game.loseLine(false, lost);
    game.shown(SysRef.stageField);
    game.wait(4000);
    const insid = STAGE + i;
    expect([SysRef.stageField.combating, SysRef.stageField.insTpl?.id, begins.mock.calls.length]).toEqual([
      true,
      insid,
      1,
    ]);
    skip(game);
    game.shown(StageSucPanel.getMe());
    expect([passed(game), told()]).toEqual([i + 1, [i + 1]]);
    StageSucPanel.getMe().closeMe();
    begins.mockRestore();
  }
});
