/*
 * Plays the travels through the client's windows while the server runs in the same process, so a
 * test can pin Math.random to choose an outcome and read the player's goods directly. Where a test
 * needs an open chapter it begins with setOut, and travel then taps the button and waits until the
 * outcome is on screen. Requests are sent past the windows where many are needed, or where one is
 * to be refused or repeated.
 */
import { vi } from 'vitest';
import { ChatType, MyLogicData, SysRef } from '#game';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { lineUp } from '#test/lineUp';
import { ShanHaiJingBeastSplash } from './beast/ShanHaiJingBeastSplash';
import { ShanHaiJingFormat } from './beast/ShanHaiJingFormat';
import { ShanHaiJingPrivilege } from './beast/ShanHaiJingPrivilege';
import { ShanHaiJingHelper } from './quiz/ShanHaiJingHelper';
import { ShanHaiJingQuiz } from './quiz/ShanHaiJingQuiz';
import { ShanHaiJingQuizSplash } from './quiz/ShanHaiJingQuizSplash';
import { ShanHaiJingAreaDetail } from './ShanHaiJingAreaDetail';
import { ShanHaiJingAreaTurnWheel } from './ShanHaiJingAreaTurnWheel';
import { ShanHaiJingAutoTravel } from './ShanHaiJingAutoTravel';
import { ShanHaiJingNewChapterUnlockAni } from './ShanHaiJingNewChapterUnlockAni';
import { ShanHaiJingTravelRwd } from './ShanHaiJingTravelRwd';
import { ENERGY, TEAM } from './seasRules';
import { ShanHaiJingQuizTpl } from './tpl/ShanHaiJingQuizTpl';

const STRONG = 400;
/** The pack that brings the privilege. */
const PACK = 9;
/** What the server's dice show for these events of the first chapter. */
const dice = { travel: 0, beast: 0.7, quiz: 0.24 };
/**
 * Answers count from 1, while the cells of the answer list count from 0, so a tap on the right one
 * needs this value less 1.
 */
const right = (question: number) => ShanHaiJingQuizTpl.queryByQuizID(question)!.answer;
/**
 * Looked up anew on each call, so a check sees the chapter as it is now and not as it was when the
 * test began.
 */
const chapter = () => SysRef.shanHaiJing.dicChaptersVO[1];

/** Opens the first land; the heroes could beat anybody there. */
function setOut(game: Game) {
  growHeroes(game.player, STRONG);
  const map = game.open(SysRef.shanHaiJing);
  game.tap(map.chapter1);
  return game.shown(SysRef.shanHaiJingDetail);
}

/**
 * The dice are pinned just for the tap, because the server draws the event while it handles that
 * request; later draws are random again. The ten seconds let the wheel run out, so the result or
 * the splash is open when the caller goes on.
 */
function travel(game: Game, event: keyof typeof dice) {
  const land = game.shown(SysRef.shanHaiJingDetail);
  const random = vi.spyOn(Math, 'random').mockReturnValue(dice[event]);
  game.tap(land.btnGo);
  random.mockRestore();
  game.shown(ShanHaiJingAreaTurnWheel.getMe());
  game.wait(10_000);
}

// One event is a quarter of its area and, with four areas, a sixteenth of the chapter: the result
// says 25%, while the chapter's 6.25 is shown as 6%.
test('a travel takes strength, shows where it led, and explores the area', async (game) => {
  const land = setOut(game);
  const gold = game.player.count(701001);
  travel(game, 'travel');
  const result = game.shown(ShanHaiJingTravelRwd.getMe());
  expect([result.labLocation.text, result.labPro.text, result.labPro.visible]).toEqual([
    '晾网滩　已探索25%',
    '(+25%)',
    true,
  ]);
  expect(game.player.count(701001) - gold).toBe(4000);
  // What the server says meanwhile waits until the result was seen.
  expect([SysRef.shanHaiJing.traveling, SysRef.shanHaiJing.awaitSYNC !== null]).toEqual([true, true]);
  game.tap(result.btnClose);
  expect([SysRef.shanHaiJing.traveling, SysRef.shanHaiJing.awaitSYNC]).toEqual([false, null]);
  // A travel costs 10 of the 100 strength the player starts with.
  expect([land.labExplored.text, game.player.count(ENERGY)]).toEqual(['已探索6%', 90]);
  // After a lost connection the open window goes on with what the server tells anew.
  SysRef.sendCall('DC_Login', null);
  // Sent to the client alone: the server's own record still holds one event. One finished event in
  // each area makes a quarter of the chapter.
  game.player.send('2.188', {
    finishedChapterMask: 0,
    chapterinfo: [
      { chapter: 1, completeEvents: chapter().arrAreas.map(({ id, tpl }) => ({ key: id, val: tpl.events[0] })) },
    ],
  });
  game.wait(100);
  expect(land.labExplored.text).toBe('已探索25%');
  // A new login reads the server's record, so the 25% from the made-up message is gone and the one
  // real event counts again.
  await game.changeDevice();
  expect(setOut(game).labExplored.text).toBe('已探索6%');
});

