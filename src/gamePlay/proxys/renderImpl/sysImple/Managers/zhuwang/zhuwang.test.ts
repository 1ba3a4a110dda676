/*
 * Plays the arena through its screens and compares what they show with the player's data. `fight`
 * taps through one series, from the search to the closed rewards, and two of the tests build on
 * it. Others edit teams, leave a series halfway, or wait past the end of a season to see what is
 * refused and what goes dark.
 */
import { ContestResult, ItemGetPanel, RDBinder, SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { TunedCard } from './TunedCard';
import { ZhuwangFoePanel } from './ZhuwangFoePanel';
import { ZhuwangTaskPanel } from './ZhuwangTaskPanel';
import { ZhuwangTeamPanel } from './ZhuwangTeamPanel';
import { ZhuwangTpl } from './ZhuwangTpl';
import { ZhuwangVedioPanel } from './ZhuwangVedioPanel';

const DAY = 24 * 3_600_000;

/** Gives how many fights the series had. */
const fight = (game: Game): number => {
  game.tap(game.shown(SysRef.zhuwang).btnSeek);
  game.tap(game.shown(ZhuwangFoePanel.getMe()).btnFight);
  // Asks at most three times and stops once the result is open, so a series that doesn't end fails
  // at the next line instead of looping on.
  for (let i = 0; i < 3 && !ContestResult.getMe().isOpen; i++) SysRef.zhuwangField.checkFinishChlg();
  const result = game.shown(ContestResult.getMe());
  const { length } = result.listBout.array;
  game.tap(result.btnClose);
  // Rewards needn't open after a series, but where they do they are closed before the next one
  // starts.
  if (ItemGetPanel.getMe().isOpen) game.closeRewards();
  return length;
};

test('ten series a day move points, are paid and recorded', (game) => {
  const screen = game.open(SysRef.zhuwang);
  const stars = game.player.count(206070);
  fight(game);
  const { firstRwd } = ZhuwangTpl.all[0];
  // What the first series adds of item 206070 must be the amount that the first tier's prize
  // names.
  expect(firstRwd).toContain(`206070_${game.player.count(206070) - stars}`);
  for (let i = 1; i < 10; i++) fight(game);
  expect([SysRef.zhuwang.Player.playtimes, screen.labTries.text]).toEqual([10, '今日还可上台0场']);
  // With ten series used up, a search ends in a message and the rival's panel stays closed.
  game.tap(screen.btnSeek);
  expect([game.messages(), ZhuwangFoePanel.getMe().isOpen]).toEqual([['今日场次已用完，明日再来'], false]);
  game.tap(screen.btnRecord);
  const records = game.shown(ZhuwangVedioPanel.getMe()).listRecord.array;
  // Points begin at 0, and `nVal` is the change that really took place, also where a loss was cut
  // off at 0. The sum over the records must therefore give the present points.
  expect(records.reduce((sum, { nVal }) => sum + nVal, 0)).toBe(SysRef.zhuwang.Player.val);
  ZhuwangVedioPanel.getMe().closeMe();
  game.tap(screen.btnTask);
  const tasks = game.shown(ZhuwangTaskPanel.getMe()).listTask;
  const [first] = tasks.array;
  game.tap(tasks.cells[0], 'get');
  expect(SysRef.zhuwang.info?.got).toEqual([first.tpl.index]);
});

test('who goes home in the middle of a series hears also what the new tier gives', (game) => {
  game.tap(game.open(SysRef.zhuwang).btnSeek);
  game.tap(game.shown(ZhuwangFoePanel.getMe()).btnFight);
  // Long enough to be inside the series, which is then left by going home; the prizes must still
  // be shown once the battles are ended.
  game.wait(3000);
  SysRef.funEntranceManager.changeUI2HomeMode(true);
  SysRef.combatChlgManager.endBattles();
  const gains = game.shown(ItemGetPanel.getMe()).listItem.array.map(({ dwBaseId }) => dwBaseId);
  expect(gains).toEqual(expect.arrayContaining([701001, 206070]));
});

test('heroes are lent as the tier has them, each to one team', (game) => {
  game.tap(game.open(SysRef.zhuwang).btnTeam);
  const editor = game.shown(ZhuwangTeamPanel.getMe());
  const signs = () => SysRef.zhuwang.teams.map(({ heroes }) => heroes.map(({ sign }) => sign));
  const [[leaves], second] = signs();
  // Picks a hero who stands in the second team, so that putting them into the first has to move
  // them.
  const called = editor.listPool.cells.find(({ dataSource }) => second.includes(dataSource.Sign))!;
  const { Sign: joins } = called.dataSource!;
  game.tap(called, 'btnPut');
  expect(game.messages()).toEqual(['这支队伍站满了，先让一位下阵']);
  // Two taps on the same place take its hero down, which makes room in the full team.
  game.tap(editor.listPlace.cells[0]);
  game.tap(editor.listPlace.cells[0]);
  game.tap(called, 'btnPut');
  const now = signs();
  expect([now[0].includes(leaves), now[0].includes(joins), now[1].includes(joins)]).toEqual([false, true, false]);
  // Alone, without the bonus of a camp, a hero is as strong here as on the server.
  for (const cell of editor.listPlace.cells.slice(1)) for (let i = 0; i < 2; i++) game.tap(cell);
  // The loop has emptied the other places, so `scoreVal` is the strength of a single card and can
  // be compared with `TunedCard`.
  const [{ heroes, scoreVal }] = SysRef.zhuwang.teams;
  expect([heroes.length, Number(scoreVal)]).toEqual([
    1,
    Math.round(TunedCard.of(heroes[0].sign, SysRef.zhuwang.tier)!.Cp),
  ]);
});

test('a season ends with a mail, once', (game) => {
  game.open(SysRef.zhuwang);
  // One series puts the player into the contest, so that there is a place to reward.
  fight(game);
  const mails = () =>
    postOf(game.player)
      .of(game.player)
      .filter(({ title }) => title === '同律台季末奖励').length;
  // Nine days reach past the end of the season. In the new one the player has no place yet, which
  // is told as -1.
  for (let day = 0; day < 9; day++) game.wait(DAY);
  expect([SysRef.zhuwang.info?.rank, mails()]).toEqual([-1, 1]);
});

test('between two seasons nobody is looked for', (game) => {
  const { btnSeek, btnTask } = game.open(SysRef.zhuwang);
  // `left` is in seconds and `wait` takes milliseconds. The panel opens 60 seconds before the end,
  // and the 70 seconds after that lead 10 past it.
  game.wait(1000 * (SysRef.zhuwang.info!.left - 60));
  game.tap(btnSeek);
  game.shown(ZhuwangFoePanel.getMe());
  game.wait(70_000);
  game.tap(ZhuwangFoePanel.getMe().uiLoader!.view!.btnFind);
  expect([game.messages(), ZhuwangFoePanel.getMe().isOpen]).toEqual([['这一季已经收音，等新一季开台'], false]);
  expect([btnSeek.disabled, btnSeek.label]).toEqual([true, '季末歇台']);
  game.tap(btnTask);
  game.tap(game.shown(ZhuwangTaskPanel.getMe()).listTask.cells[0], 'go');
  expect(game.messages()).toEqual(['这一季已经收音，等新一季开台']);
});

test('the dot goes out while the season rests, also while nobody looks', (game) => {
  const isLit = () => RDBinder.isOn(65_548_000_000);
  expect(isLit()).toBe(true);
  // A minute past the end, and no screen was opened that could have refreshed the dot.
  game.wait(1000 * (SysRef.zhuwang.info!.left + 60));
  expect(isLit()).toBe(false);
});
