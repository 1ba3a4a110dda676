/*
 * Plays the feature through the panels and the sample server: fights are made, the list is opened,
 * buttons are tapped, and messages, sent requests and list data are compared. A second player
 * joins where a battle has to come from, or be watched by, somebody else. Reading `game.sent` or
 * `game.messages` also empties what was gathered, so several tests read once just to start afresh
 * before the step that counts.
 */
import { CombatStatisticsPanel, RDBinder, RDType, SysRef } from '#game';
import type { pbFightBriefing } from '#netData';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { FightType } from './FightType';
import { MyCollectPanel } from './MyCollectPanel';
import type { VideoCell } from './VideoCell';
import { fits, placesOf } from './videoRules';

const STAGE = 1001;
/**
 * Enough further fights to push an earlier one out of the store, so that only a collected, shared
 * or shown battle can still be found.
 */
const KEPT = 20;
const HOUR = 3_600_000;

/** The player has fought; the last battle is the first of the list. */
function openList(game: Game, fights = 2) {
  for (let i = 0; i < fights; i++) {
    game.player.fight(STAGE + i);
    // Fights are sorted by time, so they must not fall into the same moment.
    game.wait(1000);
  }
  const list = game.open(SysRef.videoManager);
  // A function, since the cell is looked up anew for each tap.
  const first = (): VideoCell => list.listVideo.getCell(0)!;
  return { list, first };
}

test('lists the last battles, and comes back to them after a replay', (game) => {
  const { first, list } = openList(game, 3);
  expect(list.listVideo.array.map(({ leftPlayer, replaycount }) => [leftPlayer?.name, replaycount])).toEqual(
    Array.from({ length: 3 }, () => [game.player.name, 0]),
  );
  game.tap(first(), 'btnReplay');
  const { combatChlgManager } = SysRef;
  // Loading takes a while: at most 20 steps of 500, and the checks below fail if the battle hasn't
  // begun by then.
  for (let waited = 0; waited < 20 && !combatChlgManager.curField?.combating; waited++) game.wait(500);
  // Three fights were made at 1001, 1002 and 1003, and the first cell holds the last of them.
  expect([list.visible, combatChlgManager.curField?.chlgInfo?.insid]).toEqual([false, STAGE + 2]);
  expect(SysRef.huntHeadManager.isOpen).toBe(false);
  // Drops what was sent up to now, so the empty list below shows that ending a replay sends no
  // '7.12'.
  game.sent('7.12');
  combatChlgManager.checkFinishChlg();
  game.shown(SysRef.videoManager);
  expect([combatChlgManager.curField, game.sent('7.12'), list.listVideo.array[0].replaycount]).toEqual([null, [], 1]);
});

test('shows what the fighters have done without a replay', (game) => {
  const { first } = openList(game);
  game.tap(first(), 'btnStatus');
  game.shown(CombatStatisticsPanel.getMe());
  expect(SysRef.combatChlgManager.curField).toBe(null);
});

test('a collected battle can be watched as long as it is collected, others only for a while', (game) => {
  const { first, list } = openList(game);
  game.tap(first(), 'btnCollect');
  // The second tap gets the refusal for a battle that is already collected.
  game.tap(first(), 'btnCollect');
  expect(game.messages()).toEqual(['收藏成功', '已经收藏过这段录像']);
  for (let i = 0; i < KEPT; i++) game.player.fight(STAGE);
  // The second cell holds the battle that wasn't collected, and by now it is gone.
  game.tap(list.listVideo.getCell(1)!, 'btnStatus');
  expect(game.messages()).toEqual(['录像已过期']);
  game.tap(list.btnCollect);
  const { labCount, listVideo } = game.shown(MyCollectPanel.getMe());
  // The same number of fights later, the collected one still opens, from the copy kept with the
  // collection.
  game.tap(listVideo.getCell(0)!, 'btnStatus');
  game.shown(CombatStatisticsPanel.getMe());
  CombatStatisticsPanel.getMe().closeMe();
  game.tap(listVideo.getCell(0)!, 'btnCancel');
  expect([labCount.text, game.messages()]).toEqual(['0', ['已取消收藏']]);
});

test('a shared battle can still be watched when its player has fought on', (game) => {
  const { first, list } = openList(game);
  const { fightindex: recordindex } = list.listVideo.array[0];
  game.tap(first(), 'btnShare');
  game.tap(list.btnjob1);
  for (let i = 0; i < KEPT; i++) game.player.fight(STAGE);
  const mate = join(game, '夜行人');
  // The mate has not collected the battle, so it can only come from what sharing has archived.
  mate.ask('2.70', { opttype: 1, recordindex });
  expect(mate.heard('2.72')).toHaveLength(1);
});

