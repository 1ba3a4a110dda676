/*
 * Plays through the ranks as a player would: taps in the window, server messages fed in by hand,
 * and time that is moved on by game.wait. Two messages carry the state: 9.45 tells how tasks
 * stand, 28.230 the rank, the pay of the day and the gifts already taken. Tests that need an exact
 * state send these themselves; the others rely on what the sample server answers.
 */
import { CardTool, ItemGetPanel, RDBinder, RDType, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { JueweiUpTip } from './JueweiUpTip';
import { sortTasks } from './jueweiRules';

const ranks = () => SysRef.jueweiManager;
/**
 * Fails unless the panel of received items is shown, then closes it and gives the window 300 ms to
 * follow.
 */
const close = (game: Game): void => {
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  game.wait(300);
};

test('tasks lead to the next rank, which strengthens heroes and opens rewards of its track', (game) => {
  const { player } = game;
  // Kept from before the rise, since ranks() tells of the new rank afterwards.
  const { level, nextTpl } = ranks();
  const panel = game.open(ranks());
  // Somebody from the first team, whose power is compared before and after.
  const hero = CardTool.getCards().find(({ OnlyID }) =>
    player.teams[0].infos.some((each) => each.cardonlyid === OnlyID),
  )!;
  const power = hero.Cp;
  // Brings each task to its goal, which makes it ready to claim but doesn't claim it.
  for (const { tpl } of ranks().getTaskArr()) player.did(tpl.type, tpl.cnt4Cpl);
  game.wait(100);
  // Three tasks lead to this rank, and the button to rise stays hidden until the last is claimed.
  // The first cell is tapped each time, which works only if a claimed task leaves the top.
  for (let i = 0; i < 3; i++) {
    expect(panel.btnUp.visible).toBe(false);
    game.tap(panel.listTask.cells[0], 'done');
    close(game);
  }
  game.tap(panel.btnUp);
  expect(game.shown(JueweiUpTip.getMe()).labNew.text).toBe(nextTpl!.name);
  expect([ranks().level, panel.labGoal.text]).toEqual([level + 1, ranks().nextTpl!.shortName]);
  expect(hero.Cp).toBeGreaterThan(power);
  expect(Math.round(hero.Cp)).toBe(Math.round(player.powerOf(hero.OnlyID)));
  JueweiUpTip.getMe().closeMe();
  // Now it can be seen that the player has come one arch further.
  game.wait(1500);
  expect([panel.boxWay.front, panel.listJuewei.getCell(level + 1)!.nodes.got.visible]).toEqual([level + 1, false]);
  game.tap(panel.zhanLingAwardList);
  const track = game.shown(ranks()._rewardFan);
  // level is still the old rank: whoever began at 3 now has 4 rows to claim.
  expect(track.listCusGoods.array.filter(({ canGet }) => canGet).length).toBe(level + 1);
  game.tap(track.btnTen);
  close(game);
  expect(track.listCusGoods.array.filter(({ freeGot }) => freeGot).length).toBe(level + 1);
  expect([panel.xiuXianBtnTip.visible, panel.zhanLingTip.visible]).toEqual([false, false]);
});

test('a rank pays once, and a little each day', (game) => {
  const panel = game.open(ranks());
  expect(RDBinder.isOn(RDType.JUEWEI_RWD)).toBe(true);
  game.tap(panel.btnRwd);
  close(game);
  expect([panel.btnRwd.disabled, RDBinder.isOn(RDType.JUEWEI_RWD)]).toEqual([true, false]);
  const { listJuewei } = panel;
  // Moves away from the player's own rank first, to see that the new day leaves the way where it
  // is.
  listJuewei.scrollTo(20);
  // One day in milliseconds, after which the sample server pays again.
  game.wait(86_400_000);
  game.wait(1000);
  // Whoever looks around on the way isn't called back for it.
  expect([panel.btnRwd.disabled, panel.boxWay.front]).toEqual([false, 20]);
  // Type 2 asks for the gift of a rank. That of the own rank was taken at the start, and 45 is
  // above the player, so each request is refused for a different reason.
  SysRef.sendRpcNotice('28.231', { type: 2, level: ranks().level });
  SysRef.sendRpcNotice('28.231', { type: 2, level: 45 });
  game.wait(100);
  expect(game.messages()).toEqual(expect.arrayContaining(['奖励已领取', '先晋升到这一爵位']));
});

test('the way shows all ranks, leads to each gift that waits, and says why others have to', (game) => {
  const { level } = ranks();
  // Only the gifts of ranks 3 and 7 wait, and the way begins at the lower one.
  const others = Array.from({ length: level + 1 }, (_, i) => i).filter((i) => i !== 3 && i !== 7);
  game.receive('28.230', { level, daygot: false, gots: others });
  const panel = game.open(ranks());
  const { boxWay, listJuewei: way, proJuewei } = panel;
  game.wait(1500);
  // Ranks run from 0 to 45, which makes 46. With tasks still open the stair ends at the player's
  // rank: at rank 8 its value is 8/9.
  expect([way.array.length, boxWay.front, proJuewei.value]).toEqual([46, 3, level / (level + 1)]);
  game.tap(way.getCell(3)!);
  game.tap(way.getCell(5)!);
  // Rank 5 is reached and paid, so only the tap on 3 sends a request.
  expect(game.sent('28.231')).toEqual([{ type: 2, level: 3 }]);
  expect(panel.labGoal.text).toBe('问更');
  // The server has paid it long ago.
  expect(game.messages()).toEqual(['奖励已领取']);
  game.drag(way.getCell(4)!, way.getCell(3)!);
  // Longer than the rest of 150 ms and the move to the nearer arch together.
  game.wait(4000);
  // A finger leaves no arch between two seats.
  expect([boxWay.front > 3, boxWay.front % 1]).toEqual([true, 0]);
  way.scrollTo(30);
  game.wait(100);
  game.tap(panel.btnHome);
  game.wait(1000);
  expect([boxWay.front, panel.btnHome.visible]).toEqual([level, false]);
  game.wait(500);
  game.tap(way.getCell(level + 1)!);
  expect(game.messages()).toEqual(['先晋升到前面的爵位']);
  // Each task at its goal and claimed, which fills the stair to 1 and changes what a tap on the
  // next arch says.
  const infos = ranks()
    .getTaskArr()
    .map(({ tpl }) => ({ nIndex: tpl.index, nVal: tpl.cnt4Cpl, nLog: 1 }));
  game.receive('9.45', { infos });
  game.wait(500);
  expect([boxWay.front, proJuewei.value]).toEqual([level, 1]);
  game.tap(way.getCell(level + 1)!);
  game.tap(way.getCell(level + 2)!);
  expect(game.messages().slice(-2)).toEqual(['任务都已完成，可以晋升了', '先晋升到前面的爵位']);
});

test('the city shows the way on: what to claim, what to do, or that the next rank waits', (game) => {
  const { _ui: city } = SysRef.actEntranceManager as unknown as {
    _ui: Record<'jueweitupo' | 'jueweiWeitupo', { visible: boolean }> & { jueWeiDesc: { text: string } };
  };
  const [first] = ranks().getTaskArr();
  // The city shows only the end of the task's name, so the two aren't compared as a whole.
  expect([city.jueweitupo.visible, first.tpl.name.endsWith(city.jueWeiDesc.text)]).toEqual([false, true]);
  const infos = ranks()
    .getTaskArr()
    .map(({ tpl }) => ({ nIndex: tpl.index, nVal: tpl.cnt4Cpl, nLog: 1 }));
  game.receive('9.45', { infos });
  expect([city.jueweitupo.visible, ranks().upTip]).toEqual([true, true]);
});

test('the city calls for the pay of the day and for gifts of ranks', (game) => {
  const { level } = ranks();
  const all = Array.from({ length: level + 1 }, (_, i) => i);
  // No task is done or claimed, so that only the pay and the gifts can make the city call.
  game.receive('9.45', {
    infos: ranks()
      .getTaskArr()
      .map(({ tpl }) => ({ nIndex: tpl.index, nVal: 0, nLog: 0 })),
  });
  const calls = (daygot: boolean, gots: number[]): boolean => {
    game.receive('28.230', { level, daygot, gots });
    return RDBinder.hasSender(ranks(), 457);
  };
  // With everything taken there is no call; then the pay of the day is open, and last the gift of
  // rank 0, which slice(1) leaves out.
  expect([calls(true, all), calls(false, all), calls(true, all.slice(1))]).toEqual([false, true, true]);
});

test('the tracks of the realms stay open at midnight', (game) => {
  ranks().openZhanLingView();
  game.shown(ranks()._rewardFan);
  game.sleep(86_400_000);
  game.wait(2000);
  expect([SysRef.rewardZhuManager.isOpen, ranks()._rewardFan.isOpen]).toEqual([true, true]);
});

test('tasks lead to where they are done, if there is such a place', (game) => {
  game.receive('28.230', { level: 1, daygot: false, gots: [] });
  // Read after the rank is set to 1, because the tasks depend on it.
  const told = ranks().getTaskArr();
  game.receive('9.45', { infos: told.map(({ tpl }) => ({ nIndex: tpl.index, nVal: 0, nLog: 0 })) });
  const panel = game.open(ranks());
  // Takes the cell at the task's place in the array, so the list must not be scrolled.
  const doneOf = (type: string) =>
    panel.listTask.cells[panel.listTask.array.findIndex(({ tpl }) => tpl.type === type)].nodes.done;
  // This task has no place to go to, so its button stays hidden until there is something to claim.
  expect(doneOf('loginDays').visible).toBe(false);
  game.tap(doneOf('power'));
  game.shown(SysRef.cardFrame);
});

test('a jump of several ranks is told once, and the highest one has nothing above it', (game) => {
  const { level } = ranks();
  // From the player's rank straight to the last one, in a single message.
  game.receive('28.230', { level: 45, daygot: false, gots: [] });
  const { labOld, labNew } = game.shown(JueweiUpTip.getMe());
  expect([labOld.text, labNew.text]).toEqual([ranks().getName(level), '神境·鸣泽']);
  JueweiUpTip.getMe().closeMe();
  const panel = game.open(ranks());
  expect([panel.btnUp.visible, panel.labGoal.text, ranks().getRewardInfoByLevel()?.tpl.con]).toEqual([
    ...[false, '已至最高爵位'],
    45,
  ]);
});

test('what can be claimed comes first, what is done last', () => {
  const task = (id: number, canGet: boolean, hasGet = false) => ({ id, canGet, hasGet });
  // Task 1 has both flags set and still goes last, as claimed counts before claimable; 2 and 4
  // stand alike and keep their order.
  const sorted = sortTasks([task(1, true, true), task(2, false), task(3, true), task(4, false)]);
  expect(sorted.map(({ id }) => id)).toEqual([3, 2, 4, 1]);
});