test('without strength nobody travels; it comes back, but not without end', (game) => {
  setOut(game);
  // Ten travels at 10 use up the 100, so the eleventh is refused and leaves the single message
  // checked below.
  for (let i = 0; i < 11; i++) SysRef.shanHaiJing.sendRpcNotice('2.190', { chapter: 1 });
  game.wait(100);
  expect(game.player.count(ENERGY)).toBe(0);
  expect(game.messages()).toEqual(['脚力不够了，歇一歇再走']);
  SysRef.shanHaiJing.sendRpcNotice('2.190', { chapter: 2 });
  game.wait(100);
  expect(game.messages()).toEqual(['这一章还没有展开']);
  // 3,700 seconds at one point in 360 give 10.27, of which 10 whole points count.
  game.wait(3_700_000);
  expect(game.player.count(ENERGY)).toBe(10);
  // A day would bring 240 points, but the most is 100. It also outlasts the 86,400 seconds an
  // event waits, so whatever the ten travels met has expired.
  game.wait(24 * 3_600_000);
  expect(game.player.count(ENERGY)).toBe(100);
  expect(chapter().currentSpecialEvents).toEqual([]);
});

test('a beast wants to see somebody of a camp, and pays once', (game) => {
  setOut(game);
  travel(game, 'beast');
  game.tap(game.shown(ShanHaiJingBeastSplash.getMe()).btnFight);
  const format = ShanHaiJingFormat.getMe();
  const editor = game.shown(format);
  const cards = SysRef.cardBagManager.Cards;
  // Picks the first card the beast doesn't want and the first it does; the bag must hold both
  // kinds, or one of the two is undefined.
  const [other, wanted] = [false, true].map((meets) => cards.find((card) => format.canAddCard(card) === meets)!);
  // The line-up is emptied first, since a wanted card already in it would satisfy the beast and
  // the refusal could not be seen.
  for (const card of cards) format.delCard(card);
  format.addCard(other);
  game.tap(editor.btnSave);
  expect(game.messages()).toContain('需要上阵：人族英雄');
  // The refusal happens in the client: no line-up may have left for the server.
  expect(game.sent('7.2')).toEqual([]);
  format.addCard(wanted);
  expect(editor.shanhaiMessage.color).toBe('#3BBF98');
  game.tap(editor.btnSave);
  game.wait(100);
  const [asked] = game.sent('2.195');
  // The fight is asked for a second time with the same content, to show that a repeated request
  // doesn't pay twice.
  SysRef.shanHaiJing.sendRpcNotice('2.195', asked);
  const gold = game.player.count(701001);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(3000);
  const result = game.shown(ShanHaiJingTravelRwd.getMe());
  expect([result.labPro.visible, game.player.count(701001) - gold]).toEqual([true, 11_000]);
  game.tap(result.btnClose);
  // Looks for a finished fight once more after the result was closed; the gold must still be
  // 11,000 above the start, not 22,000.
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(3000);
  expect([game.player.count(701001) - gold, chapter().currentSpecialEvents]).toEqual([11_000, []]);
  expect(game.shown(SysRef.shanHaiJingDetail).labExplored.text).toBe('已探索6%');
});

test('three right answers explore the area; who says nothing is wrong', (game) => {
  const quizOf = () => ShanHaiJingQuiz.getMe().eventVO!.questionIdsArr;
  const land = setOut(game);
  travel(game, 'quiz');
  game.tap(game.shown(ShanHaiJingQuizSplash.getMe()).btnGo);
  const quiz = game.shown(ShanHaiJingQuiz.getMe());
  // Without a chosen answer the button just shows a message, and the same question stays open for
  // the loop below.
  game.tap(quiz.btnGo);
  expect(game.messages()).toContain('请先选择一个答案');
  // The first tap on the button hands in the chosen answer and the second moves on; after the last
  // question that second tap leads to the result.
  for (const id of quizOf()) {
    game.tap(quiz.listAnswer.getCell(right(id) - 1)!);
    game.tap(quiz.btnGo);
    game.tap(quiz.btnGo);
  }
  const result = game.shown(ShanHaiJingTravelRwd.getMe());
  expect([result.labPro.visible, result.listRwd.array.length > 2]).toEqual([true, true]);
  game.tap(result.btnClose);
  expect([land.labExplored.text, chapter().currentSpecialEvents]).toEqual(['已探索6%', []]);
});

