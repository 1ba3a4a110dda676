/*
 * Checks the track's arithmetic alone, then plays the workshop through the running game: draws,
 * the single look, its substitute, and the claiming of gifts and tasks.
 */
import { onTestFinished, vi } from 'vitest';
import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { halvesOf } from './goalTrack';

const FEATHER = 672420;
const MIRROR = 664266;
const INSTEAD = 209103;
const TYPE = 51;
const BENCH = 124;
const TASKS = 127;

test('the track between two gifts is split at its middle', () => {
  const goal = { dwBaseId: 1, dwCount: 1, count: 30, canGet: false, hasGet: false };
  // The upper half runs from 20 to 30 and the lower from 30 to 40. So 25 fills (25 - 20) / 10 =
  // 0.5 above, and 90 stays capped at 1.
  const halves = (currCnt: number) => halvesOf({ goal, currCnt, preTpl: { count: 10 }, nextTpl: { count: 50 } });
  expect([10, 20, 25, 30, 40, 90].map(halves)).toEqual([
    [0, 0],
    [0, 0],
    [0.5, 0],
    [1, 0],
    [1, 1],
    [1, 1],
  ]);
  // Without neighbours there is no track on either side.
  expect(halvesOf({ goal, currCnt: 40 })).toEqual([null, null]);
});

test('ten lucky draws at once bring a single look', (game) => {
  const { player } = game;
  player.gain(`${FEATHER}_10`);
  // The same lucky number each time would bring the look again and again within one batch.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  onTestFinished(() => random.mockRestore());
  SysRef.sendRpcNotice('28.155', { optype: 2 });
  game.wait(100);
  expect(player.count(MIRROR)).toBe(1);
});

test('sixty draws bring the new look, but only once; gifts are claimed on the track', (game) => {
  const { player } = game;
  const { relicSkinLottery: workshop } = SysRef;
  // The bag is emptied first, so that 120 feathers are just enough for both rounds of 60.
  player.pay(`${FEATHER}_${player.count(FEATHER)}`);
  player.gain(`${FEATHER}_120`);
  workshop.jumpToBottomView(TYPE, BENCH);
  const bench = game.shown(workshop.lottery);
  expect([bench.labPrize.text, bench.labLeft.text]).toEqual(['菱花镜', '60']);
  const before = player.count(INSTEAD);
  const drawAll = (): void => {
    // Six times ten draws make one full cycle of 60.
    for (let i = 0; i < 6; i++) {
      game.tap(bench.btn10);
      // A tap ends what plays.
      game.wait(200);
      game.tap(bench.boxSkip);
      game.wait(1000);
      game.shown(ItemGetPanel.getMe());
      game.closeRewards();
    }
  };
  drawAll();
  expect(player.count(MIRROR)).toBe(1);
  drawAll();
  // The second cycle brings the substitute, and the look stays single.
  expect([player.count(MIRROR), player.count(INSTEAD) > before]).toEqual([1, true]);

  game.tap(bench.listProg.getCell(0)!, 'ctn');
  game.wait(300);
  game.closeRewards();
  expect(bench.listProg.array.map(({ goal }) => goal.hasGet)).toEqual([true, false, false, false, false, false]);

  workshop.jumpToBottomView(TYPE, TASKS);
  const { listTask } = game.shown(workshop.tasks);
  // Remembered before the claim, so the task is found again wherever it then stands in the list.
  const first = listTask.array[0].tpl.index;
  game.tap(listTask.getCell(0)!, 'get');
  game.wait(300);
  expect(listTask.array.find(({ tpl }) => tpl.index === first)?.hasGet).toBe(true);
});
