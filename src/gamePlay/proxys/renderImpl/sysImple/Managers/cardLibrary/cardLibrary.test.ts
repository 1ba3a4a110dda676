/*
 * Plays the gallery, the hero detail, the camp rewards and the comment board by taps, typing and
 * service messages, then checks what the player would see. Tests reach a view through find, board
 * or game.open, act on it, and let game time pass with game.wait where an answer has to come
 * first. Rare cases are forced by feeding in messages with game.receive, or by replacing the
 * channel's text check and the creation of HTTP requests.
 */
import type { PointerInput } from '#engine';
import { HttpRequest } from '#engine';
import { CardLibraTpl, CardTool, JADE, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { readAnswer, refusalOf } from './commentAnswers';
import { GalleryRewards } from './GalleryRewards';
import { LibraCardPanel } from './LibraCardPanel';

/**
 * The points item of camp 0; a camp's number is added to get its own item.
 */
const POINTS = 701165;
/** A hero that new players have. */
const HAD = 1001;
/** One that nobody has. */
const MISSING = 1008;
/** The supreme one of the camp. */
const SUPREME = 1011;
const row = (sign: number) => CardLibraTpl.getCardLibInfoBySign(sign)!;
const library = () => SysRef.cardLibraManager;
/**
 * Opens the gallery and gives a snapshot of the entry together with its cell, so it has to be
 * called again after a change. It suits only heroes of the camp on show, since others have no
 * index.
 */
const find = (game: Game, sign: number) => {
  const { cards } = game.open(library());
  const index = cards.array.findIndex(({ tpl }) => tpl.sign === sign);
  return { ...cards.array[index], cell: cards.getCell(index)! };
};

test("shows a camp's heroes in order, had and missing, and counts new ones at once", (game) => {
  const gallery = game.open(library());
  const orders = gallery.cards.array.map(({ tpl }) => tpl.order);
  // One hero or none would be in order anyway, so the list must hold more.
  expect([orders.length > 1, orders]).toEqual([true, orders.toSorted((a, b) => a - b)]);
  // The 5 is the best star the player has had. A missing hero falls back to the star of a new one,
  // which is 4 for plain quality.
  expect([HAD, MISSING].map((sign) => find(game, sign)).map(({ isHad, star }) => [isHad, star])).toEqual([
    [true, 5],
    [false, 4],
  ]);
  const met = gallery.labMet.text;
  game.player.gain('100804_1');
  game.wait(100);
  expect(find(game, MISSING)).toMatchObject({ isHad: true, tip: true });
  expect(gallery.labMet.text).not.toBe(met);
  // This camp has no heroes, and its points box has to go along with the list.
  game.tap(gallery.tabBelong.items[6]);
  expect([gallery.cards.array, gallery.boxPoints.visible]).toEqual([[], false]);
});

test("a hero's reward is given once, beside the story or from the list, where the others of the camp follow", (game) => {
  game.tap(find(game, 1003).cell);
  game.tap(game.shown(LibraCardPanel.getMe()).btnLegend);
  const story = game.shown(SysRef.cardStory);
  game.tap(story.btnGet);
  game.wait(100);
  expect([library().hasGet(1003), story.boxGet.visible]).toEqual([true, false]);
  SysRef.cardStory.closeMe();
  LibraCardPanel.getMe().closeMe();
  game.closeRewards();
  game.messages();

  // Hero 1003 was claimed through the story, so these are the rewards that still wait in the camp.
  const gifts = game.open(SysRef.cardLibraManager).cards.array.filter(({ tip }) => tip);
  // Adds up the table's values for all gifts, so the expected totals follow the table.
  const sum = (of: 'yb' | 'score') => gifts.reduce((all, { card }) => all + row(card.Sign)[of], 0);
  const [jade, points] = [JADE, POINTS].map((id) => game.player.count(id));
  // One tap on a single cell has to claim every gift, one after the other, which is why the wait
  // is long.
  game.tap(find(game, HAD).cell, 'btnClaim');
  game.wait(5000);
  expect([game.player.count(JADE) - jade, game.player.count(POINTS) - points]).toEqual([sum('yb'), sum('score')]);
  expect([gifts.length > 1, find(game, HAD).tip, LibraCardPanel.getMe().isOpen]).toEqual([true, false, false]);
  expect(game.messages()).toContain(`获得鸣玉×${sum('yb')}`);
  // Sent directly, since the cell no longer offers the reward. The service must refuse it and the
  // jade must stay the same.
  SysRef.sendRpcNotice('3.231', { heroId: HAD });
  game.wait(100);
  expect(game.player.count(JADE) - jade).toBe(sum('yb'));
  expect(game.messages()).toContain('相识之礼已经领过了');
});

test("a camp's points bring all rewards that are reached, in one window", (game) => {
  const gallery = game.open(library());
  game.player.gain(`${POINTS}_12`);
  game.wait(100);
  // The next step needs 5 points, and with 12 the bar stops at 1, which is full.
  expect([gallery.needPoints.text, gallery.pro.value, gallery.imtTipJifen.visible]).toEqual(['5', 1, true]);
  // The service grants one step for each request, yet this one tap has to bring both steps that 12
  // points reach.
  game.tap(gallery.getRwd);
  game.wait(1000);
  game.closeRewards();
  game.wait(500);
  game.tap(gallery.btnJifen);
  const { btnGet, listIntegral } = game.shown(GalleryRewards.getMe());
  expect(listIntegral.array.map(({ isClaimed }) => isClaimed).slice(0, 3)).toEqual([true, true, false]);
  expect([gallery.needPoints.text, btnGet.disabled, gallery.imtTipJifen.visible]).toEqual(['15', true, false]);
  // 12 and 3 make 15, just what the third step needs, so the open window has to enable its button
  // by itself.
  game.player.gain(`${POINTS}_3`);
  game.wait(100);
  expect(btnGet.disabled).toBe(false);
  game.receive('3.230', { log: [], campCurGotPointRewardTo: [66] });
  // This message names no camp, so the 66 from the one before must stay and not fall back to 0.
  game.receive('3.230', { log: [], campCurGotPointRewardTo: [] });
  expect([gallery.needPoints.text, gallery.getRwd.visible]).toEqual(['66', false]);
});

test('a supreme hero stays locked until its camp has the points, and never again once it was had', (game) => {
  const state = () => [library().isUnlockBySign(SUPREME), library().getUnlockStrByHeroMap(row(SUPREME), true, false)];
  game.receive('3.45', { cards: [] });
  // A hero that was once had stays unlocked whatever the points, so both the cards and the log are
  // emptied first.
  for (const entry of Object.keys(library().Logs)) delete library().Logs[Number(entry)];
  game.player.gain(`${POINTS}_12`);
  game.wait(100);
  expect(state()).toEqual([false, '[仙族]群英谱点数达到30（12/30）']);
  game.player.gain(`${POINTS}_25`);
  game.wait(100);
  // 12 and 25 make 37, but the text shows no more than the 30 that are needed.
  expect(state()).toEqual([true, '[仙族]群英谱点数达到30（30/30）']);
  game.receive('3.230', { log: [{ itemid: SUPREME, itemcount: 5 }] });
  expect(state()).toEqual([true, '']);
  // An ordinary hero needs no points, while a sign without a hero counts as locked.
  expect([library().isUnlockBySign(HAD), library().isUnlockBySign(1)]).toEqual([true, false]);
});

test('the detail leads through the gallery, and stays where a hero is unknown', (game) => {
  const gallery = game.open(library());
  game.tap(gallery.cards.getCell(0)!);
  const detail = game.shown(LibraCardPanel.getMe());
  const names = gallery.cards.array.map(({ card }) => card.Name);
  expect([detail.labName.text, detail.btnPrev.visible]).toEqual([names[0], false]);
  game.tap(detail.btnNext);
  expect([detail.labName.text, detail.btnPrev.visible]).toEqual([names[1], true]);
  // No hero has this id, so the panel must keep the one it shows.
  LibraCardPanel.getMe().openByCardID(1);
  expect(detail.labName.text).toBe(names[1]);
  library().openCardPanel(100905);
  // The card id 100905 leads to the hero with sign 1009.
  expect([detail.labName.text, detail.btnNext.visible]).toEqual([row(1009).name, false]);
});

test('deputies: none below the first star for them, then one place after the other', (game) => {
  // Gives false when the whole box is hidden, or else a flag for each place that is true when its
  // lock picture is gone.
  const places = (id: number) => {
    LibraCardPanel.getMe().open(CardTool.getNewCard(id));
    const { boxSis, sis1, sis2 } = game.shown(LibraCardPanel.getMe());
    return boxSis.visible && [sis1, sis2].map((cell) => !cell.nodes._imgS.visible);
  };
  // The ids differ in their last digit: 5 shows no box, 6 opens the first place and 7 opens both.
  expect([100105, 100106, 100107].map(places)).toEqual([false, [true, false], [true, true]]);
});

/**
 * Opens the comments of a hero and drops the messages so far, so that a test sees only those it
 * causes itself.
 */
const board = (game: Game, id = 100105) => {
  SysRef.cardComment.open(CardTool.getNewCard(id));
  const view = game.shown(SysRef.cardComment);
  game.messages();
  return view;
};

test('a comment is posted and voted on; the opposite vote is taken back first', (game) => {
  const view = board(game);
  const before = view.listComment.array.length;
  game.type(view.inputWords, '<b>春天</b>{c:ff0000 来了}');
  game.tap(view.btnSend);
  game.wait(200);
  expect([view.listComment.array.length - before, view.inputWords.text]).toEqual([1, '']);
  expect(view.labNum.text).toBe(`共${before + 1}条评论`);
  // The markup must come back exactly as typed, and the new comment stands first.
  expect(view.listComment.array[0]).toMatchObject({ comment: '<b>春天</b>{c:ff0000 来了}', rolename: '守钟人' });
  // Taps a button of the first comment and gives likes, own like, dislikes and own dislike, in
  // that order.
  const vote = (button: string) => {
    game.tap(view.listComment.getCell(0)!, button);
    game.wait(200);
    const { histhumbsup, hisstamp, stamp, thumbsup } = view.listComment.array[0];
    return [thumbsup, histhumbsup, stamp, hisstamp];
  };
  expect(vote('btnDislike')).toEqual([0, false, 1, true]);
  // The dislike goes from 1 to 0 as the like goes from 0 to 1, so the two never stand together. A
  // second tap on like takes it back.
  expect(vote('btnLike')).toEqual([1, true, 0, false]);
  expect(vote('btnLike')).toEqual([0, false, 0, false]);
});

test('who taps again while the channel checks a comment posts it once; without an answer it can be sent again', (game) => {
  const answers: (() => void)[] = [];
  // Holds each check back until the test calls its answer, which returns the text unchanged.
  PfApi.getMe().checkContentSensitive = (text, answer) => void answers.push(() => answer(false, text));
  const { btnSend, inputWords, listComment } = board(game);
  const before = listComment.array.length;
  game.type(inputWords, '雾里有灯');
  game.tap(btnSend);
  // The board gives up on the check within this time and keeps the text, so that it can be sent
  // again.
  game.wait(5100);
  expect([game.messages(), inputWords.text]).toEqual([['网络不太顺畅，请再发一次'], '雾里有灯']);
  for (let i = 0; i < 3; i++) game.tap(btnSend);
  // The late answer to the first try comes too, and still only one comment may appear.
  for (const answer of answers) answer();
  game.wait(200);
  expect([listComment.array.length - before, game.messages()]).toEqual([1, ['评论已发布']]);
});

test('a hero is liked by who owns it, and unliked', (game) => {
  const view = board(game);
  const like = () => {
    game.tap(view.btnLike);
    game.wait(100);
    return [view.labLike.text, view.btnLike.selected];
  };
  expect([like(), like(), like()]).toEqual([
    ['1', true],
    ['0', false],
    ['1', true],
  ]);
  // The player has no card of this hero, so the like must change nothing and bring a refusal.
  board(game, 100804);
  expect(like()).toEqual(['0', false]);
  expect(game.messages()).toEqual(['拥有该英雄后才能点赞']);
});

test('whoever likes a hero before the comments have come still gets to read them', (game) => {
  const view = board(game);
  SysRef.cardComment.closeMe();
  SysRef.cardComment.openMe();
  // Emitted right after the reopening, with no game time between, so the like is on its way before
  // the comments arrive.
  view.btnLike.emit('click', {} as PointerInput);
  game.wait(200);
  expect([view.labLike.text, view.listComment.array.length > 0]).toEqual(['1', true]);
});

test('what may not be said is refused in words', (game) => {
  const send = (id: number, text: string) => {
    const view = board(game, id);
    view.inputWords.text = text;
    game.tap(view.btnSend);
    game.wait(100);
    return game.messages();
  };
  // Two spaces count as nothing, 31 characters are one too many, and the last two heroes fail the
  // rule on owning them and reaching 7 stars.
  expect([send(100105, '  '), send(100105, '长'.repeat(31)), send(100804, '你好'), send(801004, '你好')]).toEqual([
    ['请先写点什么'],
    ['评论最多30个字'],
    ['拥有过且能升到7星的英雄才能评论'],
    ['拥有过且能升到7星的英雄才能评论'],
  ]);
});

test('a refusal shows as the service wrote it', () => {
  const answer = readAnswer('{"cmd":"cm_operTip","body":{"errCode":1,"errMsg":"最多 <30> 字"}}')!;
  // The angle brackets must survive, since refusalOf only tidies spaces and shortens long texts.
  expect(refusalOf(answer)).toBe('最多 <30> 字');
});

test('the board opens empty while its service is away or talks nonsense', (game) => {
  const { create } = HttpRequest;
  let reply = '';
  // Wraps every new request, so that those for comments are answered here and the others go out as
  // usual.
  HttpRequest.create = () => {
    const request = create();
    const { open, send } = request;
    // The address is known only from open on, so the choice between the two ways of sending is
    // made here.
    request.open = (method: string, url: string | URL) => {
      open.call(request, method, url, true);
      request.send = `${url}`.endsWith('comments') ? answer : send;
    };
    const answer = () => {
      // An empty reply plays the service being away, any other text a good status with that body.
      Object.assign(request, reply ? { status: 200, response: reply } : { status: 503 });
      request.onload?.({} as ProgressEvent);
    };
    return request;
  };
  // The loop assigns the outer variable, which answer reads at the moment of sending, so each
  // round gets its own reply.
  for (reply of ['', 'nonsense', '{"cmd":"cm_operTip","body":{"cmd":"get_comment","errMsg":{"0":1}}}']) {
    const view = board(game);
    expect([view.listComment.array, view.labLike.text]).toEqual([[], '0']);
  }
  // The set folds repeats into one: only the outage may be warned of, not the odd replies.
  expect(new Set(game.warnings())).toEqual(new Set([expect.stringContaining('[503]')]));
  // A refusal may not name its request: it is told once.
  reply = '{"cmd":"cm_operTip","body":{"errCode":1,"errMsg":"忙"}}';
  // Opened without board, which would clear the very message that is checked.
  SysRef.cardComment.open(CardTool.getNewCard(100105));
  expect(game.messages()).toEqual(['忙']);
});
