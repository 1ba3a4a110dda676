import { vi } from 'vitest';
import { pointer, reportTo } from '#engine';
import { GameAction, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { FuncOpenManager } from './FuncOpenManager';
import { FuncOpenTpl } from './FuncOpenTpl';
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

test('what the city says of a function that opens next fits into its line', (game) => {
  const { labDesc } = game.shown(SysRef.nextDoorManager);
  const letters = Math.floor(labDesc.width / labDesc.fontSize);
  const announced = FuncOpenTpl.getAll().filter(({ neednotice }) => neednotice);
  expect(announced.length).toBeGreaterThan(0);
  expect(announced.flatMap(({ funcDesc }) => (funcDesc.length > letters ? [funcDesc] : []))).toEqual([]);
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

test('whoever comes home with two quick taps is told of the new level, and closes that with the next one', (game) => {
  const { autoHuntingManager, funEntranceManager, levChange } = SysRef;
  const { btnHome } = game.open(funEntranceManager);
  const tapHome = (): void => {
    const { x, y } = btnHome.localToGlobal(btnHome.width / 2, btnHome.height / 2);
    pointer.down(x, y);
    pointer.up(x, y);
    game.wait(100);
  };
  setLevel(game, 4, -196);
  funEntranceManager.changeUI2CombatMode(autoHuntingManager);
  game.wait(1000);
  setLevel(game, 5, 1);
  const isTold = [levChange.isOpen];
  for (let i = 0; i < 2; i++) tapHome();
  isTold.push(levChange.isOpen);
  game.wait(500);
  tapHome();
  expect([...isTold, levChange.isOpen]).toEqual([false, true, false]);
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

/** Those of the two doors were not seen, also after a new start. */
const forgetGuides = (): void => {
  const others = Object.getPrototypeOf(SysRef.othersManager) as typeof SysRef.othersManager;
  vi.spyOn(others, 'checkGuide').mockImplementation((id) => id !== SHOP && id !== RIFT);
};

/** Gives the guide that begins with the next visit. */
async function visitAgain(game: Game): Promise<number> {
  PfApi.getMe().reloadGame();
  await game.restart();
  game.wait(1500);
  return SysRef.guideManager.guideId;
}

test('a door greets also those who left the game before they came home', async (game) => {
  forgetGuides();
  vi.spyOn(SysRef.guideManager, 'running', 'get').mockReturnValue(true);
  for (const guide of [SHOP, RIFT]) SysRef.funcopenManager.checkGuideSys(guide);
  const first = await visitAgain(game);
  SysRef.guideManager.removeGuide(first);
  SysRef.funcopenManager.checkAwaitSysGuide();
  expect([first, SysRef.guideManager.guideId]).toEqual([SHOP, RIFT]);
});

test('no door calls a player away whom a guide leads home, or to heroes none of whom can rise', (game) => {
  const { funcopenManager, guideManager, othersManager } = SysRef;
  const HALL = 1012;
  const TO_BELL = 1029;
  vi.spyOn(othersManager, 'checkGuide').mockImplementation((id) => id !== HALL);
  const canRise = vi.spyOn(SysRef.cardMain, 'checkUpStar').mockReturnValue(false);
  funcopenManager.checkGuideSys(HALL);
  expect(guideManager.running).toBe(false);
  canRise.mockReturnValue(true);
  guideManager.pushGuide(TO_BELL, true);
  game.wait(300);
  funcopenManager.checkAwaitSysGuide();
  expect(guideManager.guideId).toBe(TO_BELL);
  guideManager.removeGuide(TO_BELL);
  funcopenManager.checkAwaitSysGuide();
  expect(guideManager.guideId).toBe(HALL);
  guideManager.curGuide!.skip();
});

test('who closes the game while a door is shown is greeted there again, until all is said', async (game) => {
  forgetGuides();
  SysRef.funcopenManager.checkGuideSys(SHOP);
  const guides = [SysRef.guideManager.guideId, await visitAgain(game)];
  SysRef.guideManager.curGuide?.skip();
  expect([...guides, await visitAgain(game)]).toEqual([SHOP, SHOP, 0]);
});

test('a feature that fails at the login keeps none of the others closed', () => {
  const faults = vi.fn();
  reportTo(faults);
  const manager = new FuncOpenManager();
  const opens = vi.fn();
  // Functions without a row are always open.
  manager.registerFunOpenListener(-1, () => {
    throw new Error('It has no place');
  });
  manager.registerFunOpenListener(-2, opens);
  manager.masterBaseAttriChange({} as never);
  expect([faults.mock.calls.length, opens.mock.calls.length]).toEqual([1, 1]);
});
