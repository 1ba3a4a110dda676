/*
 * Follows the hero pass over the days of a server: tasks earn points, points open rewards, and the
 * second pass takes over from the first. Progress is made through the player's side, while taps
 * and messages are checked on the client.
 */
import { RewardBuy, RewardType, SysRef } from '#game';
import { expect, test } from '#test';

const DAY = 24 * 3_600_000;
const POINTS = 701134;

test('who raises heroes earns points; after two weeks the next pass follows', (game) => {
  const { cardRewardManager, rewardManager } = SysRef;
  rewardManager.openMeByZhanLingType(RewardType.CARD_REWARD);
  const pass = game.shown(cardRewardManager);
  // Nothing to claim yet: the other side is offered.
  game.tap(pass.btnTen);
  game.shown(RewardBuy.getMe());
  RewardBuy.getMe().closeMe();
  game.tap(pass.tabContentType.items[1]);
  const [{ tpl }] = pass.listTask.array;
  // Exactly as much as the task asks for, so it is just done.
  game.player.did(tpl.enumVal, tpl.con);
  game.wait(100);
  game.tap(pass.listTask.getCell(0)!, 'btnOper');
  // The tap has claimed the task already. This second request must be refused: the points come
  // once, and the message says that they are taken.
  SysRef.sendRpcNotice('9.60', { index: tpl.index });
  game.wait(100);
  expect([game.player.count(POINTS), game.messages()]).toEqual([tpl.rwd[0].dwCount, ['奖励已领取']]);

  game.player.gain(`${POINTS}_240`);
  game.wait(100);
  game.tap(pass.tabContentType.items[0]);
  expect(pass.imgTipRwd.visible).toBe(true);
  game.tap(pass.btnTen);
  expect([game.sent('13.62'), pass.imgTipRwd.visible]).toEqual([[{ type: 5, order: [1] }], false]);
  game.closeRewards();

  // A set keeps the order in which its values first came, so 5, 6, 0 also proves that the passes
  // follow without a gap or a return.
  const kinds = new Set<number>();
  for (let day = 0; day < 33; day++) {
    kinds.add(cardRewardManager.rtype);
    game.sleep(DAY);
  }
  expect([...kinds]).toEqual([5, 6, 0]);
  expect(rewardManager.getIsShow(2)).toBe(false);
});

test('what was paid for holds to the last day of the pass', (game) => {
  const { cardRewardManager } = SysRef;
  while (cardRewardManager.rtype === 5) game.sleep(DAY);
  const [{ tpl }] = cardRewardManager.rows;
  game.player.paid(tpl.rechargeid);
  // Thirteen days after the first day of the second pass is its fourteenth.
  game.sleep(13 * DAY);
  expect([cardRewardManager.rtype, cardRewardManager.unLock]).toEqual([6, true]);
});

test('a hero’s new star counts', (game) => {
  SysRef.rewardManager.openMeByZhanLingType(RewardType.CARD_REWARD);
  const pass = game.shown(SysRef.cardRewardManager);
  game.tap(pass.tabContentType.items[2]);
  const task = () => pass.listTask.array.find(({ tpl }) => tpl.enumVal === 'heroStar');
  const [{ cardid, cardonlyid }] = game.player.heroes.values();
  // The next id is the same hero with one more star, which the weekly task counts once.
  game.player.updateHero({ cardonlyid, cardid: cardid + 1 });
  game.wait(100);
  expect(task()!.pro).toBe(1);
});

test('an offer of the pass that is left open overnight closes with it', (game) => {
  game.tap(game.open(SysRef.cardRewardManager).btnActive);
  game.shown(RewardBuy.getMe());
  // A whole day passes midnight at whatever hour the test begins.
  game.wait(DAY);
  expect(RewardBuy.getMe().isOpen).toBe(false);
});