test('a question that nobody answers in time is answered wrong, and others can be asked before', (game) => {
  setOut(game);
  travel(game, 'quiz');
  game.tap(game.shown(ShanHaiJingQuizSplash.getMe()).btnGo);
  const quiz = game.shown(ShanHaiJingQuiz.getMe());
  game.tap(quiz.btnHelp);
  game.tap(quiz.btnjob1);
  // Leaves time for the others' answers while staying within the 30 seconds of the question.
  game.wait(15_000);
  const { eventVO } = ShanHaiJingQuiz.getMe();
  const first = eventVO!.questions[eventVO!.questionIdsArr[0]];
  // An answer without a count becomes NaN, which makes the whole sum NaN and the check false; so
  // all answers must carry a number.
  const counts = quiz.listAnswer.array.map(({ assist }) => Number.parseInt(assist ?? '', 10));
  expect([first.assistid, counts.reduce((sum, count) => sum + count) > 0]).toEqual([1, true]);
  // With the 15 seconds before, 35 have passed, so the client has sent an answer by itself, and it
  // must not be the right one.
  game.wait(20_000);
  const [asked] = game.sent('2.191');
  expect([asked.answer === right(first.question), quiz.btnGo.label]).toEqual([false, '下一题']);
  // The other two questions run out in the same way, so that not one of the three is answered
  // right.
  for (let i = 0; i < 2; i++) {
    game.tap(quiz.btnGo);
    game.wait(35_000);
  }
  game.tap(quiz.btnGo);
  expect(game.shown(ShanHaiJingTravelRwd.getMe()).eventDetail.text).toBe('没有全答对，谢礼也薄了些。');
});

test('a land is walked to its end: its areas pay once, and the next land gets its colours', (game) => {
  setOut(game);
  const { player } = game;
  const { shanHaiJing } = SysRef;
  const heroes = [...player.heroes.keys()].slice(0, 6);
  // Keeps one hero of a kind, the later one replacing the earlier: card ids 1201 and 1203 both
  // give 12. The line-up thus has no kind twice.
  const kinds = new Map(heroes.map((id) => [Math.floor(player.heroes.get(id)!.cardid / 100), id]));
  lineUp(player, [...kinds.values()], TEAM);
  let travels = 0;
  // The bound of 300 ends the loop even if the chapter never gets done; the check after it then
  // fails instead of the test hanging.
  while (!chapter().isDone && travels < 300) {
    // Pays for the coming travel, so strength can't be what stops the walk.
    player.gain(`${ENERGY}_10`);
    shanHaiJing.sendRpcNotice('2.190', { chapter: 1 });
    travels++;
    game.wait(50);
    // Nobody closes a result here, so the travel is ended by call; until then the client holds
    // back what the server says, and the new events would be missing below.
    shanHaiJing.endTravel();
    for (const { area, id, questionIdsArr } of chapter().currentSpecialEvents) {
      const place = { chapter: 1, region: area!.id, event: id };
      for (const [index, question] of questionIdsArr.entries())
        shanHaiJing.sendRpcNotice('2.191', { ...place, index, answer: right(question) });
      // Events with questions are settled by their answers; what is left is a beast, which has to
      // be fought.
      if (questionIdsArr.length) continue;
      shanHaiJing.sendRpcNotice('2.195', place);
      game.wait(3000);
      SysRef.combatChlgManager.checkFinishChlg();
      game.wait(300);
      ShanHaiJingTravelRwd.getMe().closeMe();
    }
    game.wait(50);
    shanHaiJing.endTravel();
  }
  expect(travels).toBeLessThan(80);
  // Zero means that nothing keeps the player out of the second chapter.
  expect(SysRef.shanHaiJing.checkChapterIsOpen(SysRef.shanHaiJing.dicChaptersVO[2])).toBe(0);
  game.wait(10_000);
  for (const panel of [ShanHaiJingBeastSplash.getMe(), ShanHaiJingQuizSplash.getMe()]) panel.closeMe();
  const detail = ShanHaiJingAreaDetail.getMe();
  detail.open({ area: chapter().arrAreas[0] });
  const view = game.shown(detail);
  const jade = player.count(701002);
  game.tap(view.btnGet);
  // Claims the same area again past the disabled button; the jade must stay at 80.
  shanHaiJing.sendRpcNotice('2.194', { chapter: 1, region: 1 });
  game.wait(100);
  expect([player.count(701002) - jade, view.btnGet.label, view.btnGet.disabled]).toEqual([80, '已领取', true]);
});

