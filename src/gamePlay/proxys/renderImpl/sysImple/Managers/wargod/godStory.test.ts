/*
 * Plays the tournament through on a clock the tests move themselves: betting and payout, a round
 * while it is fought, the letters after the selection, and the prize for somebody who has left.
 * The first story goes through the pages by taps; the others mostly watch what is sent or posted.
 * Season times are in seconds, while wait and sleep take milliseconds, hence the factor 1000. Most
 * steps build on the time and the state left by the one before, so their order matters.
 */
import { onTestFinished, vi } from 'vitest';
import type { Reply } from '#game';
import { ItemGetPanel, SysRef } from '#game';
import { postOf, seasonOf } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { lineUp } from '#test/lineUp';
import { BEGINS, BETTING, DAYS, ROUND, SEASON, Stage, SubPeriod } from './tournamentRules';
import { WbBetInfoTip } from './WbBetInfoTip';
import { WbBetOpenPanel } from './WbBetOpenPanel';
import { WgBattleBetTip } from './WgBattleBetTip';
import { WgBattleGroupTip } from './WgBattleGroupTip';
import { WgBattleRecsTip } from './WgBattleRecsTip';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleRwdTip } from './WgBattleRwdTip';
import { WgBattleVsTip } from './WgBattleVsTip';

const HOUR = 3_600_000;
const COIN = 701_125;

/** Until all can bet on a round. */
const toBets = (game: Game): void => {
  const cup = SysRef.wbInfoManager;
  const isOn = () => cup.period >= Stage.GROUPS && cup.getRoundInfo(0)?.subperiod === SubPeriod.BET;
  // Goes on in steps of four hours and gives up after 28 days, so a betting phase that never comes
  // fails the check below instead of hanging the test.
  for (let hours = 0; !isOn() && hours < 28 * 24; hours += 4) game.wait(4 * HOUR);
  expect(isOn()).toBe(true);
};

test('players bet on a fight of the schedule, and the coins come once it is decided', (game) => {
  const { player } = game;
  const { wbInfoManager: cup } = SysRef;
  // The spy calls through, so the announcement still does its work. It is restored whether the
  // test passes or fails.
  const notice = vi.spyOn(WbBetOpenPanel.getMe(), 'announce');
  onTestFinished(() => notice.mockRestore());
  toBets(game);
  expect(notice).toHaveBeenCalled();
  player.gain(`${COIN}_500`);
  game.tap(game.open(WbBetOpenPanel.getMe()).btnGo);
  const page = game.shown(cup);
  expect(page.labTime.text).toBe('进行中');
  game.tap(page.btnTop);
  const schedule = game.shown(WgBattleGroupTip.getMe());
  game.wait(300);
  const { listMatch, boxBracket } = schedule;
  // The group stage shows its matches as a list and later stages as a bracket, so the way to a
  // fight depends on the stage that toBets has reached.
  if (cup.period === Stage.GROUPS) game.tap(listMatch.cells[0], 'btnLook');
  else game.tap(boxBracket.nodes.bout, 'btnBout');
  const versus = game.shown(WgBattleVsTip.getMe());
  expect(versus.labHint.text).toBe('每场三局两胜，押中得巅峰分');
  game.tap(versus.btnBet0);
  const dialog = game.shown(WgBattleBetTip.getMe());
  const before = player.count(COIN);
  for (let i = 0; i < 3; i++) game.tap(dialog.btnAdd);
  // Half a coin more for each, rounded down.
  expect([dialog.labCnt.text, dialog.labGetNum.text]).toEqual(['3/100', '5']);
  game.tap(dialog.btnConfim);
  game.wait(300);
  expect([WgBattleBetTip.getMe().isOpen, WgBattleVsTip.getMe().isOpen, player.count(COIN)]).toEqual([
    ...[false, false, before - 3],
  ]);
  // The page chose the fight, so its id and side are taken from the bet that was sent.
  const [{ betside, fightid }] = game.sent('31.108').map((bet) => ({ ...bet, betside: bet.winside }));
  // The dialog is closed by now, so the second bet on the same fight goes out directly; it has to
  // be refused with a message.
  SysRef.sendRpcNotice('31.108', { fightid, betnum: 1, winside: betside });
  game.wait(200);
  expect(game.messages()).toContain('已经竞猜过这场比赛了');
  game.tap(schedule.imgCheck);
  expect(schedule.listType.visible).toBe(true);
  game.tap(schedule.listType.cells[0]);
  game.wait(200);
  expect([schedule.listType.visible, schedule.labType.text, schedule.boxMatches.visible]).toEqual([
    ...[false, '小组淘汰', true],
  ]);
  WgBattleGroupTip.getMe().closeMe();

  game.tap(page.btnRank);
  const rewards = game.shown(WgBattleRwdTip.getMe());
  expect(rewards.listRank.array).toHaveLength(6);
  WgBattleRwdTip.getMe().closeMe();
  game.tap(page.btnRecord);
  game.shown(WgBattleRecsTip.getMe());
  WgBattleRecsTip.getMe().closeMe();

  // By then the round is decided. The test does not fix the winner, so the checks below follow the
  // recorded result: a right guess ends at before + 2, with 3 staked and 5 paid, and a wrong one
  // at before - 3.
  game.wait(7 * HOUR);
  // Has to be read before closeRewards shuts the panel; it should be open just when the guess was
  // right.
  const isCheered = ItemGetPanel.getMe().isOpen;
  game.closeRewards();
  game.open(cup);
  game.tap(page.btnBets);
  const { listRecord } = game.shown(WbBetInfoTip.getMe());
  const [{ info, simple }] = listRecord.array;
  expect([info.betnum, simple.winside === 2, isCheered]).toEqual([3, false, simple.winside === info.betside]);
  expect(player.count(COIN)).toBe(before - 3 + (simple.winside === info.betside ? 5 : 0));
  game.tap(listRecord.cells[0], 'btnLook');
  game.wait(300);
  const games = game.shown(WgBattleRecTip.getMe());
  // Two won games decide a fight, so there are at least two records and a 2 in the score.
  expect(games.listRecs.array.length).toBeGreaterThan(1);
  expect(games.labRes.text).toMatch(/2/);
});

