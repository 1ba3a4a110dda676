/*
 * Checks the odds that draws show, the count towards a sure prize, and that tickets can be had at
 * all. The first test walks through the draws by window and tab and opens the same OddsPanel from
 * each one's button. The others follow one draw over a day and a lost line, and search the reward
 * tables for each ticket.
 */
import { vi } from 'vitest';
import type { View } from '#engine';
import type { ActFrameManager, ManagerBase, OddsButton } from '#game';
import { ItemTpl, OddsPanel, SysRef } from '#game';
import { expect, test } from '#test';

/**
 * The views differ, but the test needs just this button from each of them.
 */
type DrawView = View & { readonly btnOdds: OddsButton };

test('each draw that costs something tells its odds, and they are whole; and what comes for sure, with the draws left', (game) => {
  // Where a draw promises something for sure, the last part is the pattern its text must match;
  // without it the text is not checked.
  const draws: readonly (readonly [ActFrameManager, window: number, subType: number, sure?: RegExp])[] = [
    [SysRef.goldEggManager, 10, 30],
    [SysRef.ybLottery, 16, 2],
    [SysRef.zenSpiritWorldManager, 54, 129, /^60次内必得.+×\d+，最多还差60次$/],
    [SysRef.relicSkinLottery, 51, 124, /^\d+次内必得.+，最多还差\d+次$/],
    [SysRef.astrologyAct, 46, 104, /^20次内必得内圈奖品，最多还差20次$/],
    [SysRef.petOptional, 56, 138],
    [SysRef.optionSummon, 12, 42],
    [SysRef.qianchouFrame, 73, 194],
    [SysRef.festActManager, 11, 101],
    [SysRef.appraisalNewManager, 27, 59],
    [SysRef.limitManager, 2, 49, /^\d+次内必得.+，最多还差\d+次$/],
    [SysRef.limitManager, 2, 72],
    [SysRef.limitManager, 2, 197],
  ];
  for (const [frame, window, subType, sure] of draws) {
    frame.jumpToBottomView(window, subType);
    const { btnOdds } = game.shown(frame.id2Open[window][subType] as unknown as ManagerBase<DrawView>);
    game.tap(btnOdds);
    const { labSure, listOdds } = game.shown(OddsPanel.getMe());
    const prizes = listOdds.array;
    if (sure) expect(labSure.text).toMatch(sure);
    // Each rate is text such as "0.4%", already rounded, so the sum may miss 100 by a little and
    // is rounded before it is compared.
    const sum = prizes.reduce((all, { rate }) => all + Number.parseFloat(rate), 0);
    const isNamed = prizes.every(({ dwBaseId }) => ItemTpl.queryByID(dwBaseId)?.name);
    // The window and tab stand on both sides only so that a failure tells which draw it was.
    expect([`${window}_${subType}`, Math.round(sum), isNamed]).toEqual([`${window}_${subType}`, 100, true]);
    OddsPanel.getMe().closeMe();
  }
});

test('draws count towards what is sure over days and lost lines', (game) => {
  const { zenSpiritWorldManager: shrine } = SysRef;
  // Holds the roll near its upper end, so that the draw does not hang on chance.
  const prizes = vi.spyOn(Math, 'random').mockReturnValue(0.999);
  shrine.jumpToBottomView(54, 129);
  game.tap(game.shown(shrine.zenSpiritWorldImpl).btn1);
  game.wait(3000);
  prizes.mockRestore();
  game.closeRewards();
  game.wait(24 * 3_600_000);
  game.loseLine();
  game.receive('28.29');
  game.wait(4000);
  // One draw was made, so 59 of the 60 are left; the day, the lost line and the 28.29 message must
  // not set the count back.
  expect(shrine.zenSpiritWorldImpl.odds.sure).toMatch(/最多还差59次$/);
});

test('what draws of events take can be earned and bought while they run', ({ player }) => {
  const tickets = [
    ...[670020, 670040, 670160, 670220, 670280, 672080, 672400],
    ...[672420, 673080, 673081, 673820, 701163, 701178],
  ];
  // Parsing stops at the first character that is no digit, so "670160_10" is read as item 670160.
  const has = (rewards: string, item: number): boolean =>
    rewards.split('|').some((each) => Number.parseInt(each, 10) === item);
  const rewards = [
    ...player.table('mydb_huodongzi_tbl').map((row) => row['奖励物品（战）|s']),
    ...player.table('mydb_rmblibao_tbl').map((row) => row['奖励道具|s']),
  ];
  // Keeps the tickets that no reward offers, so a failure lists exactly those.
  expect(tickets.filter((item) => !rewards.some((each) => has(each, item)))).toEqual([]);
});
