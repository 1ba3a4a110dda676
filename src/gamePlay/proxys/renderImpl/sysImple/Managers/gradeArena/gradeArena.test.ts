/*
 * Plays the arena through its screens, with the sample server behind them: matches of the ladder,
 * the Sunday knockout with its bets, and the change to a new season. Time passes only as the tests
 * wait, so the hours in them have to add up to the timetable of the peak. Some tests reach into
 * GradeSeasons or replace the server's send to bring about a state that play would reach only by
 * luck or after long.
 */
import { SysRef } from '#game';
import { fillTeams, weekdayOf } from '#sample';
import { archiveOf } from '#server/contests/Archive';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { Log } from './GradeSeasons';
import { GradeSeasons } from './GradeSeasons';
import { Query, SIZES, TEAMS } from './gradeRules';
import { JZJCT_match } from './JZJCT_match';
import { JZJCTBattleResult } from './JZJCTBattleResult';
import { JZJCTBetTip } from './JZJCTBetTip';
import { JZJCTChapionOpen } from './JZJCTChapionOpen';
import { JZJCTGroupPanel } from './JZJCTGroupPanel';
import { JZJCTGuessPanel } from './JZJCTGuessPanel';
import { JZJCTMyracePanel } from './JZJCTMyracePanel';
import { JZJCTPersonalrecord } from './JZJCTPersonalrecord';
import { JZJCTRcdPanel } from './JZJCTRcdPanel';
import { JZJCTSpectators } from './JZJCTSpectators';
import { JZJCTTopPanel } from './JZJCTTopPanel';
import { JZJCTTopPlayPanel } from './JZJCTTopPlayPanel';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const COIN = 701012;
const arena = () => SysRef.jzjctManager;

/**
 * Plays one match of the ladder from the search to the closed result. The arena's screen must be
 * open already, and is so again at the end.
 */
function fight(game: Game): void {
  game.tap(game.shown(arena()).btnFindTarget);
  game.wait(3500);
  const { btnok, time } = game.shown(JZJCT_match.getMe());
  // Both values are fine, as a second may pass between the opening and this look.
  expect(time.text).toMatch(/^(60|59) 秒后开打$/);
  game.tap(btnok);
  // Each try gives the battle two seconds, has the manager check for its end and leaves a moment
  // for the answer. The loop stops as soon as the result is open, after four tries at the latest.
  for (let i = 0; i < 4 && !JZJCTBattleResult.getMe().isOpen; i++) {
    game.wait(2000);
    SysRef.combatChlgManager.checkFinishChlg();
    game.wait(100);
  }
  game.tap(game.shown(JZJCTBattleResult.getMe()).btnClose);
}

/** Until that hour of the next Sunday. */
function goToSunday(game: Game, hour: number): void {
  const { player } = game;
  // From a Wednesday, 3, it is 4 days. A Sunday gives 0 whether it is numbered 0 or 7, and 0
  // becomes 7, so the day reached is a later one, never today.
  const days = (7 - weekdayOf(player.today)) % 7 || 7;
  // The player's times are in seconds and have to become milliseconds before the hours, which
  // already are, can be added.
  game.wait(1000 * (player.beginOf(player.today + days) - player.now) + hour * HOUR);
}

test('a match moves points and rank, and can be watched again', (game) => {
  const screen = game.open(arena());
  // Whoever comes for the first time finds three line-ups.
  expect(TEAMS.map((type) => game.player.teams[type].infos.length)).toEqual(SIZES);
  expect(screen.labRank.text).toBe('未上榜');
  fight(game);
  expect(arena().rank).toBeGreaterThan(0);
  game.tap(screen.btnChlgRcd);
  const reports = game.shown(JZJCTRcdPanel.getMe()).listRcd;
  expect(reports.array).toHaveLength(1);
  game.tap(reports.cells[0], 'btnDetail');
  const fights = game.shown(JZJCTSpectators.getMe()).listChlgRcd;
  expect(fights.array.length).toBeGreaterThan(1);
  game.tap(fights.cells[0], 'btnPlay');
  game.wait(1000);
  expect(SysRef.jzjctfight.isOpen).toBe(true);
});

test('who was found still waits after a reload', (game) => {
  fillTeams(game.player, TEAMS, SIZES);
  game.open(arena());
  const ask = () => {
    arena().sendMsg(6);
    game.wait(100);
  };
  ask();
  // The first request finds somebody, the second meets the one who still waits; so exactly one
  // message is expected.
  ask();
  expect(game.messages()).toEqual(['已经找到对手，请先应战']);
});