test('another land is announced once the player may go there, and none after the last', (game) => {
  const { shanHaiJing } = SysRef;
  const scroll = ShanHaiJingNewChapterUnlockAni.getMe();
  const level = vi.spyOn(MyLogicData, 'getLevel').mockReturnValue(65);
  // Gives the client a mask of finished chapters, lets it check, and reports whether the scroll
  // opened. The scroll is closed each time, so one announcement can't be taken for the next.
  const announces = (finishedChapterMask: number) => {
    game.player.send('2.188', { finishedChapterMask });
    game.wait(50);
    shanHaiJing.checkShowNewChapterUnlockAni();
    game.wait(500);
    const isAnnounced = scroll.isOpen;
    scroll.closeMe();
    return isAnnounced;
  };
  // At level 65 nothing is announced, whether or not the first chapter is finished: the level is
  // still too low.
  expect([0, 0b1].map(announces)).toEqual([false, false]);
  level.mockReturnValue(67);
  // At level 67 the same mask announces the next land once; the repeat stays silent, and so does a
  // mask with all eight bits set.
  expect([0b1, 0b1, 0b11111111].map(announces)).toEqual([true, false, false]);
  level.mockRestore();
});

test('whoever has the privilege travels without looking, and takes what that brings once', (game) => {
  const land = setOut(game);
  const { player } = game;
  game.tap(land.btnSweep);
  const panel = game.shown(ShanHaiJingAutoTravel.getMe());
  game.tap(panel.btnAutoTravel);
  game.shown(ShanHaiJingPrivilege.getMe());
  expect(game.messages()).toContain('开通山海特权，就能自动游历');
  ShanHaiJingPrivilege.getMe().closeMe();
  // The server's record and the client's knowledge are set apart from each other, so both need the
  // privilege: the first lets the travels happen, the message lets the panel start them.
  player.privileges.set(PACK, player.now + 30 * 24 * 3600);
  player.send('28.56', { infos: [{ tequanmallid: PACK, endtime: player.now + 30 * 24 * 3600 }] });
  game.wait(100);
  const gold = player.count(701001);
  game.tap(panel.btnAutoTravel);
  // The one tap has used all 100 strength, yet no gold has arrived: rewards pile up until they are
  // taken.
  expect([player.count(ENERGY), player.count(701001) - gold]).toEqual([0, 0]);
  // Neither the compass nor results stand in the way.
  expect([SysRef.shanHaiJing.traveling, ShanHaiJingAreaTurnWheel.getMe().isOpen]).toEqual([false, false]);
  game.tap(panel.btnGetReward);
  const gained = player.count(701001) - gold;
  // Asks again once everything was taken; the gold must not grow a second time.
  SysRef.shanHaiJing.sendRpcNotice('2.190', { chapter: 0 });
  game.wait(100);
  expect([gained > 10_000, player.count(701001) - gold - gained]).toEqual([true, 0]);
});

test('who helps another player with a question hears whether it arrived, and helps once', (game) => {
  const mate = join(game, 'Asker');
  const random = vi.spyOn(Math, 'random').mockReturnValue(dice.quiz);
  mate.ask('2.190', { chapter: 1 });
  random.mockRestore();
  // The rest of the message, with chapter and region, stays together in place; the call for help
  // needs both.
  const [{ event, questions = [], ...place }] = mate.heard('2.189');
  mate.ask('2.192', { chapter: place.chapter, region: place.region, event, index: 0, channel: ChatType.WORLD });
  const help = () => {
    // The link joins the asker's id, the event and the question, which is how the helper's window
    // finds whom to answer.
    ShanHaiJingHelper.getMe().answerLink(`${mate.player.id}_${event}_${questions[0]}`);
    const panel = game.shown(ShanHaiJingHelper.getMe());
    game.tap(panel.listQuestion.getCell(1)!);
    game.tap(panel.btnGo);
    return game.messages();
  };
  expect(help()).toEqual(['答案已经捎过去了']);
  // The second cell is answer 2, so the asker hears of one vote under key 2.
  expect(mate.heard('2.193').at(-1)?.selCount).toContainEqual({ key: 2, val: 1 });
  expect(help()).toEqual(['你已经帮过这道题了']);
});
