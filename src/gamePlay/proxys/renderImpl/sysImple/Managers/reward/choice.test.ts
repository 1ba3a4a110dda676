/*
 * Plays through the two passes whose reward the player picks, OP_REWARD and FASHION_REWARD, from
 * the tap to what the server pays. Most cases open the window, pick a reward, lock it with a
 * second tap on the same box and a confirmation, and then look at messages, requests or item
 * counts. Others let days pass, or hand the client a server notice directly to see what it drops.
 * Waits after an action give the answer time to arrive before anything is compared.
 */
import { JADE, MessageBox, RDBinder, RewardBuy, RewardBuyTip, RewardType, SysRef } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';
import { OpRwdChoosePanel } from './OpRwdChoosePanel';

/**
 * The item in which PassTrack keeps the score of pass 9, so gaining it raises the score and
 * counting it reads the score.
 */
const POINTS = 646643;
const PRICE = 63120091;
const { FASHION_REWARD, OP_REWARD } = RewardType;
const openTrack = (game: Game) => {
  SysRef.rewardManager.openMeByZhanLingType(OP_REWARD);
  return game.shown(SysRef.optionReward);
};
/** Chooses the second hero. */
const choose = (game: Game, track: ReturnType<typeof openTrack>) => {
  game.tap(track.btnLockBox);
  const { btnSure, listGrade } = game.shown(OpRwdChoosePanel.getMe());
  // Cells count from 0 and grades from 1: cell 1 is the choice that is later sent as step 2.
  game.tap(listGrade.getCell(1)!);
  game.tap(btnSure);
};

test('a hero is chosen and locked before anything can be claimed', (game) => {
  const track = openTrack(game);
  game.player.gain(`${POINTS}_450`);
  game.wait(100);
  // The score is there already, so it is the missing lock alone that holds back 13.62.
  game.tap(track.btnTen);
  expect([game.sent('13.62'), game.messages()]).toEqual([[], ['请先锁定想要的奖励']]);
  choose(game, track);
  expect(track.imgOpRwd.info?.baseInfo?.name).toBe('司衡');
  // The choice is made but not yet locked, and that is not enough to buy the paid side.
  game.tap(track.btnActive);
  expect(game.messages()).toEqual(['请先选定并锁定奖励']);
  game.tap(track.btnLockBox);
  game.confirm();
  expect(game.sent('13.65')).toEqual([{ type: OP_REWARD, step: 2 }]);
  expect(SysRef.optionReward.hasLock).toBe(true);
  game.tap(track.btnLockBox);
  expect(game.messages()).toEqual(['奖励已锁定']);
  game.tap(track.btnTen);
  expect(game.sent('13.62')).toEqual([{ type: OP_REWARD, order: [1, 2] }]);
  // Sent past the window, which would only answer that the reward is locked. The grade must stay
  // 2, so the server has to hold to the first lock as well.
  SysRef.sendRpcNotice('13.65', { type: OP_REWARD, step: 1 });
  game.wait(1000);
  expect(SysRef.optionReward.grade).toBe(2);
});

test('who has the dress of a pass already reads so before it is chosen and before it is paid', (game) => {
  const DRESS = 637800;
  game.player.gain(`${DRESS}_1`);
  SysRef.rewardManager.openMeByZhanLingType(FASHION_REWARD);
  const track = game.shown(SysRef.fashionReward);
  game.tap(track.btnLockBox);
  const { btnSure, listGrade } = game.shown(OpRwdChoosePanel.getMe());
  // Only the first two cells matter: the dress just gained is the first, and the second shows that
  // the mark is not put on everything.
  expect(listGrade.cells.map(({ nodes }) => nodes.labGrade.text.includes('已拥有')).slice(0, 2)).toEqual([true, false]);
  game.tap(listGrade.getCell(0)!);
  game.tap(btnSure);
  game.tap(track.btnLockBox);
  game.confirm();
  game.wait(200);
  game.tap(track.btnActive);
  game.tap(game.shown(RewardBuy.getMe()).btnBuy);
  expect(game.shown(MessageBox.getMe()).htmlMsg.innerHTML).toContain('你已经有了');
});

test('who never chose gets by mail what their points have earned, and can choose in the next round', (game) => {
  const { player } = game;
  player.gain(`${POINTS}_450`);
  // PassTrack.turn counts round 0 as round 1 for the mail, then takes the remaining points away
  // and sets the round back to 0. Hence one letter, and no lock afterwards.
  game.wait(28 * 24 * 3_600_000);
  const letters = postOf(player).of(player);
  expect(letters.filter(({ text }) => text.includes('自选战令')).length).toBe(1);
  expect(SysRef.optionReward.hasLock).toBe(false);
});