test('a match whose end was lost with the connection keeps nobody from the next one', (game) => {
  fillTeams(game.player, TEAMS, SIZES);
  const screen = game.open(arena());
  const find = () => {
    game.tap(screen.btnFindTarget);
    game.wait(3500);
    return game.shown(JZJCT_match.getMe());
  };
  const { btnok } = find();
  // Bound before it is replaced, as the new function still needs the old one, with its own this,
  // for all other commands.
  const send = game.player.send.bind(game.player);
  // Swallows the result of the match, so the server has finished it while the client never hears
  // of its end.
  game.player.send = (cmd, body) => (cmd === '32.7' ? undefined : send(cmd, body)) as never;
  game.tap(btnok);
  JZJCT_match.getMe().closeMe();
  game.receive('2.47');
  expect(find().btnok.disabled).toBe(false);
});

test('the best of a week meet on Sunday, bets are paid once, and a new season begins', (game) => {
  fillTeams(game.player, TEAMS, SIZES);
  game.open(arena());
  fight(game);
  arena().closeMe();
  // Eight o'clock, and then an hour and a minute more, make 9:01, when the first round is being
  // prepared.
  goToSunday(game, 8);
  game.wait(HOUR + MINUTE);
  // Those who take part are told.
  game.tap(game.announced(JZJCTChapionOpen.getMe()).btnGo);
  const screen = game.shown(arena());
  expect([screen.imgGrade.text, screen.imgRound.text, screen.labTime.text]).toEqual(['选拔赛', '第1轮', '备战中']);
  game.tap(screen.btnTop);
  // The 128 who take part make 64 pairings in the first round; the list shows 32 of them at a
  // time.
  expect(game.shown(JZJCTGroupPanel.getMe()).listMatch.array).toHaveLength(32);
  JZJCTGroupPanel.getMe().closeMe();
  game.player.gain(`${COIN}_500`);
  // Counted after the gift, so that the differences below hold nothing but stakes and winnings.
  const before = game.player.count(COIN);
  game.tap(screen.btnQuiz);
  const guess = game.shown(JZJCTGuessPanel.getMe());
  game.tap(guess.btnLeft);
  const tip = game.shown(JZJCTBetTip.getMe());
  game.tap(tip.btnAdd);
  game.tap(tip.btnConfim);
  game.wait(100);
  expect([game.player.count(COIN) - before, guess.btnLeft.disabled, guess.btnRight.disabled]).toEqual([-3, true, true]);
  // While all rest, its result shows, and whom the player has backed.
  game.waitFor(() => guess.labRest.text.endsWith('后开放下一轮竞猜'), 2 * 3600);
  expect([guess.btnLeft.label, guess.btnRight.label]).toEqual(['已押他', '押他胜']);
  game.wait(15 * MINUTE);
  // Who wins is left open: a lost bet leaves the 3 coins missing, a won one pays back 5 and so
  // leaves 2 more than before.
  expect([-3, 2]).toContain(game.player.count(COIN) - before);
  const after = game.player.count(COIN);
  // Who chooses an amount for too long doesn't put it on the next match.
  game.waitFor(() => !guess.btnLeft.disabled, 2 * 3600);
  game.closeRewards();
  game.tap(guess.btnLeft);
  game.shown(JZJCTBetTip.getMe());
  game.wait(90 * MINUTE);
  expect(JZJCTBetTip.getMe().isOpen).toBe(false);
  game.wait(3 * HOUR);
  // The second bet was never confirmed, so the count must stand still. A second payment for the
  // first bet would show here as well.
  expect(game.player.count(COIN)).toBe(after);
  game.wait(6 * HOUR);
  expect(screen.labTime.text).toBe('本届比赛已结束');
  // Nobody counts down to what is over.
  const { labRest } = game.open(JZJCTGuessPanel.getMe());
  // Its value is dropped: the call is there so that the next one tells only of what went out
  // during the ten seconds between them.
  game.sent('32.9');
  game.wait(10_000);
  expect([game.sent('32.9'), labRest.text]).toEqual([[], '本届巅峰赛已落幕']);
  JZJCTGuessPanel.getMe().closeMe();
  game.announced(JZJCTTopPanel.getMe());
  // Battles make room for others; what is told of them stays.
  for (let i = 1; i <= 1000; i++) archiveOf(game.player).keep({ id: -i, time: 0, record: {} });
  const { boxBracket, listMatch, tabStage } = game.open(JZJCTGroupPanel.getMe());
  game.wait(100);
  // From the last eight on the matches form a tree.
  const isOver = boxBracket.dataSource.map((bout) => (bout?.winSide ?? -1) >= 0);
  // Four matches of the last eight, two of the last four and the final make 7. A match not yet
  // fought has -1 as its winner, and a missing one is taken as such.
  expect([boxBracket.visible, isOver]).toEqual([true, Array(7).fill(true)]);
  tabStage.selectedIndex = 0;
  game.wait(100);
  expect([boxBracket.visible, listMatch.array.length]).toEqual([false, 32]);
  const matches = listMatch.array;
  // Holds for each match even after a thousand other records went into the archive: there is one
  // briefing for every fight that can be named.
  expect(matches.map(({ infos }) => infos.length)).toEqual(matches.map(({ fightId }) => fightId.length));
  JZJCTGroupPanel.getMe().closeMe();
  game.wait(6 * HOUR);
  expect(arena().curSeason).toBe(2);
  // The place of the last season is no longer the player's.
  const { labRank, tabRstType } = game.open(JZJCTPersonalrecord.getMe());
  tabRstType.selectedIndex = 0;
  game.wait(100);
  expect([labRank.text, arena().rank]).toEqual(['—', 0]);
});

