/*
 * Plays through the event as a player would: a free egg, paid ones, a goal, the odds, a task and
 * the start of the next event. The steps build on each other, as hammers and smashes are counted
 * on from one to the next.
 */
import { CardTableGift, CardTableRwd, ItemGetPanel, OddsPanel, SysRef } from '#game';
import { expect, test } from '#test';

const HAMMER = 701163;
const TYPE = 10;
const EGG = 30;
const TASKS = 179;

test('one egg a day is free, the others take hammers; many smashes and the tasks of the day bring more', (game) => {
  const { player } = game;
  const { goldEggManager: eggs } = SysRef;
  // Takes away all hammers, so that the first smash can only be the free one.
  player.pay(`${HAMMER}_${player.count(HAMMER)}`);
  eggs.jumpToBottomView(TYPE, EGG);
  const barn = game.shown(eggs._GoldEgg);
  const collect = (): number => {
    // Gives the reveal time to end before the result is looked for.
    game.wait(4000);
    return game.shown(ItemGetPanel.getMe()).listItem.array.length;
  };
  const close = (): void => game.closeRewards();
  game.tap(barn.btnOne);
  // The first smash is still playing, so this one gets a message and sends nothing.
  eggs._GoldEgg.reqSmash(0);
  expect([game.messages(), game.sent('13.57')]).toEqual([['正在砸蛋，请稍候'], []]);
  expect([collect(), barn.labFree.visible]).toEqual([1, false]);
  close();

  game.tap(barn.btnOne);
  expect(game.messages()).toEqual(['道具不足']);
  game.shown(CardTableGift.getMe());
  CardTableGift.getMe().closeMe();
  player.gain(`${HAMMER}_20`);
  game.wait(100);
  game.tap(barn.btnTen);
  expect(collect()).toBe(10);
  // From the result it goes on at once.
  game.tap(game.shown(ItemGetPanel.getMe()).btnAgain);
  game.wait(1000);
  close();
  // One free smash and twice ten make 21, and the 20 hammers are gone; the first goal stands at 5.
  expect([player.count(HAMMER), barn.labPro.text]).toEqual([0, '21/5']);

  game.tap(barn.imgItem);
  const goals = game.shown(CardTableRwd.getMe());
  game.tap(goals.listRwd.getCell(0)!);
  game.wait(300);
  close();
  CardTableRwd.getMe().closeMe();
  expect(barn.labPro.text).toBe('21/15');
  game.tap(barn.btnVault);
  const rates = game.shown(OddsPanel.getMe()).listOdds.array.map(({ rate }) => Number.parseFloat(rate));
  // The rates are shown rounded, so their sum may miss 100 by less than half a point.
  expect(rates.reduce((sum, rate) => sum + rate, 0)).toBeCloseTo(100, 0);
  OddsPanel.getMe().closeMe();

  eggs.jumpToBottomView(TYPE, TASKS);
  const tasks = game.shown(eggs._GoldEggDerive);
  player.did('arenaFight', 5);
  game.wait(300);
  expect(eggs._GoldEggDerive.red).toBe(true);
  // What can be claimed stands first.
  game.tap(tasks.listRwd.getCell(0)!, 'get');
  game.wait(300);
  expect(player.count(HAMMER)).toBe(1);

  game.wait(7 * 24 * 3_600_000);
  eggs.jumpToBottomView(TYPE, EGG);
  // A week later the event has begun anew, and the count is back at 0.
  expect(game.shown(eggs._GoldEgg).labPro.text).toBe('0/5');
});
