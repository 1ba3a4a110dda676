/*
 * Plays the championship through its panels and compares texts, buttons and coins with what the
 * rules give. Most tests open a page from `SysRef`, tap as a player would and let hours pass, so
 * that rounds begin, end and pay out. Where a certain state is needed at once, `game.receive`
 * feeds the server's message by hand. The order of steps matters, as each wait moves the
 * tournament on and changes what the panels may show.
 */
import type { Label } from '#engine';
import { ItemGetPanel, QuizPanel, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, join, test } from '#test';
import { lineUp } from '#test/lineUp';
import { BarrageChild } from './BarrageChild';
import { ChapionOpenPanel } from './ChapionOpenPanel';
import { ChapionReportPanel } from './ChapionReportPanel';
import { ChapionRwdPanel } from './ChapionRwdPanel';
import { ChapionTop3Panel } from './ChapionTop3Panel';
import { ChapionTopPanel } from './ChapionTopPanel';
import { UpdateType } from './championshipRules';
import { QuizRecordPanel } from './QuizRecordPanel';
import { rewardAt } from './rankReward';

const HOUR = 3_600_000;
/**
 * The same id as `BET_COIN` in the rules; item texts such as "701007_100" join it with an amount.
 */
const COIN = 701007;
const COIN_SHELF = [1, 14] as const;
/** Of `ChatType`. */
const BULLETS = 21;
/** Of the lists of friends. */
const AVOIDED = 1;

test('players bet on the fight of a round, and who guesses right is paid once', (game) => {
  const page = game.open(SysRef.chapionShipManager);
  // At noon a round begins; four hours later all may bet.
  expect([page.labRound.text, page.labGrade.text, page.labRoundpPriod.text]).toEqual(['选拔赛', '第6轮', '准备中']);
  // Enough to afford the maximum of 100, so that a tenth on the slider is 10 coins.
  game.player.gain(`${COIN}_100`);
  game.wait(4 * HOUR);
  game.tap(page.btnQuiz);
  const quiz = game.shown(SysRef.chapionQuizPanel);
  expect(game.messages()).toContain('本轮竞猜，先送你10论剑点');
  // Counted after the gift of 10, so that only the bet and its gain make a difference from here
  // on.
  const had = game.player.count(COIN);
  game.tap(quiz.btnQuizLeft);
  const dialog = game.shown(QuizPanel.getMe());
  // The dialog starts at position 1, so four taps lead to 5: half of 100 is 50, and at 1.8 it
  // returns 90.
  for (let i = 0; i < 4; i++) game.tap(dialog.btnAdd);
  expect([dialog.labCnt.text, dialog.labGetNum.text]).toEqual(['50/100', '90']);
  game.tap(dialog.btnConfim);
  expect([game.player.count(COIN), quiz.btnQuizLeft.label]).toEqual([had - 50, '已押50']);
  game.tap(quiz.btnRecord);
  const { listRecord } = game.shown(QuizRecordPanel.getMe());
  const outcomes = () => listRecord.array.map(({ winside }) => winside);
  // 2 stands for a match that isn't decided.
  expect(outcomes()).toEqual([2]);
  game.wait(7 * HOUR);
  game.wait(60_000);
  const isCheered = ItemGetPanel.getMe().isOpen;
  // A right guess opens the panel of rewards, a wrong one brings the message instead; exactly one
  // of them has to happen.
  expect(game.messages().includes('夺魁赛里这一轮没押中')).toBe(!isCheered);
  game.closeRewards();
  expect(outcomes()).not.toEqual([2]);
  QuizRecordPanel.getMe().closeMe();
  const paid = game.player.count(COIN);
  game.tap(page.btnQuiz);
  const { win } = game.shown(SysRef.chapionQuizPanel).boxLeft.dataSource!;
  // The bet was on the left, which is 0. Winning gives 50 less and 90 more, so 40 above the start;
  // losing leaves 50 less.
  expect([paid, isCheered]).toEqual(win === 0 ? [had + 40, true] : [had - 50, false]);
  // Another hour must not pay the same bet again.
  game.wait(HOUR);
  expect(game.player.count(COIN)).toBe(paid);
});

