/*
 * Plays the fair through its windows, tapping as a player would, and checks what is shown and what
 * was sent. The first test goes round the hub, the second jumps past it, and the third pays, draws
 * and lets days go by. Time moves through game.wait, so the length of a wait decides whether the
 * light is still running at the next step. Rewards are closed before the walk goes on.
 */
import { CostMessageBox, ItemGetPanel, MessageBox, SysRef } from '#game';
import { expect, test } from '#test';

const CRACKER = 400003;
/** 6 yuan. */
const PACK = 67340062;

test('the fair leads to the beast, to a gift a day, to its pass and its shop, and back', (game) => {
  const { player } = game;
  const { fuRuiNianShouManager: fair } = SysRef;
  const hub = game.open(fair);
  game.tap(hub.box3);
  const days = game.shown(fair._fuRuiNianQianDao);
  // Looks up the first claimable day instead of naming one, so the test does not hang on which day
  // of the event it is.
  const due = days.list.array.findIndex(({ isCanGet }) => isCanGet);
  game.tap(days.list.getCell(due)!, 'getStatus');
  game.wait(200);
  // Read again from the list, because getListArr builds new objects each time and the earlier ones
  // would still say unclaimed.
  const { isGot, maxIndex } = days.list.array[due];
  expect([isGot, maxIndex > 0]).toEqual([true, true]);
  game.closeRewards();
  game.tap(days.btnClose);

  game.tap(game.shown(fair).box4);
  game.shown(fair._fuRuiNianShouJiFenManager);
  fair._fuRuiNianShouJiFenManager.closeMe();
  game.tap(game.shown(fair).box1);
  const { btnClose, listCusGoods } = game.shown(fair._fuRuiNianShouKaoShang);
  expect(listCusGoods.array.length).toBeGreaterThan(0);
  game.tap(btnClose);

  player.gain(`${CRACKER}_5`);
  game.tap(game.shown(fair).box0);
  const stalls = game.shown(fair._fuRuiNianShouAct);
  MessageBox.getMe().closeMe();
  game.tap(stalls.btnZhan);
  game.endBattle();
  const again = game.shown(fair._fuRuiNianShouAct);
  expect([fair._fuRuiNianShouAct.getAlldamage() > 0, fair._fuRuiNianShouKaoShang.score]).toEqual([true, 30]);
  game.tap(again.btnClose);
  game.shown(fair);
});

test('a way from elsewhere leads into the fair, also when nobody has seen it yet', (game) => {
  const { fuRuiNianShouManager: fair } = SysRef;
  // 75 is the event's main type and 211 its sign-in part. The hub was not opened before, yet it
  // has to be open afterwards.
  fair.jumpToBottomView(75, 211);
  const { list } = game.shown(fair._fuRuiNianQianDao);
  expect([fair.isOpen, list.array.length]).toEqual([true, 7]);
});

test('who recharges may open a box a day; the light stops at the gift', (game) => {
  const { player } = game;
  const { fuRuiNianShouManager: fair } = SysRef;
  game.tap(game.open(fair).box2);
  const song = fair._fuRuiNianHuanGeSongZeng;
  const boxes = game.shown(song);
  game.tap(boxes.btn);
  game.shown(CostMessageBox.getMe());
  CostMessageBox.getMe().closeMe();
  // Without a draw to spend, the tap may only bring up the cost box; nothing goes to the server.
  expect(game.sent('28.222')).toEqual([]);

  player.paid(PACK);
  game.wait(200);
  game.closeRewards();
  expect(boxes.chouQuNum.text).toBe('1');
  const { box0, box1, box2, box3, box4, box5 } = boxes;
  // A box may have no data yet, hence the optional access; such a box counts as not emptied.
  const count = () => [box0, box1, box2, box3, box4, box5].filter((box) => box.dataSource?.isGot).length;
  game.tap(boxes.btn);
  game.wait(600);
  // A second tap while the light runs gets the message, and no box is marked yet. The count of
  // '28.222' further down, still 1, shows that this tap sent no second draw.
  game.tap(boxes.btn);
  expect([game.messages(), count()]).toEqual([['正在抽取，请稍候'], 0]);
  game.wait(1500);
  game.shown(ItemGetPanel.getMe());
  game.closeRewards();
  expect(count()).toBe(1);
  expect([boxes.btn.disabled, boxes.yixuyuan.visible, game.sent('28.222').length]).toEqual([true, true, 1]);

  // Whoever leaves before the light has stopped, or before it runs, sees the gift at once.
  for (const patience of [600, 0]) {
    // A full day on, so that the same payment earns a draw again: on ordinary days one day's money
    // brings one at most.
    game.wait(24 * 3_600_000);
    player.paid(PACK);
    game.wait(200);
    game.closeRewards();
    fair.openMe();
    game.tap(game.shown(fair).box2);
    game.tap(game.shown(song).btn);
    game.wait(patience);
    song.closeMe();
    game.wait(200);
    expect(game.shown(ItemGetPanel.getMe()).listItem.array).toHaveLength(1);
    game.closeRewards();
  }

  // A draw that was left over doesn't take the place of the day's own.
  const pay = (): void => {
    player.paid(PACK);
    game.wait(200);
    game.closeRewards();
  };
  game.wait(24 * 3_600_000);
  // Paid for but not drawn, so this draw is carried into the next day.
  pay();
  game.wait(24 * 3_600_000);
  fair.openMe();
  game.tap(game.shown(fair).box2);
  const { btn, chouQuNum } = game.shown(song);
  game.tap(btn);
  game.wait(4000);
  game.closeRewards();
  // The carried draw is used up, but today's has not been earned, so the button has to stay
  // enabled at 0. Paying now brings the count to 1.
  expect([btn.disabled, chouQuNum.text]).toEqual([false, '0']);
  pay();
  expect(chouQuNum.text).toBe('1');
});
