import { CardFormatType, GameAction, StrTools, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { GemChapterPanel } from './GemChapterPanel';
import { GemDailyRwdPanel } from './GemDailyRwdPanel';
import { GemFightPanel } from './GemFightPanel';
import { GemFormat } from './GemFormat';
import { GemInsRetPanel } from './GemInsRetPanel';
import { SecretFmtPanel } from './SecretFmtPanel';

const done = (count: number, doneinfo: number) =>
  Array.from({ length: count }, (_, i) => ({ insindex: i + 1, doneinfo }));

const fight = (game: Game, format: GemFormat, result: GemInsRetPanel) => {
  game.tap(game.shown(GemFightPanel.getMe()).btnCha);
  const editor = game.shown(format);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.endBattle(result);
  game.wait(600);
};

test('its door in the field of trials leads to the board', (game) => {
  GameAction.doAction(1037);
  game.shown(SysRef.gemInsManager);
});

test('the field of trials stays open behind the board', (game) => {
  game.open(SysRef.trainingManager);
  game.open(SysRef.gemInsManager);
  SysRef.gemMain.closeMe();
  game.wait(500);
  expect(SysRef.trainingManager.isOpen).toBe(true);
});

test('who hangs on the board is caught one after the other, for a first reward', (game) => {
  const board = game.open(SysRef.gemInsManager);
  game.tap(board.box1);
  expect(game.messages()).toEqual(['请先通关前面的关卡']);
  game.tap(board.box0);
  fight(game, GemFormat.getMe(), GemInsRetPanel.getMe());
  expect([SysRef.gemInsManager.stars > 0, board.labLeft.text]).toEqual([true, '首通赏还剩 5/6']);
  expect(board.box1.nodes.selected.visible).toBe(true);
  game.tap(board.box1);
  game.shown(GemFightPanel.getMe());
});

test('whoever has all stars of a stage still sees the reward that waits for another victory', (game) => {
  const board = game.open(SysRef.gemInsManager);
  const shown = [0b111, 0b111 | (1 << 31)].map((doneinfo) => {
    game.receive('13.17', { leveldoneinfos: done(1, doneinfo) });
    game.tap(board.box0);
    const { boxRwd } = game.shown(GemFightPanel.getMe());
    GemFightPanel.getMe().closeMe();
    return boxRwd.visible;
  });
  expect(shown).toEqual([true, false]);
});

test('chapters follow each other, and pay for all their stars', (game) => {
  const board = game.open(SysRef.gemInsManager);
  game.receive('13.17', { leveldoneinfos: done(6, 0b111) });
  expect([board.labStage.text, board.btnPrev.visible, board.btnNext.visible]).toEqual(['第2章', true, false]);
  game.tap(board.btnPrev);
  game.wait(600);
  expect([board.labStage.text, board.boxMid.x]).toEqual(['第1章', 65]);
  game.tap(board.btnChapter);
  game.tap(game.shown(GemChapterPanel.getMe()).listRwd.getCell(0)!, 'get');
  expect(game.sent('13.15')).toEqual([{ opttype: 2, param1: 1 }]);
  // Beside its prizes.
  game.shown(GemChapterPanel.getMe()).listRwd.getCell(2)!.click();
  expect(game.messages()).toContain('请先通关前面的章节');
});

test('stars open chests once and give something each day', (game) => {
  const board = game.open(SysRef.gemInsManager);
  game.receive('13.17', { leveldoneinfos: done(3, 0b111) });
  expect([board.labStar.text, board.proStar.value]).toEqual(['9/18', 0.1]);
  game.tap(board.listStar.getCell(0)!);
  game.tap(board.btnDailyRwd);
  game.tap(game.shown(GemDailyRwdPanel.getMe()).listRwd.getCell(0)!, 'get');
  expect(game.sent('13.15')).toEqual([
    { opttype: 3, param1: 9 },
    { opttype: 4, param1: 9 },
  ]);
});

test('the passage lets in as many as its mode says', (game) => {
  const board = game.open(SysRef.secretRoad);
  game.receive('28.158', { type: 1, difficulty: 1, refreshtime: 60 });
  expect(board.labTypeName.text).toContain('1');
  game.tap(board.box0);
  game.tap(game.shown(GemFightPanel.getMe()).btnCha);
  const editor = game.shown(SecretFmtPanel.getMe());
  game.tap(editor.btnAuto);
  expect(SecretFmtPanel.getMe().nowHeroNum).toBe(1);
  // Nobody ends up at a stage that they haven't chosen.
  game.receive('28.158', { type: 2, difficulty: 1, refreshtime: 60 });
  expect([SecretFmtPanel.getMe().isOpen, board.labTypeName.text]).toEqual([false, '这几日只容3人通过']);
});

test('of those who were chosen for the wide passage the strongest goes into the narrow one', (game) => {
  const format = SecretFmtPanel.getMe();
  format.showMe(6, () => {});
  const editor = game.shown(format);
  game.tap(editor.btnAuto);
  const chosen = format.nowHeroNum;
  game.tap(editor.btnSave);
  game.wait(500);
  const { cardFormatManager, secretRoad } = SysRef;
  const powers = cardFormatManager.getCardsOfType(CardFormatType.SECRET_ROAD).map(({ Cp }) => Cp);
  game.receive('28.158', { type: 1, difficulty: 1, refreshtime: 60 });
  game.tap(game.open(secretRoad).box0);
  const stage = game.shown(GemFightPanel.getMe());
  const power = StrTools.getCurrencyStr(Math.max(...powers));
  expect([chosen > 1, stage.labMyCp.text]).toEqual([true, power]);
  game.tap(stage.btnCha);
  expect([format.nowHeroNum, Number(editor.labCP.text.replace(',', ''))]).toEqual([1, Math.max(...powers)]);
});