test('nobody is offered a bet on the own match', (game) => {
  game.open(SysRef.chapionShipManager);
  const { chapionQuizPanel } = SysRef;
  const fightinfo = { fightid: 9, winside: 2, left: { name: '甲', onlyid: game.player.id }, right: { name: '乙' } };
  // Makes the player the left side of an open match. Both buttons have to be locked, as a bet on
  // the opponent is ruled out as well.
  game.receive('16.58', { updatetype: UpdateType.LAST, curbetcoin: 50, betinfo: { fightinfo } });
  chapionQuizPanel.openMe();
  const { btnQuizLeft, btnQuizRight } = game.shown(chapionQuizPanel);
  expect([btnQuizLeft, btnQuizRight].map(({ disabled, label }) => [disabled, label])).toEqual([
    [true, '本人对阵'],
    [true, '本人对阵'],
  ]);
});

test("whoever has grown since the round began sees the own match with today's power", (game) => {
  const { player } = game;
  const page = game.open(SysRef.chapionShipManager);
  game.wait(4 * HOUR);
  // Raises strength after the round has begun, so that the power shown then would differ from
  // today's.
  for (const { cardonlyid, lev } of player.fighters) player.updateHero({ cardonlyid, lev: lev + 50 });
  // Nothing was asked: the server reckons strength anew every five minutes.
  game.wait(300_000);
  game.tap(page.btnMyRace);
  const { boxLeft, boxRight } = game.shown(SysRef.chapionRacePanel);
  // The player may stand on either side, so the own box is found by name.
  const own = [boxLeft, boxRight].find(({ dataSource }) => dataSource?.name === player.name);
  expect(own?.dataSource?.cp).toBe(player.power);
});

test('who takes part fights in each round, and can watch it again', (game) => {
  const page = game.open(SysRef.chapionShipManager);
  game.wait(11 * HOUR);
  // One more minute takes the clock past the end of the round, so that the fight has a result.
  game.wait(60_000);
  game.tap(page.btnMyRace);
  const race = game.shown(SysRef.chapionRacePanel);
  expect(race.boxLeft.dataSource!.win).not.toBe(2);
  SysRef.chapionRacePanel.closeMe();
  game.tap(page.btnRecord);
  const { listRecord } = game.shown(ChapionReportPanel.getMe());
  expect(listRecord.array.length).toBe(1);
  game.tap(listRecord.cells[0], 'btnLook');
  expect(SysRef.chapionShipField.isReplay).toBe(true);
  // Ends the replay, after which the championship's page has to be back.
  SysRef.chapionShipField.checkFinishChlg();
  game.shown(SysRef.chapionShipManager);
  // The reports lie above the page again.
  game.tap(listRecord.cells[0], 'btnLook');
});