test('a battle that was shown to a friend can be watched later, too', (game) => {
  const { list } = openList(game);
  const { fightindex: recordindex } = list.listVideo.array[0];
  const mate = join(game, '夜行人');
  // The chat line is sent directly, without a share request, and carries the battle's id as a
  // share would.
  const about = { chatspecialtype: 1, i64parm1: recordindex, dwDestOnlyId: mate.player.id };
  SysRef.sendRpcNotice('2.9', { btChatType: 1, szChatMsg: '看这一场', ...about });
  game.wait(100);
  for (let i = 0; i < KEPT; i++) game.player.fight(STAGE);
  mate.ask('2.70', { opttype: 1, recordindex });
  expect(mate.heard('2.72')).toHaveLength(1);
});

test('refused records do not play, nor those that nobody waits for', (game) => {
  const fightrecord = game.player.fight(STAGE);
  const statistics = CombatStatisticsPanel.getMe();
  // The list hasn't been opened or a battle asked for, so this record must not open anything.
  game.receive('2.72', { fightrecord });
  expect(statistics.isOpen).toBe(false);
  game.open(SysRef.videoManager);
  // Of an older version of the game.
  game.receive('2.73', { errcode: 7, opttype: 1 });
  // The record is there, yet the code alone must stop it; no second message appears either.
  game.receive('2.72', { errcode: 7, fightrecord });
  expect([statistics.isOpen, game.messages()]).toEqual([false, ['录像版本过旧，无法回放']]);
  game.receive('2.72', { fightrecord });
  game.shown(statistics);
  // The flag turns the same record from a page of statistics into a battle that plays.
  game.receive('2.72', { fightrecord, forcereplay: true });
  expect(SysRef.combatChlgManager.getFieldByType(1)?.chlgInfo?.insid).toBe(STAGE);
});

test('likes are few, and one for each battle', (game) => {
  const { list } = openList(game, 4);
  const like = (index: number) => {
    // A cell out of view may not exist, so its row is scrolled into sight first.
    list.listVideo.scrollTo(index);
    game.wait(50);
    game.tap(list.listVideo.getCell(index)!, 'btnLike');
  };
  like(0);
  // Battle 0 comes again and is refused, 1 and 2 bring the likes to three, and 3 finds none left.
  // Hence the counts 1, 1, 1, 0.
  for (const index of [0, 1, 2, 3]) like(index);
  expect(game.messages()).toEqual(['已经赞过这段录像', '今日点赞次数已用完']);
  expect(list.listVideo.array.map(({ thumbupcount }) => thumbupcount)).toEqual([1, 1, 1, 0]);
});

test('a dot asks to like what others have fought', (game) => {
  const { list } = openList(game, 1);
  const [{ leftPlayer, ...own }] = list.listVideo.array;
  // Differs from the player's own battle only in its id and the left player's onlyid, so the dot
  // can only depend on these.
  const other = { ...own, fightindex: 99, leftPlayer: { ...leftPlayer, onlyid: 5 } };
  game.receive('2.71', { fightresulttype: -1, infos: [{ ...own, leftPlayer }, other] });
  const dots = () => list.listVideo.array.map(({ fightindex, tip }) => [Number(fightindex) === 99, tip]);
  // Sorted, since only the pairing of battle and dot matters here, not the order of the list.
  expect(dots().sort()).toEqual([
    [false, false],
    [true, true],
  ]);
  game.receive('2.74', { recordindexs: [99] });
  expect(dots().sort()).toEqual([
    [false, false],
    [true, false],
  ]);
});

test('the way to the list lights up only while there is something to like', (game) => {
  const isLit = () => RDBinder.isOn(RDType.VIDEO);
  game.player.fight(STAGE);
  expect(isLit()).toBe(false);
  const mate = join(game, '夜行人');
  mate.player.fight(STAGE);
  // The mate's battle becomes known with the lists that come after the line is back.
  game.loseLine();
  game.wait(10_000);
  expect(isLit()).toBe(true);
  const list = game.open(SysRef.videoManager);
  game.tap(list.listVideo.cells.find(({ dataSource }) => dataSource?.tip)!, 'btnLike');
  expect(isLit()).toBe(false);
  // A new day empties the likes, so the same battle can be liked again.
  game.wait(24 * HOUR);
  expect(isLit()).toBe(true);
});

test('all see what others have fought, how it is liked, and at which places they stood', (game) => {
  const mate = join(game, '夜行人');
  mate.player.gain('701003_9000000');
  mate.ask('16.6', { querytype: 0 });
  const [{ targets = [] }] = mate.heard('16.7');
  mate.ask('16.6', { querytype: 2, onlyid: targets[0].botid });
  const list = game.open(SysRef.videoManager);
  game.tap(list.listTab.getCell(1)!);
  const shown = () => list.listVideo.array.map(({ leftPlayer, thumbupcount }) => [leftPlayer?.name, thumbupcount]);
  expect(shown()).toEqual([['夜行人', 0]]);
  expect(list.listVideo.array[0].leftPlayer?.racerank).toBeGreaterThan(0);
  game.tap(list.listVideo.getCell(0)!, 'btnLike');
  // Asked by the mate, whose list must show the like given by the other player: the counters are
  // shared.
  mate.ask('2.70', { opttype: 0, fightresulttype: FightType.HOT });
  expect(
    mate
      .heard('2.71')
      .at(-1)
      ?.infos?.map(({ thumbupcount }) => thumbupcount),
  ).toEqual([1]);
});

