import { vi } from 'vitest';
import { GameAction, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { FunOpenType } from './FunOpenType';

const LEVEL = 57;
const INVEST = 212;
/** Guides to doors that have just opened. */
const SHOP = 1014;
const RIFT = 1016;

/** The role of the stories has level 200. */
const setLevel = (game: Game, level: number, changed: number): void =>
  game.receive('2.2', { type: LEVEL, finalValue: level, changed });

test('a closed function says when it opens', (game) => {
  const { funcopenManager, investManager } = SysRef;
  setLevel(game, 11, -189);
  expect([investManager.openMe(), game.messages()]).toEqual([false, ['达到12级后开放']]);
  expect([funcopenManager.panelCanOpen(INVEST, false), game.messages()]).toEqual([false, []]);
  expect(funcopenManager.panelOpenDesc(INVEST)).toBe('达到12级开放');
});

test('a new level tells what it opens, and leads there', (game) => {
  const { levChange, investManager } = SysRef;
  setLevel(game, 10, -190);
  setLevel(game, 11, 1);
  expect(levChange.isOpen).toBe(false);
  setLevel(game, 12, 1);
  const { climb, listFun } = game.shown(levChange);
  game.wait(500);
  expect(climb.nodes.labLevel.text).toBe('12级');
  const index = listFun.array.findIndex((entry) => (entry as { labName: string }).labName === '投资');
  listFun.scrollTo(index);
  game.wait(100);
  game.tap(listFun.getCell(index)!);
  game.shown(investManager);
  expect(levChange.isOpen).toBe(false);
});

test('a new level brings its reward, and every fifth one is told', (game) => {
  const { levChange } = SysRef;
  const jade = 701002;
  setLevel(game, 3, -197);
  setLevel(game, 5, 2);
  const { listRwd } = game.shown(levChange);
  expect(listRwd.array).toContainEqual({ item: { dwBaseId: jade, dwCount: 20 } });
});

test('whoever waits for a level is called once', (game) => {
  const { funcopenManager } = SysRef;
  const calls: string[] = [];
  const wait = (level: number, name: string, reachOnlyReturn?: boolean): void => {
    const call = () => calls.push(name);
    for (let i = 0; i < 2; i++) funcopenManager.onceConditionsListener(FunOpenType.Level, level, call, reachOnlyReturn);
  };
  wait(201, 'at 201');
  wait(200, 'missed');
  expect(calls).toEqual([]);
  wait(200, 'reached', false);
  setLevel(game, 201, 1);
  setLevel(game, 202, 1);
  expect(calls).toEqual(['reached', 'reached', 'at 201']);
});

test('ways to things lead to purchases, passes and gifts, too', (game) => {
  const { foreverCard, rechargeManager, rewardManager, welfareManager } = SysRef;
  game.messages();
  const leadsTo = (action: number, manager: { readonly isOpen: boolean }): boolean => {
    GameAction.doAction(action);
    game.wait(500);
    return manager.isOpen;
  };
  const opened = [leadsTo(1056, rechargeManager), leadsTo(1167, rewardManager), leadsTo(1184, welfareManager)];
  opened.push(leadsTo(GameAction.eActionID.zhongShenKa, foreverCard));
  expect([opened, game.messages()]).toEqual([[true, true, true, true], []]);
});

test('a door greets also those who left the game before they came home', async (game) => {
  const greeted = () => SysRef.guideManager.guideId;
  vi.spyOn(SysRef.guideManager, 'running', 'get').mockReturnValue(true);
  for (const guide of [SHOP, RIFT]) SysRef.funcopenManager.checkGuideSys(guide);
  PfApi.getMe().reloadGame();
  await game.restart();
  vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
  SysRef.funcopenManager.checkAwaitSysGuide();
  const first = greeted();
  SysRef.guideManager.removeGuide(first);
  SysRef.funcopenManager.checkAwaitSysGuide();
  expect([first, greeted()]).toEqual([SHOP, RIFT]);
});

test('who closes the game while a door is shown is greeted there again, until all is said', async (game) => {
  const comeHome = (): number => {
    vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
    SysRef.funEntranceManager.changeUI2HomeMode(true);
    game.wait(3000);
    return SysRef.guideManager.guideId;
  };
  const visitAgain = async (): Promise<number> => {
    PfApi.getMe().reloadGame();
    await game.restart();
    return comeHome();
  };
  vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
  SysRef.funcopenManager.checkGuideSys(SHOP);
  const greeted = [SysRef.guideManager.guideId, await visitAgain()];
  SysRef.guideManager.curGuide?.skip();
  expect([...greeted, comeHome(), await visitAgain()]).toEqual([SHOP, SHOP, 0, 0]);
});