test('the week brings a bracket, a champion and a mail for each', (game) => {
  const page = game.open(SysRef.chapionShipManager);
  game.wait(HOUR);
  game.tap(page.btnTop);
  // An hour in, the selection is still on, so the bracket has no matches.
  expect(game.shown(SysRef.chapionTop32Panel).boxBracket.dataSource).toEqual([]);
  SysRef.chapionTop32Panel.closeMe();
  // Four days in steps of half a day, the length of a round, lead into the pause between
  // championships.
  for (let half = 0; half < 8; half++) game.wait(12 * HOUR);
  expect(page.labRound.text).toBe('休战');
  const top = game.announced(ChapionTopPanel.getMe());
  expect(top.btnRank.visible).toBe(true);
  // The ranking button must follow the state while the panel is already open, not just when it
  // opens.
  game.receive('16.54', { open: 1 });
  expect(top.btnRank.visible).toBe(false);
  // Nobody hears spectators any more.
  SysRef.csChpionBarrage.showType(BULLETS);
  game.receive('16.54', { open: 0 });
  expect(SysRef.csChpionBarrage.isOpen).toBe(false);
  ChapionTopPanel.getMe().closeMe();
  game.tap(game.open(SysRef.chapionShipManager).btnTop);
  const bracket = game.shown(SysRef.chapionTop32Panel);
  bracket.tabStage.selectedIndex = 1;
  game.wait(100);
  // The last match of the list is the final, whose winner has to be the champion named on the
  // panel.
  const { sides, winSide } = bracket.boxBracket.dataSource.at(-1)!;
  expect(sides[winSide]?.name).toBe(bracket.labChampion.text);
  const mails = postOf(game.player).of(game.player);
  expect(mails.filter(({ title }) => title === '夺魁赛奖励').length).toBe(1);
  SysRef.chapionTop32Panel.closeMe();
  SysRef.pvpParent.closeMe();
  game.wait(10.9 * HOUR);
  // Waits for the state itself to say that the next championship is open, rather than relying on
  // an exact hour.
  game.waitFor(() => !!SysRef.chapionShipManager.chapionState?.open, 3600);
  game.tap(game.announced(ChapionOpenPanel.getMe()).btnGo);
  expect(game.shown(SysRef.chapionShipManager).labGrade.text).toBe('第1轮');
});

test('the first three are worshipped once a day, and the ranking tells what a place gets', (game) => {
  const page = game.open(SysRef.chapionShipManager);
  game.tap(page.btnDazen);
  const { btnWorship0, labWorship0 } = game.shown(ChapionTop3Panel.getMe());
  // The button may be locked already if the player has worshipped; either way it has to be locked
  // afterwards, with a count of 1.
  if (!btnWorship0.disabled) game.tap(btnWorship0);
  expect([btnWorship0.disabled, labWorship0.text]).toEqual([true, '1']);
  game.closeRewards();
  ChapionTop3Panel.getMe().closeMe();
  game.tap(page.btnRank);
  const ranks = game.shown(ChapionRwdPanel.getMe());
  expect(Number(ranks.labMyRank.text)).toBeGreaterThan(0);
  expect(ranks.listRwdRank.array.length).toBeGreaterThan(0);
  // The coins that places bring can be spent on every day.
  game.messages();
  // The shelf has to open without any message to the player.
  SysRef.shopManager.openByType(...COIN_SHELF);
  expect(game.messages()).toEqual([]);
});

test('the dot for worship goes when nobody leads yet, and comes with the first results', (game) => {
  // Gives whether the dot shows and whether the first place can be worshipped. It closes both
  // panels again, so that the next call opens them with the state of that time.
  const dots = () => {
    const { btnDazen, imgTipWorship } = game.open(SysRef.chapionShipManager);
    const { visible } = imgTipWorship;
    game.tap(btnDazen);
    const hasIdols = game.shown(ChapionTop3Panel.getMe()).btnWorship0.visible;
    ChapionTop3Panel.getMe().closeMe();
    SysRef.pvpParent.closeMe();
    return [visible, hasIdols];
  };
  // To the first midnight of the next one.
  game.wait(108.5 * HOUR);
  // The ranking may have entries by now, but `bestOf` drops those without points, so there is
  // nobody to worship and no dot.
  expect(dots()).toEqual([false, false]);
  game.wait(12 * HOUR);
  expect(dots()).toEqual([true, true]);
});

test('rows tell what all places up to theirs get, and nothing beyond', () => {
  // Each row's reward carries the row's own last place as its id, so the result tells which row
  // was picked.
  const rows = [1, 2, 3, 10, 50].map((last) => ({ index: last, showRwd: [{ dwBaseId: last, dwCount: 1 }] }));
  // Place 7 lies beyond 3 and gets the row up to 10; place 51 lies beyond the last row and gets
  // nothing.
  expect([1, 7, 10, 51].map((place) => rewardAt(rows, place)[0]?.dwBaseId)).toEqual([1, 10, 10, undefined]);
});