test('shares a battle in the channels that it can go to, and not too often', (game) => {
  const { first, list } = openList(game);
  game.tap(first(), 'btnShare');
  // The third button starts at y 176, just below the shortened box.
  expect([list.imgOpt.height, list.btnjob3.visible]).toEqual([175, false]);
  game.sent('2.70');
  game.tap(list.btnjob2);
  // Without a guild the refusal comes before any request is sent.
  expect([game.sent('2.70'), game.messages()]).toEqual([[], ['加入宗门后才能分享到宗门频道']]);
  game.tap(list.btnjob1);
  expect(game.sent('2.70')).toMatchObject([{ opttype: 3, chattype: 7, strvsinfo: expect.stringContaining('的对决') }]);
  expect([list.imgOpt.visible, list.listVideo.array[0].sharecount]).toEqual([false, 1]);
  game.tap(first(), 'btnShare');
  game.tap(list.btnjob1);
  // The first message belongs to the share above; the second tap is stopped without a request.
  expect([game.sent('2.70'), game.messages()]).toEqual([[], ['录像已分享', '分享太频繁了，请稍后再试']]);
  game.tap(list.btnCollect);
  expect(list.imgOpt.visible).toBe(false);
});

test('conditions choose among the battles of a tab', (game) => {
  const list = game.open(SysRef.videoManager);
  game.tap(list.listTab.getCell(1)!);
  const ranks = [0, 3, 11, 60];
  // The index is also the time, so the newest comes first and the ranks appear reversed: 60, 11,
  // 3, 0.
  const infos = ranks.map((racerank, fightindex) => {
    const player = { racerank, fightobjs: [] };
    return { fightindex, timetick: fightindex, resulttype: FightType.ARENA, leftPlayer: player, rightPlayer: player };
  });
  game.receive('2.71', { fightresulttype: FightType.ARENA, infos });
  const shown = () => list.listVideo.array.map(({ leftPlayer }) => leftPlayer?.racerank);
  expect([shown(), list.labCon.text]).toEqual([[60, 11, 3, 0], '全部']);
  game.tap(list.btnChoose);
  game.tap(list.listCon.getCell(1)!);
  // Rank 0 fails the range 1 to 10 and so do 11 and 60, which leaves 3.
  expect([shown(), list.boxCon.visible, list.labCon.text]).toEqual([[3], false, '第1-10名']);
  game.tap(list.listTab.getCell(4)!);
  expect([shown(), list.imgNothing.visible]).toEqual([[], true]);
});

test('the championship has battles there, by their stage', (game) => {
  // The contest needs time to get under way before its battles can be listed.
  game.wait(11 * HOUR);
  game.wait(60_000);
  const list = game.open(SysRef.videoManager);
  const at = list.listTab.array.findIndex(({ type }) => type === FightType.CHAPION);
  game.tap(list.listTab.getCell(at)!);
  const { array } = list.listVideo;
  expect(new Set(array.map(({ championleagueperiod }) => championleagueperiod))).toEqual(new Set([0]));
  expect(
    array.some(({ leftPlayer, rightPlayer }) =>
      [leftPlayer, rightPlayer].some((one) => one?.name === game.player.name),
    ),
  ).toBe(true);
  game.tap(list.btnChoose);
  game.tap(list.listCon.getCell(1)!);
  // All battles so far are of stage 0, so a condition that names another stage leaves none.
  expect([list.listVideo.array, list.imgNothing.visible]).toEqual([[], true]);
});

test('conditions mean levels, ranks or stages', () => {
  const record = (resulttype: number, value: number) => {
    const player = { racerank: value, level: value };
    return { resulttype, championleagueperiod: value, leftPlayer: player, rightPlayer: player } as pbFightBriefing;
  };
  const { ARENA, CHAPION, FIGHT, LADDER } = FightType;
  // A single number depends on the type: for ARENA "10" takes rank 0 and those above 10, for FIGHT
  // levels below 10, for CHAPION exactly that stage. LADDER ignores it.
  const cases: readonly [type: number, condition: string, fitting: readonly number[]][] = [
    [ARENA, '10', [0, 11, 51]],
    [ARENA, '1_10', [1, 2, 10]],
    [FIGHT, '10', [0, 1, 2]],
    [FIGHT, '10_11', [10, 11]],
    [CHAPION, '0', [0, 1, 2, 10, 11, 51]],
    [CHAPION, '2', [2]],
    [LADDER, '2', [0, 1, 2, 10, 11, 51]],
  ];
  for (const [type, condition, fitting] of cases)
    expect([0, 1, 2, 10, 11, 51].filter((value) => fits(record(type, value), condition))).toEqual(fitting);
  // Both are in the second row of two columns, mirrored: place 3 is its right cell, place 2 its
  // left.
  expect([placesOf(true)[0], placesOf(false)[0]]).toEqual([3, 2]);
});
