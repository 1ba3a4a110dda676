/*
 * Tests both events through their panels against the sample server: what an answer costs and
 * shows, the ranking with its prize, and how wishes are hung, kept or refused. Time passes only as
 * `game.wait` moves it. `game.messages` and `game.sent` return what has come since they were last
 * called, so some calls only clear the way for the next check.
 */
import { RDBinder, SysRef } from '#game';
import { postOf } from '#sample';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { NYCoupletTpl } from './NYCoupletTpl';

const INK = 674060;
const DOT = 390;
const DAY = 24 * 3_600_000;

const opened = (game: Game) => {
  SysRef.nyCoupletAct.open();
  return game.shown(SysRef.nyCouplet);
};
const lit = () => RDBinder.hasSender(SysRef.nyCouplet, DOT);

test('a couplet takes its line; the first answer is free, and all others take ink', (game) => {
  // One ink is enough for exactly two answers: the free one, which is wrong here, and the right
  // one after it. The third finds none left.
  game.player.gain(`${INK}_1`);
  const view = opened(game);
  const { listAction } = view;
  const texts = () => [view.labLeft.text, view.labRight.text, view.labHorizontal.text];
  const wrong = 0;
  const right = 2;
  // The first couplet lacks its right line, so that label starts empty.
  expect([texts()[1], view.labFree.text, lit()]).toEqual(['', '本次免费', true]);
  game.tap(listAction.getCell(wrong)!, 'btnAnswer');
  expect([game.messages(), texts()[1], lit(), view.labInk.text]).toEqual([['答错了，再想想'], '', false, '1']);
  game.tap(view.btnNext);
  expect(game.messages()).toEqual(['请先答完当前的题目']);
  game.tap(listAction.getCell(right)!, 'btnAnswer');
  game.closeRewards();
  game.wait(300);
  expect([texts()[1], view.labTimes.text, view.labInk.text]).toEqual([listAction.array[right].tpl.desc, '1', '0']);
  // Only the right option, the third, stays uncrossed.
  const crossed = [0, 1, 2, 3].map((i) => listAction.getCell(i)!.nodes.imgCorrect.visible);
  expect(crossed).toEqual([true, true, false, true]);
  game.messages();
  game.tap(listAction.getCell(wrong)!, 'btnAnswer');
  expect(game.messages()).toEqual(['这道题已经答完了']);
  game.tap(view.btnNext);
  expect([game.messages(), listAction.array.map(({ index }) => index)]).toEqual([['已换下一题'], ['A', 'B', 'C', 'D']]);
  game.tap(listAction.getCell(0)!, 'btnAnswer');
  expect(game.messages()).toEqual(['新磨的墨不足，每两小时可免费作答']);
  game.wait(2 * 3_600_000);
  // A little beyond the two hours, so that the server's new state can arrive and light the dot.
  game.wait(3000);
  expect([view.labFree.text, lit()]).toEqual(['本次免费', true]);
});

test('who solves enough couplets is ranked, and gets a prize in the end', (game) => {
  game.player.gain(`${INK}_20`);
  const view = opened(game);
  for (let i = 0; i < 5; i++) {
    const { type } = view.listAction.array[0].tpl;
    // Looks the right option up in the table and sends it directly, as it differs from couplet to
    // couplet. Five answers take four ink, the first being free.
    const right = NYCoupletTpl.queryByType(type).find(({ correct }) => correct)!;
    SysRef.sendRpcNotice('28.152', { optype: 0, index: right.index });
    SysRef.sendRpcNotice('28.152', { optype: 1 });
    game.wait(100);
  }
  game.closeRewards();
  game.wait(500);
  game.tap(view.btnRank);
  const list = game.shown(SysRef.fateRankList);
  // Five couplets count as 5 points, which is not enough for the first three places.
  expect([Number(list.myClanRank.text) > 3, list.myClanScore.text]).toEqual([true, '5']);
  game.wait(7 * DAY);
  const mails = postOf(game.player).of(game.player);
  expect(mails.some(({ text, title }) => title === '排名奖励' && text.includes('满街对联'))).toBe(true);
  expect(SysRef.nyCouplet.isOpen).toBe(false);
});

test('wishes of all drift by, the own one first', (game) => {
  const { nyBarrageAct } = SysRef;
  nyBarrageAct.open();
  const view = game.shown(nyBarrageAct.nyBarrage);
  game.wait(3000);
  expect(view.boxSky.children.length).toBeGreaterThan(1);
  const write = (text: string): void => {
    game.type(view.textWish, text);
    game.tap(view.btnSend);
    // Longer than the 1100 ms between two wishes, so at least one label is added after each
    // attempt.
    game.wait(1200);
  };
  write('  ');
  write('愿今夜有星');
  const last = view.boxSky.children.at(-1) as unknown as { readonly text: string };
  // The newest label is the last child, and the own wish was put before all known ones.
  expect(last.text).toMatch(/：愿今夜有星$/);
  write('再来一句');
  // The blank wish and the early one each bring a message, while the one that was hung brings
  // none.
  expect(game.messages()).toEqual(['写一句再送出去', '刚写过一句，歇口气再写']);
  nyBarrageAct.nyBarrage.closeMe();
  expect(view.boxSky.children.length).toBe(0);
});

test('a wish that is being written outlasts midnight', (game) => {
  const { nyBarrage } = SysRef.nyBarrageAct;
  SysRef.nyBarrageAct.open();
  game.type(game.shown(nyBarrage).textWish, '愿今夜有星');
  game.receive('28.29');
  expect(game.shown(nyBarrage).textWish.text).toBe('愿今夜有星');
});

test('a wish that the channel refuses stays with its writer', (game) => {
  // Stands in for the channel's check: the first value says whether the text is refused, the
  // second is the text to use instead.
  PfApi.getMe().checkContentSensitive = (text, answer) => answer(text.includes('赌'), text.replace('酒', '茶'));
  SysRef.nyBarrageAct.open();
  const { btnSend, textWish } = game.shown(SysRef.nyBarrageAct.nyBarrage);
  // Clears the request for known wishes that opening the panel sends.
  game.sent('28.154');
  // The second follows at once and still goes out, because a refused wish doesn't start the rest
  // of ten seconds.
  for (const wish of ['来赌一把', '新岁有酒']) {
    game.type(textWish, wish);
    game.tap(btnSend);
  }
  const sent = game.sent('28.154').map(({ barrage }) => new TextDecoder().decode(barrage?.[0].barrage));
  expect(sent).toEqual(['新岁有茶']);
});
