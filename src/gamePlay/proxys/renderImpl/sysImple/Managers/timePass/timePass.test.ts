/*
 * Plays the pass of tasks and points against the sample server: claims, day changes, a return
 * after a lost line, the sale of points, the end of a pass and the place of its tab. The tests act
 * by taps, by deeds of the sample player or by raw requests, wait for the answers, and then
 * compare balances and nodes. The login of the day brings 10 points by itself, so later tests
 * measure differences instead of totals.
 */
import { JADE, MessageBox, RDBinder, RewardBuy, RewardType, SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';

const DAY = 24 * 3_600_000;
const POINTS = 646640;
/**
 * Goes in by way of the reward page, and returns the shown view, whose nodes the tests tap.
 */
const openPass = (game: Game) => {
  SysRef.rewardManager.openMeByZhanLingType(RewardType.LIMIT);
  return game.shown(SysRef.timeZLManager);
};

test('tasks earn points, points reach rewards, and money opens the other side', (game) => {
  const { testRecharge, timeZLManager } = SysRef;
  const pass = openPass(game);
  game.tap(pass.tabContentType.items[1]);
  const tasks = () => pass.listTask.array.map(({ hasGot, isDone, tpl }) => [tpl.reqType, isDone, hasGot]);
  // The login of today was claimed by itself.
  expect([game.player.count(POINTS), tasks().at(-1)]).toEqual([10, ['login', true, true]]);
  const [open] = pass.listTask.array;
  // Does all that the task asks in one go, so that it is done but not claimed, which lights the
  // daily dot.
  game.player.did(open.tpl.reqType, open.tpl.value);
  game.wait(100);
  expect(pass.imgTipDaily.visible).toBe(true);
  game.tap(pass.listTask.getCell(0)!, 'btnOper');
  game.wait(100);
  // Claims the same task again, past the button. The points below must hold its reward only once.
  SysRef.sendRpcNotice('13.51', { type: 1, order: open.tpl.taskID, fromType: 10 });
  game.wait(100);
  // The reward reads as id and count joined by an underscore; the second part is the number of
  // points.
  const earned = Number(open.tpl.rwd.split('_')[1]);
  expect([game.player.count(POINTS), pass.imgTipDaily.visible]).toEqual([10 + earned, false]);

  game.player.gain(`${POINTS}_300`);
  game.wait(100);
  game.tap(pass.tabContentType.items[0]);
  const marks = (i: number) => {
    const { imgDot, imgNext } = pass.listRwd.getCell(i)!.nodes;
    return [imgNext.visible, imgDot.visible];
  };
  // Each pair is the next mark and the dot. Two steps are reached and not claimed, so both have a
  // dot; the mark stands on the second, the last one reached.
  expect([0, 1, 2].map(marks)).toEqual([
    [false, true],
    [true, true],
    [false, false],
  ]);
  game.tap(pass.btnActive);
  game.tap(game.shown(RewardBuy.getMe()).btnBuy);
  // Late in a round it asks first.
  if (MessageBox.getMe().isOpen) game.confirm();
  game.tap(game.shown(testRecharge).btnConfirm);
  game.wait(2000);
  RewardBuy.getMe().closeMe();
  game.closeRewards();
  game.tap(pass.btnTen);
  // One tap claims both reached steps in a single request.
  expect(game.sent('13.62')).toEqual([{ type: RewardType.LIMIT, order: [1, 2] }]);
  game.closeRewards();
  // Step 2 is got on the free and the paid side, while step 3 is still out of reach although the
  // pass is paid for.
  expect([timeZLManager.freeRwdGot(2), timeZLManager.payRwdGot(2), timeZLManager.payRwdGot(3)]).toEqual([
    ...[true, true, false],
  ]);
  expect(RDBinder.isOn(timeZLManager.rwdTipType)).toBe(false);
});

test('who plays past midnight gets the points of the new day, too', (game) => {
  const points = game.player.count(POINTS);
  game.wait(DAY);
  expect(game.player.count(POINTS)).toBe(points + 10);
});

test('who comes back the next day on the same page gets the points of that login, too', (game) => {
  const points = game.player.count(POINTS);
  game.loseLine();
  game.receive('28.29');
  game.sleep(DAY);
  game.wait(5000);
  expect(game.player.count(POINTS)).toBe(points + 10);
});

test('points are sold for jade, some a day', (game) => {
  const pass = openPass(game);
  const points = game.player.count(POINTS);
  const jade = game.player.count(JADE);
  // Each round buys 50 points for 50 jade, so five make 250 of both. After the fifth the button is
  // disabled until more may be bought.
  for (let i = 0; i < 5; i++) {
    game.tap(pass.btnBuyPoints);
    game.confirm();
    game.wait(100);
    game.closeRewards();
  }
  expect([game.player.count(POINTS) - points, jade - game.player.count(JADE)]).toEqual([250, 250]);
  expect(pass.btnBuyPoints.disabled).toBe(true);
});

test('nobody pays for points that would bring nothing', (game) => {
  const pass = openPass(game);
  // So many points that no step asks for more, which makes `hasMore` of the sample false.
  game.player.gain(`${POINTS}_4500`);
  game.wait(100);
  game.closeRewards();
  const jade = game.player.count(JADE);
  game.tap(pass.btnBuyPoints);
  expect([MessageBox.getMe().isOpen, game.messages().at(-1)]).toEqual([false, '积分已满，不必再买']);
  // Asks for the purchase directly, past the page: the server side has to refuse, too, and the
  // jade must stay.
  SysRef.sendRpcNotice('28.12', { mainid: 64664001, subid: 1 });
  game.wait(100);
  expect(game.player.count(JADE)).toBe(jade);
});

test('tasks change with the day, and when the pass is over all that was reached arrives', (game) => {
  const { timeZLManager } = SysRef;
  openPass(game);
  // Reaches steps without claiming them, so that something is left to arrive by mail.
  game.player.gain(`${POINTS}_150`);
  game.wait(100);
  // Read before the days pass, since the rows are those of the next grade afterwards.
  const [first] = timeZLManager.rows;
  const [gift] = first.tpl.free;
  // Goes on day by day until the grade changes. The limit of 28 days ends the loop even if it
  // never does, and the next line then fails.
  for (let day = 0; day < 28 && timeZLManager.rows[0].tpl.grade < 2; day++) game.wait(DAY);
  expect(timeZLManager.rows[0].tpl.grade).toBe(2);
  const mail = postOf(game.player)
    .of(game.player)
    .find(({ text }) => text.includes(`《${first.tpl.title}》`));
  const brought = mail?.items.find(({ itemid }) => itemid === gift.dwBaseId);
  // A lower bound, because several reached steps may bring the same item.
  expect(Number(brought?.itemcount)).toBeGreaterThanOrEqual(gift.dwCount);
});

test('a task of the week pays once, however many days it goes on', (game) => {
  const pass = openPass(game);
  game.tap(pass.tabContentType.items[2]);
  const { rwd, reqType, value } = pass.listTask.array[0].tpl;
  const worth = Number(rwd.split('_')[1]);
  // Does the whole task, lets a day end, and tells what came in. Nothing is tapped: the sample
  // pays finished tasks when the day ends.
  const earned = (): number => {
    const before = game.player.count(POINTS);
    game.player.did(reqType, value);
    game.wait(DAY);
    return game.player.count(POINTS) - before;
  };
  // The second day still brings the points of its login, so this holds only while the weekly
  // reward is worth more than those.
  expect([earned() >= worth, earned() < worth]).toEqual([true, true]);
});

test('its tab is in sight when the city leads to it', (game) => {
  SysRef.timeZLManager.openMe();
  game.shown(SysRef.timeZLManager);
  const { tabReward, x_panel } = SysRef.rewardManager.ui;
  const { width, x } = tabReward.items[tabReward.selectedIndex];
  // The right edge of the tab, less what is scrolled away, must lie within the panel: x 700 and
  // width 100 scrolled by 200 end at 600. The 1 leaves room for rounding.
  expect(x + width - x_panel.hScrollBar.value).toBeLessThanOrEqual(x_panel.width + 1);
});
