/*
 * Plays the trial tower through its screens: climbing a floor, leaving in the middle of one,
 * sweeping, buying, claiming targets, and sharing or watching battles. The tests tap cells and
 * buttons as a player would, then compare the state of the tower manager or the messages that were
 * sent. Waiting moves the game's time on, so that battles and answers can arrive before they are
 * looked at.
 */
import { ChlgRwdPanel, ItemGetPanel, SysRef } from '#game';
import { archiveOf } from '#server/contests/Archive';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { lineUp, strongest } from '#test/lineUp';
import { PracticeTowerChaPanel } from './PracticeTowerChaPanel';
import { PracticeTowerRankPanel } from './PracticeTowerRankPanel';
import { PracticeTowerRecordPanel } from './PracticeTowerRecordPanel';
import { PracticeTowerRwdPanel } from './PracticeTowerRwdPanel';
import { PracticeTowerTimeBuyPanel } from './PracticeTowerTimeBuyPanel';
import { shareTargets } from './shareTargets';

const DAY = 24 * 3_600_000;
/** Of the war pass. */
const PASS_POINTS = 701020;
const TEAM = 24;
const tower = () => SysRef.practiceTower;

/** The storey of a floor; lower ones stand further down the list. */
const storey = (game: Game, floor: number) => {
  const { listTower } = game.shown(tower());
  const at = listTower.array.findIndex(({ index }) => index === floor);
  // Scrolled to first, as the cell that is asked for next has to be one in view.
  listTower.scrollTo(at);
  return listTower.getCell(at)!;
};

/**
 * Ends a running battle early: three seconds pass, the battle is closed as finished, and 100 ms
 * are left for the result.
 */
const skip = (game: Game) => {
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
};

test('who closes the page in the middle of a floor is not sent to the next one', async (game) => {
  lineUp(game.player, strongest(game.player), TEAM);
  game.open(tower());
  const next = tower().topfloor + 1;
  game.tap(storey(game, next), 'btnCha');
  game.tap(game.shown(PracticeTowerChaPanel.getMe()).btnCha);
  game.wait(3000);
  PfApi.getMe().reloadGame();
  await game.restart();
  game.shown(ItemGetPanel.getMe());
  game.wait(10_000);
  // The win counts although the page was closed, and ten seconds later no further battle has
  // begun.
  expect([tower().topfloor, SysRef.practiceTowerField.combating]).toEqual([next, false]);
});

test('who has gone home in the middle of a floor hears how it ended, and is not sent to the next one', (game) => {
  lineUp(game.player, strongest(game.player), TEAM);
  game.open(tower());
  const next = tower().topfloor + 1;
  game.tap(storey(game, next), 'btnCha');
  game.tap(game.shown(PracticeTowerChaPanel.getMe()).btnCha);
  game.wait(3000);
  SysRef.funEntranceManager.changeUI2HomeMode(true);
  SysRef.combatChlgManager.endBattles();
  game.wait(1000);
  game.shown(ChlgRwdPanel.getMe());
  // Nobody closes the result here: after ten seconds it has to be gone by itself, without a next
  // battle.
  game.wait(10_000);
  expect([tower().topfloor, ChlgRwdPanel.getMe().isOpen, SysRef.practiceTowerField.combating]).toEqual([
    next,
    false,
    false,
  ]);
});