test('the own match and the list of matches go on with the rounds while they are open', (game) => {
  fillTeams(game.player, TEAMS, SIZES);
  goToSunday(game, 9);
  // Now it is 9:01 and the peak exists, which the next step needs: it puts the player into the
  // first pairing in place of whoever stood there.
  game.wait(MINUTE);
  // The player is one of the best.
  Object.assign(GradeSeasons.of(game.player).peak!.rounds[0][0].left, { person: game.player });
  const { myrace } = game.open(arena());
  game.wait(100);
  game.tap(myrace);
  const { btnFmt } = game.shown(JZJCTMyracePanel.getMe());
  const { listMatch } = game.open(JZJCTGroupPanel.getMe());
  game.wait(100);
  expect(btnFmt.disabled).toBe(false);
  // 77 minutes from 9:01 lead to 10:18, when line-ups are locked, and 8 more to 10:26, when every
  // listed match has its winner. Neither panel is opened again, so both must have followed by
  // themselves.
  game.wait(77 * MINUTE);
  expect(btnFmt.disabled).toBe(true);
  game.wait(8 * MINUTE);
  expect(listMatch.array.every(({ winSide }) => winSide >= 0)).toBe(true);
});

test('the bell of the last season is seen once before the present one', (game) => {
  const seasons = GradeSeasons.of(game.player);
  const log = { hisMaxGrade: 5 } as Log;
  // This is the second season.
  Object.assign(seasons, { _first: Number(seasons['_first' as never]) - 1 });
  // The index is 2 by now, so the log belongs to season 1. Its best grade, 5, is what the screen
  // shows first.
  seasons.climberOf(game.player).logs.set(seasons.index - 1, log);
  const nameOf = (grade: number) => game.player.row('mydb_mijingduanwei_tbl', grade)?.['段位名称|s'];
  arena().sendMsg(Query.QUERY_MAIN);
  game.wait(100);
  const { labLev } = game.open(arena());
  game.wait(100);
  // Three looks: the old grade on opening, the present one two seconds later, and the present one
  // at once when the screen opens again.
  const shown = [labLev.text];
  game.wait(2000);
  shown.push(labLev.text);
  arena().closeMe();
  game.open(arena());
  game.wait(100);
  expect([...shown, labLev.text]).toEqual([5, 1, 1].map(nameOf));
});

test('the open record and the open list of the best go on to the new season', (game) => {
  game.open(arena());
  const views = [game.open(JZJCTPersonalrecord.getMe()), game.open(JZJCTTopPlayPanel.getMe())];
  // Stops on the first day of the new season, after seven at most, as the weekday on which the
  // test begins is not fixed here. Both panels stay open all the while.
  for (let day = 0; day < 7 && arena().curSeason === 1; day++) game.wait(24 * HOUR);
  for (const { btnPreSeason, labSeason } of views)
    expect([labSeason.text, btnPreSeason.visible]).toEqual(['第2赛季', true]);
});