test('who is out reads so, also at a device that knows nothing of it', async (game) => {
  const [{ cardonlyid }] = game.player.fighters;
  // A line-up of a single fighter makes the player weak enough to drop out of the tournament.
  lineUp(game.player, [cardonlyid]);
  game.open(SysRef.chapionShipManager);
  for (let half = 0; half < 3; half++) game.wait(12 * HOUR);
  const standing = () => game.open(SysRef.chapionShipManager).labRise.text;
  const told = standing();
  expect(told).toMatch(/^已被淘汰/);
  // A new client hasn't seen the selection, so `RaceStanding` has to learn from the player's
  // fights that they took part.
  await game.changeDevice();
  expect(standing()).toBe(told);
  // The fights were asked for by the client itself, so their arrival must not open the reports.
  expect(ChapionReportPanel.getMe().isOpen).toBe(false);
});

test('lines of spectators roll by as they were typed, but not those of somebody whom the player avoids', (game) => {
  const mates = ['灯下客', '归舟'].map((name) => join(game, name));
  const [avoided] = mates;
  SysRef.friendManager.addRelationReq(AVOIDED, avoided.player.name, avoided.player.id);
  game.open(SysRef.chapionShipManager);
  const layer = game.shown(BarrageChild.getMe());
  const shown = (): string[] => layer.boxLines.children.map((line) => (line as Label).text);
  const said = mates.map((mate) => {
    const line = `${mate.player.name} &lt;3`;
    // The text is sent with an escaped sign and has to appear as a plain "<".
    mate.ask('2.9', { btChatType: BULLETS, szChatMsg: line });
    return line.replace('&lt;', '<');
  });
  // Looks twice a second for up to 20 seconds, since a line is only among the children while it
  // rolls by. The avoided player spoke first, so the second line serves as the sign to stop.
  for (let i = 0; i < 40; i++) {
    game.wait(500);
    if (shown().includes(said[1])) break;
  }
  expect(said.map((line) => shown().includes(line))).toEqual([false, true]);
});

test('an amount that was still being chosen overnight isn’t put on the next day’s fight', (game) => {
  const page = game.open(SysRef.chapionShipManager);
  game.player.gain(`${COIN}_100`);
  game.wait(4 * HOUR);
  game.tap(page.btnQuiz);
  game.tap(game.shown(SysRef.chapionQuizPanel).btnQuizLeft);
  // Changes the amount without confirming it, so the dialog is still open when the night passes.
  game.tap(game.shown(QuizPanel.getMe()).btnAdd);
  game.sleep(12 * HOUR);
  game.wait(1000);
  expect(QuizPanel.getMe().isOpen).toBe(false);
});

test('who is away for weeks finds a letter for each championship', (game) => {
  // Fifteen days take in the end of two championships, so each of the two kinds of letter is
  // expected twice.
  game.sleep(15 * 24 * HOUR);
  game.wait(2000);
  const titles = postOf(game.player)
    .of(game.player)
    .map(({ title }) => title);
  for (const cup of ['夺魁赛奖励', '跨泽夺魁奖励']) expect(titles.filter((title) => title === cup)).toHaveLength(2);
});

test('the city counts down to its end by the server’s own week, whatever the weekday', (game) => {
  const banner = game.shown(SysRef.upcomingManager);
  // The start lies 143 hours back and a championship lasts six days, or 144 hours, so one hour is
  // left. The pattern also accepts up to ten seconds less, for time that passes during the test.
  game.receive('16.54', { open: 1, nextopentime: game.player.now - (6 * 24 - 1) * 3600 });
  expect([banner.labName.text, banner.labContent.plainText]).toEqual([
    '夺魁赛',
    expect.stringMatching(/^台上有人，(01:00:00|00:59:5\d)后落锣$/),
  ]);
});
