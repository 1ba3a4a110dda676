/*
 * Checks the rules for places as plain numbers, then plays through one night of the draw. The
 * second test buys, waits past the draw, reads the winners and compares them with the player's
 * mail.
 */
import { SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { KoiLotteryNames } from './KoiLotteryNames';
import { DRAW_AT, missingFor, placesFor, winnersFor } from './koiRules';

const PACK = 67012301;

test('purchases of all open more places', () => {
  // 130 purchases give 1 + 1 = 2 places and leave 100 - 30 = 70 to the next; from 500 on there are
  // six and nothing is missing.
  expect([0, 130, 500, 650].map((count) => [winnersFor(count), missingFor(count)])).toEqual([
    [1, 100],
    [2, 70],
    [6, 0],
    [6, 0],
  ]);
  const winner = { headid: 1, headframeid: 1, zoneid: 1, name: 'a' };
  const ask = { isAsk: true };
  const lock = { isLock: true };
  expect(placesFor([winner], 3)).toEqual([winner, ask, ask, lock, lock, lock]);
});

test('the fish come to somebody every night', (game) => {
  const { player } = game;
  SysRef.koiNewManager.jumpToBottomView(30, 1);
  const pond = game.shown(SysRef.koiNewManager.koi);
  expect([pond.labNum2.text, pond.listGift.array.length]).toEqual(['0次', 3]);
  for (let i = 0; i < 3; i++) player.paid(PACK);
  game.wait(100);
  expect(pond.labNum2.text).toBe('3次');
  // Lands five seconds after the draw, whatever time the test starts at.
  game.wait((player.beginOf(player.today) + DRAW_AT + 5 - player.now) * 1000);
  game.wait(2000);
  // From now on the fish are fed for the next day.
  expect([pond.txtRewardTime.text, pond.labNum2.text]).toEqual(['已开奖', '0次']);
  game.closeRewards();
  game.tap(pond.lotteryNames);
  const [first] = game.shown(KoiLotteryNames.getMe()).listRound.array;
  const names = first.places.flatMap((place) => ('name' in place ? place.name : []));
  expect(names.length).toBeGreaterThan(0);
  const mails = postOf(player).of(player);
  // The draw is random, so the test only asks that mail and list agree.
  expect(mails.some(({ title }) => title === '锦鲤跃门')).toBe(names.includes(player.name));
  KoiLotteryNames.getMe().closeMe();
  expect(SysRef.koiNewManager.koi.isOpen).toBe(true);
  // Three hours later it is about one in the morning, and some 21 hours remain to the next draw.
  game.wait(3 * 3_600_000);
  SysRef.koiNewManager.jumpToBottomView(30, 1);
  expect(game.shown(SysRef.koiNewManager.koi).txtRewardTime.text).toMatch(/^2\d:/);
});