test('a floor is won once, then swept; the next one waits', (game) => {
  lineUp(game.player, strongest(game.player), TEAM);
  const screen = game.open(tower());
  const top = tower().topfloor;
  // Kept from before the win, as the test checks only that the amount has grown, not by how much.
  const jade = game.player.count(701002);
  game.tap(storey(game, top + 1), 'btnCha');
  game.tap(game.shown(PracticeTowerChaPanel.getMe()).btnCha);
  skip(game);
  const { btnNext, listRwd } = game.shown(ChlgRwdPanel.getMe());
  game.wait(2000);
  expect([btnNext.visible, listRwd.array.some(({ dwBaseId }) => dwBaseId === PASS_POINTS)]).toEqual([true, true]);
  expect([tower().topfloor, game.player.count(701002) > jade]).toEqual([top + 1, true]);
  ChlgRwdPanel.getMe().closeMe();
  game.shown(tower());

  // After many other battles, the one for this floor can still be shown to others.
  for (let i = 0; i < 20; i++) game.player.fight(65204001);
  // The id under which the battle was stored, which the share request has to name.
  const recordindex = tower().getSelfVideo(top + 1)!.fightid;
  // Read and dropped, so that the expectation below meets only the message about sharing.
  game.messages();
  SysRef.sendRpcNotice('2.70', { opttype: 3, fightresulttype: 3, recordindex, chattype: 7, strvsinfo: '登顶' });
  game.wait(100);
  expect(game.messages()).toEqual(['录像已分享']);

  // Opens the records of the floor and tells for the fastest, the lowest and the own one whether
  // the replay button can be seen. Both panels are closed at the end so that it can run again.
  const watchable = () => {
    PracticeTowerChaPanel.getMe().showPanel(tower().floorAt(top + 1)!);
    game.wait(100);
    game.tap(game.shown(PracticeTowerChaPanel.getMe()).btnView);
    const { listView } = game.shown(PracticeTowerRecordPanel.getMe());
    const found = [0, 1, 2].map((i) => listView.getCell(i)!.nodes.btnLook.visible);
    PracticeTowerRecordPanel.getMe().closeMe();
    PracticeTowerChaPanel.getMe().closeMe();
    return found;
  };
  // With no earlier winner of this floor, one battle is entered as the fastest, the lowest and the
  // own at once, so the three rows lead to the same recording.
  expect(watchable()).toEqual([true, true, true]);
  // Records stay when their battles have made room for others.
  for (let i = 1; i <= 1000; i++) archiveOf(game.player).keep({ id: -i, time: 0, record: {} });
  // The thousand entries have pushed the battle out of the archive, so the records come with a
  // fightid of 0 and lose their replay buttons.
  expect(watchable()).toEqual([false, false, false]);
  game.shown(tower());

  const left = () => screen.labRestCnt.text;
  expect(left()).toBe('2/2');
  // Each sweep takes one off the counter, from 2/2 to 0/2, and its rewards are closed before the
  // next tap.
  for (const after of ['1/2', '0/2']) {
    game.tap(storey(game, top + 1), 'btnCha1');
    game.closeRewards();
    expect(left()).toBe(after);
  }
  // The third one is bought on the way.
  game.tap(storey(game, top + 1), 'btnCha1');
  // Drops the requests sent so far, so that the list below holds only what the purchase sets off.
  game.sent('16.24');
  game.tap(game.shown(PracticeTowerTimeBuyPanel.getMe()).btnSure);
  // The purchase (3) goes out first, and the sweep (4) of the floor that was tapped follows
  // without another tap.
  expect(game.sent('16.24')).toEqual([
    { querytype: 3, parm1: 0 },
    { querytype: 4, parm1: top + 1 },
  ]);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  // The bought sweep is used up at once, which is why the counter reads 0/2 again.
  expect([left(), screen.labLeftTime.text]).toEqual(['0/2', '今日可购2次']);
  game.wait(DAY);
  // A day later the sweeps are back at 2 and the floor reached is kept, while the screen has
  // closed.
  expect([tower().isOpen, tower().sweeps.left, tower().topfloor]).toEqual([false, 2, top + 1]);
});

test('targets are claimed up to the one tapped', (game) => {
  PracticeTowerRwdPanel.getMe().showPanel(tower().myInfo);
  const { listRwd } = game.shown(PracticeTowerRwdPanel.getMe());
  game.tap(listRwd.getCell(1)!, 'get');
  game.wait(100);
  // Cell 1 is the second row, so its claim takes the first target along: the index becomes 2, and
  // the first row left is target 3.
  expect(tower().myInfo.index).toBe(2);
  expect(listRwd.array[0].index).toBe(3);
});

test('the own battle for a floor can be shown to the world', (game) => {
  const own = { fightid: 7, fightscore: 9800, name: '', nheadId: 1, onlyid: 0, floor: 1, rectype: 2, round: 5 };
  const records = PracticeTowerRecordPanel.getMe();
  // The own record stands last, where showShareBox looks for it.
  records.showPanel(
    [
      { rectype: 0, noOne: true },
      { rectype: 1, noOne: true },
      { ...own, noOne: false },
    ],
    tower().floorAt(1)!,
  );
  const { boxShare, listShare, listView } = game.shown(records);
  game.tap(listView.getCell(2)!, 'btnShare');
  // The first share target is the world, hence the chattype 7 below.
  game.tap(listShare.getCell(0)!, 'btnTo');
  expect(game.sent('2.70')).toMatchObject([{ recordindex: 7, chattype: 7 }]);
  // The tapped button is neither the box nor btnShare, so the click handler of the panel hides the
  // box.
  expect(boxShare.visible).toBe(false);
});

test('somebody who is shown the own battle in private can watch it', (game) => {
  const mate = join(game, '灯下客');
  game.player.battle({ insid: 65_502_004, against: mate.player });
  // A battle that was really fought is needed, as the mate asks the server for it by this id.
  const [{ id: fightid }] = game.player.lastFights;
  const { id: dwOnlyId, name: szName } = mate.player;
  SysRef.chatManager.checkAddPMTarget({ dwOnlyId, szName, headId: 1, headframeid: 1, dwLevel: 1 });
  const own = { fightid, fightscore: 9800, name: '', nheadId: 1, onlyid: 0, floor: 1, rectype: 2, round: 5 };
  // Chat partners follow the world and the guild, so the last target is the mate who was added
  // above.
  shareTargets(own, 1).at(-1)!.share();
  game.wait(100);
  const [{ i32parm1: fightresulttype, i64parm1: recordindex, ...said }] = mate.heard('2.9');
  expect(said).toMatchObject({ btChatType: 1, chatspecialtype: 1 });
  // What the chat line carried goes back as it came: i32parm1 as the kind of battle, i64parm1 as
  // its id.
  mate.ask('2.70', { opttype: 1, fightresulttype, recordindex });
  expect(mate.heard('2.72')).toMatchObject([{ recordindex: fightid }]);
});

test('a tap on one of the best climbers shows who they are', (game) => {
  game.tap(game.open(tower()).btnRank);
  const { box1 } = game.shown(PracticeTowerRankPanel.getMe());
  game.tap(box1);
  // The id has to be that of the climber in the tapped box.
  expect(game.sent('2.16')).toEqual([{ onlyid: box1.dataSource.onlyid }]);
});
