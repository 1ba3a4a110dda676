/*
 * Plays the ring through its windows against the sample server: a series with cards and report,
 * line-ups, ranking, lost and reordered answers, the turn of days and seasons, and the red dots.
 * Most tests open the ring's manager and tap as a player would; some feed a server message
 * directly to reach a state that is hard to play.
 */
import { vi } from 'vitest';
import { RDBinder, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { CSArenaObsTip } from './CSArenaObsTip';
import { CSArenaRankTip } from './CSArenaRankTip';
import { CSArenaRetPanel } from './CSArenaRetPanel';
import { RecsTip } from './RecsTip';
import { RecTip } from './RecTip';

// The longest path: from the list of targets through the series and its cards to the report and a
// replay.
test('a series of three fights, its prize cards, and its report', (game) => {
  const ring = game.open(SysRef.csArenaManager);
  expect(ring.listModel.array.length).toBe(3);
  game.tap(ring.listModel.cells[0], 'chlg2');
  const meeting = game.shown(CSArenaObsTip.getMe());
  for (const side of ['mine', 'theirs'] as const)
    expect(meeting.listBout.array.map((bout) => bout[side].heroes.length)).toEqual([2, 4, 6]);
  // The first prize of the table under each card: others are jade themselves.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
  // The cards are drawn within this tap, so `Math.random` needs to be fixed only around it: 0
  // falls below the first chance and gives the commonest kind.
  game.tap(meeting.btnChlg2);
  luck.mockRestore();
  // Ends one bout after the other until the result opens; three are the most a series can have.
  for (let i = 0; i < 3 && !CSArenaRetPanel.getMe().isOpen; i++) SysRef.csArenaField.checkFinishChlg();
  const result = game.shown(CSArenaRetPanel.getMe());
  const fights = result.listBout.array.length;
  // Nobody can win a series with fewer than two bouts.
  expect(fights).toBeGreaterThan(1);
  const jade = game.player.count(701002);
  const taken = () => result.listRoll.array.map(({ got }) => got);
  // Lets the panel settle before the tap; the wait after it covers the 600 ms a card needs to
  // turn.
  game.wait(1000);
  game.tap(result.listRoll.cells[1], 'iMask');
  game.wait(1000);
  // The middle card was turned first and is free, so the jade stays as it was.
  expect([taken(), game.player.count(701002)]).toEqual([[false, true, false], jade]);
  game.tap(result.listRoll.cells[0], 'done');
  // The second card costs 20, whichever of the others it is.
  expect([taken(), game.player.count(701002)]).toEqual([[true, true, false], jade - 20]);
  game.tap(result.btnClose);
  game.tap(game.shown(SysRef.csArenaManager).btnRecord);
  game.tap(game.shown(RecsTip.getMe()).listRecs.cells[0], 'detail');
  const report = game.shown(RecTip.getMe());
  // Every bout of the series has its briefing in the store, so no row is without `info`.
  expect(report.listRecs.array.map(({ info }) => !!info)).toEqual(Array(fights).fill(true));
  game.tap(report.listRecs.cells[0], 'btnPlay');
  // Leaving the replay leads back to the report it was started from.
  SysRef.csArenaField.checkFinishChlg();
  game.shown(RecTip.getMe());
});

test('own line-ups are carried to other opponents, and each keeps its size', (game) => {
  const ring = game.open(SysRef.csArenaManager);
  game.tap(ring.listModel.cells[0], 'chlg2');
  const { listBout } = game.shown(CSArenaObsTip.getMe());
  const heroes = () => listBout.array.map(({ mine }) => mine.heroes.map(({ OnlyID }) => OnlyID));
  const [first, second, third] = heroes();
  // The first row holds two heroes and the second four, so only part of the second can move over.
  const [hand, other] = listBout.cells.map((row) => row.nodes.listMine);
  game.drag(hand, other);
  game.wait(100);
  const after = heroes();
  // The two of the first row join the second, and two of the second take their place; the third
  // row is untouched.
  expect(after.map(({ length }) => length)).toEqual([2, 4, 6]);
  expect(after[1]).toEqual(expect.arrayContaining(first));
  expect(second).toEqual(expect.arrayContaining(after[0]));
  expect(after[2]).toEqual(third);
});

test('a challenge whose answer was lost with the connection keeps nobody from the next one', (game) => {
  const ring = game.open(SysRef.csArenaManager);
  game.tap(ring.listModel.cells[0], 'chlg2');
  const { btnChlg2 } = game.shown(CSArenaObsTip.getMe());
  const send = game.player.send.bind(game.player);
  // Swallows only the answer to the challenge; the bouts and counts still arrive.
  game.player.send = (cmd, body) => (cmd === '31.7' ? undefined : send(cmd, body)) as never;
  game.tap(btnChlg2);
  CSArenaObsTip.getMe().closeMe();
  // Plays the new connection, after which the button must work again although 31.7 never came.
  game.receive('2.47');
  game.tap(ring.listModel.cells[0], 'chlg2');
  expect(game.shown(CSArenaObsTip.getMe()).btnChlg2.disabled).toBe(false);
});

test('places of the ring are known, and what they get', (game) => {
  game.tap(game.open(SysRef.csArenaManager).btnRank);
  const ranks = game.shown(CSArenaRankTip.getMe());
  // The first three stand on the podium, so the list goes on with the fourth.
  expect(ranks.listRank.array[0].index).toBe(4);
  // No series was fought yet, so there is no best place.
  expect(ranks.labHis.text).toBe('未上榜');
  const gifts = [1, 2].map((tab) => {
    ranks.tabCsArenaRank.selectedIndex = tab;
    return ranks.listRwds.array[0].rwd;
  });
  const [best] = game.player.table('mydb_kflt_jiangli_tbl');
  const told = gifts.map((items) => items.map(({ type, value }) => `${type}_${value}`).join('|'));
  // Tab 1 shows the season's rewards and tab 2 the daily ones, each compared with the table's
  // first row.
  expect(told).toEqual([best['赛季奖励|s'], best['每日奖励|s']]);
});

test('a challenge is fought, whatever the server tells first', (game) => {
  // The server sends the bouts before its answer to the challenge; the field must open in another
  // order too.
  game.turnAnswers();
  game.tap(game.open(SysRef.csArenaManager).listModel.cells[0], 'chlg2');
  game.tap(game.shown(CSArenaObsTip.getMe()).btnChlg2);
  game.shown(SysRef.csArenaField);
});

test('days and the season end with a mail each, and a card that was never turned is not lost', (game) => {
  const ring = game.open(SysRef.csArenaManager);
  // With the fights skipped, the result is shown right after the tap.
  CSArenaObsTip.getMe().skip = true;
  for (let fight = 0; fight < 2; fight++) {
    game.tap(ring.listModel.cells[0], 'chlg2');
    game.tap(game.shown(CSArenaObsTip.getMe()).btnChlg2);
    game.tap(game.shown(CSArenaRetPanel.getMe()).btnClose);
  }
  const titles = () =>
    postOf(game.player)
      .of(game.player)
      .map(({ title }) => title);
  // The second series draws new cards, which sends the unturned gift of the first by mail.
  expect(titles()).toContain('跨泽擂台翻牌');
  // Goes on day by day, so that the turn of each day is played.
  for (let day = 0; day < 7; day++) game.wait(24 * 3_600_000);
  const count = (word: string): number => titles().filter((title) => title === `跨泽擂台${word}奖励`).length;
  // From Wednesday to Sunday.
  expect([count('每日'), count('赛季')]).toEqual([5, 1]);
});

test('the clock of the season goes on while other things change', (game) => {
  const ring = game.open(SysRef.csArenaManager);
  game.wait(60_000);
  const before = ring.labTime.text;
  // A message that has nothing to do with the clock must not set it back to an older time.
  game.receive('31.16', { fighttime: 1 });
  // Compared as text, which works while the format keeps its width.
  expect(ring.labTime.text <= before).toBe(true);
});

test('a new report lights the way to it, until it was looked at', (game) => {
  const ring = game.open(SysRef.csArenaManager);
  game.receive('31.12');
  game.wait(300);
  // The news lights the mark and is told in a message as well.
  expect([ring.imgTipRecord.visible, game.messages()]).toEqual([true, ['有人上台找你比过了，战报里有']]);
  game.tap(ring.btnRecord);
  expect(ring.imgTipRecord.visible).toBe(false);
});

test('the dot goes out while the season rests, also while nobody looks', (game) => {
  const isLit = () => RDBinder.isOn(38_000);
  expect(isLit()).toBe(true);
  // `endtime` is in seconds and the wait in milliseconds; a minute more makes sure the season is
  // over.
  game.wait(1000 * (SysRef.csArenaManager.MyInfo!.endtime + 60));
  expect(isLit()).toBe(false);
});

test('who finds the ring shut hears why', (game) => {
  for (const thecode of [1, 2, 10]) game.receive('31.4', { thecode });
  // A set drops equal texts, so three codes must give three different messages.
  expect(new Set(game.messages()).size).toBe(3);
});
