import { SysRef } from '#game';
import { expect, test } from '#test';

/** Nobody ever answers this. */
const ask = () => SysRef.purchases.send('2.59', null);

test('an unanswered purchase goes out once, says so, and is given up in the end', (game) => {
  expect([ask(), ask(), game.sent('2.59').length]).toEqual([true, false, 1]);
  game.messages();
  game.wait(4000);
  expect(game.messages()).toEqual(['还没有得到答复，买到的东西会自动到账']);
  game.wait(12_000);
  expect([game.messages(), ask()]).toEqual([['这一笔没有得到答复，以货架上的次数为准'], true]);
});

test('after the line broke, what the server tells counts, and the shop goes on', (game) => {
  ask();
  game.messages();
  // The end of a new login.
  game.receive('2.47');
  expect([game.messages(), ask()]).toEqual([['已重新连上，上一笔以货架上的次数为准'], true]);
});