// With 0 days the choice falls in the round that was paid for. With 28 days the payment has to
// outlast the turn of the round, which PassTrack.turn does by carrying isPaid over when no round
// was chosen.
for (const days of [0, 28])
  test(`who has paid before anything is chosen gets what that brings with the choice, ${days} days later`, (game) => {
    const { player } = game;
    const paidAt = player.count(JADE);
    player.paid(PRICE);
    game.wait(100);
    // While the round is 0 the pass has no offer, so the payment brings no jade yet.
    expect(player.count(JADE)).toBe(paidAt);
    game.wait(days * 24 * 3_600_000);
    const track = openTrack(game);
    // Counted after the wait, so that whatever the days themselves brought stays out of the 200.
    const before = player.count(JADE);
    choose(game, track);
    game.tap(track.btnLockBox);
    game.confirm();
    expect(player.count(JADE) - before).toBe(200);
  });

test('whoever pays for such a pass in its last days is asked whether that is still worth it', (game) => {
  const { optionReward } = SysRef;
  const DAY = 86_400_000;
  // Goes on day by day until more than 0 and less than 5 days are left: from 7.5 days, three steps
  // lead to 4.5. The lower bound skips a pass that has already ended, and the limit of 30 keeps
  // the loop finite.
  for (let day = 0; day < 30 && !(optionReward.lastTime > 0 && optionReward.lastTime < 5 * DAY); day++) game.wait(DAY);
  const track = openTrack(game);
  choose(game, track);
  game.tap(track.btnLockBox);
  game.confirm();
  game.tap(track.btnActive);
  game.tap(game.shown(RewardBuy.getMe()).btnBuy);
  expect(game.shown(MessageBox.getMe()).htmlMsg.innerHTML).toContain('本期剩余时间不多了');
});

test('tasks give points once, and begin anew the next day', (game) => {
  const track = openTrack(game);
  game.tap(track.tabContentType.items[1]);
  // A function, because the list has to be read anew after each change.
  const tasks = () => track.listTask.array.map(({ canGet, hasGet, subTpl }) => [subTpl.subID, canGet, hasGet]);
  expect(tasks().slice(0, 2)).toEqual([
    [2, true, false],
    [3, false, false],
  ]);
  const before = game.player.count(POINTS);
  game.tap(track.listTask.getCell(0)!, 'btnGoto');
  game.closeRewards();
  // Claims the same task a second time without the button. The gain must still be 20, not 40.
  SysRef.sendRpcNotice('28.12', { mainid: 63146001, subid: 2 });
  game.wait(1000);
  expect(game.player.count(POINTS) - before).toBe(20);
  // Claimed tasks are sorted to the end, so the one that stood first is now last.
  expect(tasks().at(-1)).toEqual([2, false, true]);
  game.player.did('quickHunt', 2);
  game.wait(100);
  expect(tasks()[0]).toEqual([3, true, false]);
  game.wait(24 * 3_600_000);
  game.tap(openTrack(game).tabContentType.items[1]);
  expect(tasks().slice(0, 2)).toEqual([
    [2, true, false],
    [3, false, false],
  ]);
});

test('points of finished tasks that nobody claimed are paid when the day ends', (game) => {
  // The scores of passes 9 and 19, the two for which PassCalendar.payTasks pays.
  const tracks = [POINTS, 701176];
  const counts = () => tracks.map((item) => game.player.count(item));
  // The login of each day, and two errands done.
  game.player.did('quickHunt', 2);
  const before = counts();
  game.wait(24 * 3_600_000);
  // Two finished tasks at 20 points each make 40 on either pass, though no window was opened.
  expect(counts().map((count, i) => count - before[i])).toEqual([40, 40]);
});

test('a dress that is no longer on offer is forgotten', (game) => {
  SysRef.rewardManager.openMeByZhanLingType(FASHION_REWARD);
  game.shown(SysRef.fashionReward);
  SysRef.fashionReward.selectGrade(7);
  // 69 is the event type that PassCalendar links with pass 19. The notice makes the client check
  // the chosen grade against the offer, and the grade falls back to 0.
  game.receive('28.22', { mainid: 69, subid: 63144001, begintime: game.player.now, duretime: 7 });
  expect([SysRef.fashionReward.grade, game.warnings()]).toEqual([0, ['The chosen grade 7 is gone']]);
});

test('points are on sale, and nothing is lit once the activity is over', (game) => {
  const track = openTrack(game);
  const before = game.player.count(POINTS);
  game.tap(track.btnBuyPoints);
  game.tap(game.shown(RewardBuyTip.getMe()).btnSure);
  game.wait(200);
  expect(game.player.count(POINTS) - before).toBe(100);
  const { optionReward } = SysRef;
  const isLit = () => RDBinder.hasSender(optionReward, optionReward.tipDailyType);
  expect(isLit()).toBe(true);
  // An empty list means that no activity runs any more.
  game.receive('28.4', { infos: [] });
  expect(isLit()).toBe(false);
});

test('passes to choose from leave the window with their events', (game) => {
  // Tags of the window, not kinds: in RewardType's tabs, place 4 holds OP_REWARD and place 6
  // FASHION_REWARD.
  const CHOICES = [4, 6];
  const shown = () => CHOICES.map((tag) => SysRef.rewardManager.getIsShow(tag));
  const before = shown();
  game.receive('28.4', { infos: [] });
  expect([before, shown()]).toEqual([
    [true, true],
    [false, false],
  ]);
});
