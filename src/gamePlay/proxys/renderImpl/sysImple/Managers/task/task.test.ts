/*
 * Plays daily and weekly tasks, their chests and the achievements through the open panel, and
 * compares what it shows with what the player owns. Deeds are fed in with `player.did`, claims go
 * by taps or directly as notices, and a wait of 86,400,000 milliseconds brings the next day. Each
 * test sets up the deeds it needs itself.
 */
import { ItemGetPanel, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

test('what is done counts, is paid once, and opens chests; the next day begins anew', (game) => {
  const panel = game.open(SysRef.dailyTaskManager);
  const taskOf = (type: string) => panel.listTask.array.find(({ tpl }) => tpl.type === type)!;
  const claim = (type: string) => {
    const at = panel.listTask.array.findIndex(({ tpl }) => tpl.type === type);
    // The row is brought into view first, so that a cell shows it and can be tapped.
    panel.listTask.scrollTo(at);
    game.wait(100);
    game.tap(panel.listTask.cells.find(({ dataSource }) => dataSource.tpl.type === type)!, 'btnGet');
    game.shown(ItemGetPanel.getMe());
    game.closeRewards();
    game.wait(100);
  };
  for (const deed of ['huntReward', 'stageFight', 'summonTimes', 'arenaFight', 'dailyTrial']) game.player.did(deed, 2);
  game.wait(100);
  // The count is taken before both claims, so the 4 expected below is what the two rewards add
  // together.
  const before = game.player.count(207007);
  claim('summonTimes');
  claim('huntReward');
  expect([game.player.count(207007) - before, taskOf('summonTimes').hasGet, panel.labPoint.text]).toEqual([
    4,
    true,
    '15',
  ]);
  // Claims the summoning task again without the panel: it is in the claimed set already, so the
  // count must stay at 4.
  SysRef.sendRpcNotice('9.11', { theindex: 106 });
  game.wait(100);
  expect(game.player.count(207007) - before).toBe(4);
  // The third claim adds the points that the first chest still lacks after 15; the other three
  // must remain shut.
  claim('stageFight');
  game.tap(panel.listBox.cells[0], 'btnRwd2');
  game.wait(100);
  expect(panel.listBox.array.map(({ hasGet }) => hasGet)).toEqual([true, false, false, false]);
  game.wait(86_400_000);
  expect([taskOf('summonTimes').value, panel.labPoint.text, panel.listBox.array[0].hasGet]).toEqual([0, '0', false]);
});

test('each chest stands above its share of the bar, however many there are', (game) => {
  const { barPoint, listBox } = game.open(SysRef.dailyTaskManager);
  const all = listBox.array;
  for (const count of [4, 3]) {
    listBox.array = all.slice(0, count);
    game.wait(100);
    // The middle of each cell's upper edge, converted into the coordinates of the bar so that both
    // can be compared.
    const middles = listBox.cells.slice(0, count).map((cell) => cell.localToLocal(cell.width / 2, 0, barPoint).x);
    const shares = middles.map((middle) => Math.round((100 * middle) / barPoint.width));
    // Chest n of count belongs at n/count of the width: with three, 1/3 and 2/3 round to 33 and
    // 67.
    expect(shares).toEqual(count === 4 ? [25, 50, 75, 100] : [33, 67, 100]);
  }
});

test('what was finished and not claimed comes by mail, with the chests that it opens', (game) => {
  const { player } = game;
  // Looks the letter up anew at each call and takes the last with this title, so a later letter
  // would replace the earlier one.
  const letter = () =>
    postOf(player)
      .of(player)
      .findLast(({ title }) => title === '未领的奖励');
  const has = (item: number) => letter()?.items.some(({ itemid }) => itemid === item);
  const chests = () => letter()?.items.find(({ itemid }) => itemid === 209002)?.itemcount;
  for (const deed of ['huntReward', 'stageFight', 'arenaFight', 'dailyTrial']) player.did(deed, 2);
  game.wait(86_400_000);
  // The first chest holds jade, the weekly tasks go on.
  expect([letter()?.text.includes('每日课业'), has(209002), has(701002), has(206003)]).toEqual([
    true,
    true,
    true,
    true,
  ]);
  // Nothing is done on the second day. Had the same rewards been gathered again, the newest letter
  // could show another number of chests.
  const before = chests();
  game.wait(86_400_000);
  expect(chests()).toEqual(before);
});

test('a day’s tasks are claimed all at once, with the chests that they open', (game) => {
  const panel = game.open(SysRef.dailyTaskManager);
  for (const deed of ['huntReward', 'stageFight', 'arenaFight', 'dailyTrial']) game.player.did(deed, 2);
  game.wait(100);
  game.tap(panel.btnAll);
  expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(4);
  game.closeRewards();
  // The four claimed tasks bring 40 points, which opens the first chest alone; with nothing left
  // to take, the button is disabled.
  expect([panel.labPoint.text, panel.btnAll.disabled]).toEqual(['40', true]);
  expect(panel.listBox.array.map(({ hasGet }) => hasGet)).toEqual([true, false, false, false]);
});

test('a chain of achievements shows the link that the player is at', (game) => {
  const { dailyTaskManager } = SysRef;
  dailyTaskManager.openByType(2);
  const panel = game.shown(dailyTaskManager);
  const levels = () => panel.listTask.array.find(({ tpl }) => tpl.type === 'roleLevel')!;
  // The first link asks for level 10, which the player has. Once it is claimed, the link for 20
  // takes its place, while 101 stays marked as claimed.
  expect([levels().tpl.cnt4Cpl, levels().canGet]).toEqual([10, true]);
  game.tap(panel.listTask.cells.find(({ dataSource }) => dataSource.tpl.type === 'roleLevel')!, 'btnGet');
  game.wait(100);
  expect([levels().tpl.cnt4Cpl, dailyTaskManager.getAchInfo(101).nLog]).toEqual([20, 1]);
});

test('all links of a chain that were reached are claimed with one tap', (game) => {
  const { dailyTaskManager } = SysRef;
  dailyTaskManager.openByType(2);
  const panel = game.shown(dailyTaskManager);
  game.tap(panel.btnAll);
  expect([panel.btnAll.disabled, panel.listTask.array.some(({ canGet, hasGet }) => canGet && !hasGet)]).toEqual([
    true,
    false,
  ]);
});

test('goals see at once how strong the player is, and remember it when a hero goes', (game) => {
  const { player } = game;
  const POWER = 701;
  /** Strength is reckoned when something was asked. */
  const goOn = () => {
    SysRef.sendRpcNotice('8.1');
    game.wait(100);
  };
  const known = () => Number(SysRef.dailyTaskManager.getAchInfo(POWER).nVal);
  const before = known();
  player.updateHero({ cardonlyid: 900_000, cardid: 100109, lev: 200 });
  // The new hero takes the place of the first one in the team, and the others stay, so the power
  // of the team goes up.
  player.updateTeam(0, { infos: [...player.teams[0].infos.slice(1), { cardonlyid: 900_000, postype: 0 }] as never });
  goOn();
  const top = player.power;
  player.removeHeroes([900_000]);
  goOn();
  // The present power falls with the hero, but both the goal on the client and `done` keep the
  // highest value.
  expect([top > before, player.power < top, known(), player.done('power')]).toEqual([true, true, top, top]);
});

test('an advertisement doubles a reward once a day, and again the next day', (game) => {
  const { dailyTaskManager } = SysRef;
  const left = dailyTaskManager.leftCnt;
  const claim = (useggtime: boolean) => {
    SysRef.sendRpcNotice('9.11', { theindex: 106, useggtime });
    game.wait(100);
  };
  const doubleTwice = () => {
    game.player.did('summonTimes', 1);
    const before = game.player.count(207007);
    // Traced by claim: the first asks for doubling before the reward was claimed and gets nothing,
    // the second pays 2, the third doubles it with 2 more, and the fourth finds it doubled
    // already. That makes 4 in all, and one doubling used.
    for (const useggtime of [true, false, true, true]) claim(useggtime);
    return [
      game.player.count(207007) - before,
      dailyTaskManager.leftCnt,
      dailyTaskManager.getDailyTask('summonTimes')!.look,
    ];
  };
  expect(doubleTwice()).toEqual([4, left - 1, true]);
  // A new day empties the set of doubled tasks, so `look` is false again and the whole sequence
  // gives the same result.
  game.wait(86_400_000);
  expect(dailyTaskManager.getDailyTask('summonTimes')!.look).toBe(false);
  expect(doubleTwice()).toEqual([4, left - 1, true]);
});

test('an open panel goes to the tab that is asked for', (game) => {
  const { dailyTaskManager } = SysRef;
  const panel = game.open(dailyTaskManager);
  // The panel is open already, so this must switch its tab and not merely open it.
  dailyTaskManager.openByType(2);
  expect([panel.tabType.selectedIndex, panel.boxAch.visible]).toEqual([2, true]);
});
