/*
 * Plays the contest between servers through the real pages: each test moves the clock of the game,
 * taps buttons and reads what the views show. Those that need a running contest start with
 * waitForEvening and then wait on to the stage they look at, so the waiting times decide which
 * round is found. The last two tests concern the lines of spectators and need no contest.
 */
import type { Button, View } from '#engine';
import type { ManagerBase } from '#game';
import {
  ChatType,
  CsChapionOpen,
  CsChapionQuiz,
  CsChapionRacePanel,
  CsChapionRank,
  CsChapionRecord,
  CsChapionReport,
  CsChapionTop64,
  QuizPanel,
  SysRef,
} from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { CsChapionTop } from './CsChapionTop';

const HOUR = 3_600_000;
const MINUTE = 60_000;
const COIN = 701007;

/** From Wednesday noon to the evening of Sunday. */
function waitForEvening(game: Game): void {
  // Four days from Wednesday noon lead to Sunday noon, and 6.9 hours more to 18:54, shortly before
  // the opening that waitFor then looks for.
  for (let day = 0; day < 4; day++) game.wait(24 * HOUR);
  game.wait(6.9 * HOUR);
  game.waitFor(() => SysRef.csChapion.chapionOpen, 1000);
  game.announced(CsChapionOpen.getMe());
  // The championship of the server rests.
  expect(SysRef.funcopenManager.sysAvailable(31)).toBe(false);
}

test('on Sunday evening the best of all servers meet: players bet, fight and get a mail', (game) => {
  waitForEvening(game);
  game.wait(5.5 * MINUTE);
  game.player.gain(`${COIN}_100`);
  const page = game.open(SysRef.csChapion);
  expect([page.labRound.text, page.labGrade.text, page.imgOpen.visible]).toEqual(['选拔赛', '第1轮', false]);
  game.tap(page.btnQuiz);
  const quiz = game.shown(CsChapionQuiz.getMe());
  // These coins come while the quiz is open, so the check below proves that its label follows the
  // purse. The balance is read after them, as the base for the sums that follow.
  game.player.gain(`${COIN}_11`);
  game.wait(100);
  const had = game.player.count(COIN);
  expect(quiz.labCoin.text).toBe(`${had}`);
  game.tap(quiz.btnQuizRight);
  const dialog = game.shown(QuizPanel.getMe());
  game.tap(dialog.btnAdd);
  game.tap(dialog.btnConfim);
  // One tap on btnAdd before confirming makes a stake of 20.
  expect([game.player.count(COIN), quiz.btnQuizRight.label]).toEqual([had - 20, '已押他']);
  game.tap(quiz.btnRecord);
  const { listRecord } = game.shown(CsChapionRecord.getMe());
  // Reads the array anew at each call, so later checks see the list as it is then. A winside of 2
  // means that the outcome is not shown yet.
  const outcomes = () => listRecord.array.map(({ winside }) => winside);
  expect(outcomes()).toEqual([2]);
  CsChapionRecord.getMe().closeMe();
  game.wait(5 * MINUTE);
  // The winner is not known beforehand, so both ends are allowed: the stake stays lost, or 36
  // comes back for the 20, which is 16 more than before the bet.
  expect([had - 20, had + 16]).toContain(game.player.count(COIN));
  // Its fight plays by itself: until then nobody knows who has won.
  game.tap(page.btnQuiz);
  expect(game.shown(CsChapionQuiz.getMe()).boxLeft.dataSource?.win).toBe(2);
  game.wait(1000);
  // Ends the fight early. The quiz then names the winner, but the record keeps its 2 until another
  // 100 seconds have passed.
  SysRef.csChapionField.checkFinishChlg(true);
  game.wait(1000);
  expect(game.shown(CsChapionQuiz.getMe()).boxLeft.dataSource?.win).not.toBe(2);
  game.tap(quiz.btnRecord);
  expect(outcomes()).toEqual([2]);
  game.wait(100_000);
  expect(outcomes()).not.toEqual([2]);
  CsChapionRecord.getMe().closeMe();
  CsChapionQuiz.getMe().closeMe();
  // Two and a half hours in steps of 15 minutes take the contest past its end; exactly one mail
  // with the reward may have come by then.
  for (let i = 0; i < 10; i++) game.wait(15 * MINUTE);
  const mails = postOf(game.player).of(game.player);
  expect(mails.filter(({ title }) => title === '跨泽夺魁奖励').length).toBe(1);
});