test('while a round is fought players see whom they meet, and keep their field when they rise', (game) => {
  const { player } = game;
  const send = vi.spyOn(player, 'send');
  // Asks for the player's fights and boils each down to its round and whether any of its games are
  // told.
  const fights = () => {
    SysRef.sendRpcNotice('31.111', { playerOnlyId: player.id });
    game.wait(200);
    // The spy has kept earlier answers too, so the last one is the answer to this request.
    const [, answer] = send.mock.calls.findLast(([cmd]) => cmd === '31.111')!;
    return (answer as Reply<'31.111'>).fightinfos.map(({ roundindex, sectioninfos }) => [
      roundindex,
      sectioninfos.length > 0,
    ]);
  };
  // The second round of the next season's selection.
  const begin = seasonOf(player, DAYS).begin + SEASON + player.setting(BEGINS[0]);
  // One round, the betting time and 300 seconds after the begin is five minutes into the fighting
  // of round 2.
  game.sleep(1000 * (begin + ROUND + player.setting(BETTING) + 300 - player.now));
  game.wait(1000);
  // The round being fought comes without its games, so that nobody can read the result early; the
  // finished one has them.
  expect(fights()).toEqual([
    [2, false],
    [1, true],
  ]);
  // Forgets the earlier messages, so the 31.107 found below must have been sent after the rise in
  // level.
  send.mockClear();
  vi.spyOn(player, 'level', 'get').mockReturnValue(90);
  game.wait(HOUR);
  const [, news] = send.mock.calls.findLast(([cmd]) => cmd === '31.107')!;
  expect((news as Reply<'31.107'>).versusInfos).toHaveLength(1);
});

test('whoever has fought in the selection reads whether they are through', (game) => {
  const { player } = game;
  const [{ cardonlyid }] = player.fighters;
  // A single hero here against a strongly raised team there makes one player drop out and the
  // other go through.
  lineUp(player, [cardonlyid]);
  const strong = join(game, '归舟').player;
  vi.spyOn(strong, 'level', 'get').mockReturnValue(70);
  for (const hero of [...strong.heroes.values()])
    strong.updateHero({ cardonlyid: hero.cardonlyid, lev: 300, insqua: 30 });
  strong.updateTeam(0, {});
  const begin = seasonOf(player, DAYS).begin + SEASON;
  for (const day of [0.5, 1.01]) {
    game.sleep(1000 * (begin + day * 86_400 - player.now));
    game.wait(1000);
  }
  const counted = () => game.open(SysRef.wbInfoManager).labBetting.text;
  expect(counted()).toBe('距开战');
  // Just past day five the selection is over: the countdown has turned to the bets and the letters
  // have arrived.
  game.sleep(1000 * (begin + 5.01 * 86_400 - player.now));
  game.wait(1000);
  expect(counted()).toBe('竞猜截止');
  // Both letters bear the same title, so only their text tells who is out and who goes on.
  const told = [player, strong].map(
    (each) =>
      postOf(player)
        .of(each)
        .find(({ title }) => title === '武神会选拔')?.text,
  );
  expect(told).toEqual([expect.stringContaining('到此为止'), expect.stringContaining('小组赛')]);
});

test('who comes shortly before the selection takes part, and has the prize though nobody was there to the end', (game) => {
  const { player } = game;
  const begin = seasonOf(player, DAYS).begin + SEASON;
  // Days count from the begin of the season, so 0.5 means 43,200 seconds after it. The second of
  // waiting afterwards gives due work time to run.
  const sleepTo = (day: number): void => {
    game.sleep(1000 * (begin + day * 86_400 - player.now));
    game.wait(1000);
  };
  sleepTo(0.5);
  const mate = join(game, '归舟');
  vi.spyOn(mate.player, 'level', 'get').mockReturnValue(70);
  for (const { cardonlyid } of [...mate.player.heroes.values()])
    mate.player.updateHero({ cardonlyid, lev: 300, insqua: 30 });
  mate.player.updateTeam(0, {});
  // The line-up has to be saved before this; from here to day 25 the tournament goes on without
  // this player being there.
  mate.leave();
  sleepTo(25);
  expect(
    postOf(player)
      .of(mate.player)
      .map(({ title }) => title),
  ).toContain('武神会奖励');
});
