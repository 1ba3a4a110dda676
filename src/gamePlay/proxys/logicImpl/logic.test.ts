/*
 * Plays server messages and player actions through the client: large ids and amounts, the notice
 * of spending, and settings changed while the connection is lost.
 */
import { MyLogicData, SysRef, WealthType } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { expect, test } from '#test';

const BAG = 3;
const POTION = 207001;
/**
 * 2^53 + 1, the first whole number that a double can't hold: as a number it would turn into
 * 9007199254740992.
 */
const LARGE = '9007199254740993';

test('ids and amounts beyond exact numbers arrive and go back as they were', (game) => {
  game.receive('3.2', { btPosition: BAG, item: { i64ItemID: LARGE, dwBaseID: POTION, dwCount: 2 } });
  const item = MyLogicData.data.bag.items[LARGE];
  SysRef.sendRpcNotice('3.26', { i64ID: item.i64Id, nCnt: 1 });
  expect(game.sent('3.26')).toEqual([{ nItemID: LARGE, nItemNum: 1 }]);
  game.wait(100);
  game.receive('2.2', { type: WealthType.GOLD, finalValue: LARGE, changed: 1 });
  expect(MyLogicData.data.wealth.v(WealthType.GOLD)).toBe(LARGE);
  // The large amount is well above 2^31, so nothing is lacking and the answer is null.
  expect(MyLogicData.isNotEnough([{ id: WealthType.GOLD, count: 2 ** 31 }])).toBe(null);
});

test('what is spent is told, by its name', (game) => {
  game.player.pay('701002_20');
  game.wait(500);
  expect(game.messages()).toEqual(['消耗  鸣玉20']);
});

test('what is to be remembered while the connection is lost reaches the server after it', async (game) => {
  const KIND = 16;
  game.loseLine();
  game.player.gain('701001_1');
  game.wait(300);
  LoginInfo.changeData([{ type: KIND, data: 5 }]);
  game.wait(15_000);
  await game.changeDevice();
  expect(LoginInfo.getData(KIND)).toBe(5);
});
