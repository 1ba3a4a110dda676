import { SysRef } from '#game';
import { expect, test } from '#test';
import { MoreActGoodTip } from './MoreActGoodTip';

const TICKET = 400001;

test('draws unlock goods and bring the tickets that pay for them', (game) => {
  const { limitManager, moreActGift } = SysRef;
  const { player } = game;
  player.pay(`${TICKET}_${player.count(TICKET)}`);
  limitManager.jumpToBottomView(2, 64);
  const panel = game.shown(moreActGift);
  game.wait(200);
  game.tap(panel.lisgRwd.getCell(1)!, 'btnGet');
  expect(game.messages()).toEqual(['次数不足']);
  player.did('summonTimes', 10);
  game.wait(200);
  expect([panel.labDraws.text, panel.htmlHave.text]).toEqual(['10', '10']);
  game.tap(panel.lisgRwd.getCell(1)!, 'btnGet');
  const dialog = game.shown(MoreActGoodTip.getMe());
  game.tap(dialog.btnMax);
  game.tap(dialog.btnBuy);
  game.wait(300);
  game.closeRewards();
  expect([game.sent('28.99'), player.count(TICKET)]).toEqual([[{ nindex: 2, ntimes: 2 }], 2]);
  expect(panel.lisgRwd.array[1].bought).toBe(2);
  game.messages();
  game.tap(panel.lisgRwd.getCell(0)!, 'btnGet');
  expect(game.messages()).toEqual(['道具不足']);
  SysRef.sendRpcNotice('28.99', { nindex: 12, ntimes: 1 });
  game.wait(200);
  expect(game.messages()).toContain('鸣钟次数不足');
});