test('what was before can be looked at on any day', (game) => {
  waitForEvening(game);
  game.wait(12 * MINUTE);
  const page = game.open(SysRef.csChapion);
  game.tap(page.btnRecord);
  const { listRecord } = game.shown(CsChapionReport.getMe());
  expect(listRecord.array.length).toBe(1);
  CsChapionReport.getMe().closeMe();
  game.tap(page.btnRank);
  expect(game.shown(CsChapionRank.getMe()).listRank.array.length).toBeGreaterThan(90);
  CsChapionRank.getMe().closeMe();
  game.tap(page.btnDazen);
  const top = game.shown(CsChapionTop.getMe());
  // Keeps the places that can still be worshipped. The button is held from before the tap, so the
  // same one is checked afterwards.
  const places = [top.btnWorship0, top.btnWorship1].filter(({ disabled }) => !disabled);
  game.tap(places[0]);
  expect(places[0].disabled).toBe(true);
});

test('the bracket fills round by round, and a match of it can be looked at', (game) => {
  waitForEvening(game);
  game.wait(2 * HOUR);
  CsChapionTop64.getMe().openMe();
  const bracket = game.shown(CsChapionTop64.getMe());
  // A bout that is missing counts as undecided, through the -1. After two hours the first four of
  // the six are decided and the last two open.
  expect(bracket.boxBracket.dataSource.map((bout) => (bout?.winSide ?? -1) >= 0)).toEqual([
    ...Array(4).fill(true),
    ...Array(2).fill(false),
  ]);
  game.tap(bracket.boxBracket.nodes.tree.nodes.looks.nodes.look0);
  expect(game.shown(CsChapionRacePanel.getMe()).boxLeft.dataSource?.win).not.toBe(2);
});

test('a cheer that was lost with the connection stands there again, one that others heard does not', (game) => {
  const { csChpionBarrage: cheers } = SysRef;
  // With "up" the cheer itself is lost, so its text must be back in the field; with "down" only
  // the answer is lost, the others have heard it, and the field must be empty.
  const left = (['up', 'down'] as const).map((lost) => {
    cheers.showType(ChatType.WORLD);
    const { btnEnter, inputMsg } = game.shown(cheers);
    game.type(inputMsg, '加油');
    game.loseLine(true, lost);
    game.tap(btnEnter);
    game.wait(60_000);
    cheers.showType(ChatType.WORLD);
    const { text } = game.shown(cheers).inputMsg;
    // Emptied by hand, or the text restored in the first pass would still stand there in the
    // second.
    inputMsg.text = '';
    return text;
  });
  expect(left).toEqual(['加油', '']);
});

test('who has hidden the lines of spectators finds the way to see them, also after hours', (game) => {
  // Hides the lines, closes the page and lets it go, then reads the label from the page opened
  // again. The label must offer to switch the lines on.
  const hide = <V extends View & { readonly btnNoBarr: Button }>(cup: ManagerBase<V>): string => {
    game.tap(game.open(cup).btnNoBarr);
    cup.closeMe();
    cup.letGo();
    const { label } = game.open(cup).btnNoBarr;
    cup.closeMe();
    return label;
  };
  const { chapionShipManager, csChapion, trugaChapion } = SysRef;
  expect([hide(chapionShipManager), hide(csChapion), hide(trugaChapion)]).toEqual(Array(3).fill('开弹幕'));
});
