/*
 * Buys gold and follows the count through the limited hub's panel, the ranking and the post.
 */
import { SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';

test('whoever buys gold is ranked, and has one prize when both hubs end the event', (game) => {
  game.player.did('goldBuy', 60);
  SysRef.limitManager.jumpToBottomView(2, 16);
  const panel = game.shown(SysRef.pointGoldLimit);
  expect(panel.listRwd.array[0]).toMatchObject({ canGet: true, count: 60 });
  game.tap(panel.btnRwd);
  const list = game.shown(SysRef.pointGoldLimit.list!);
  expect([Number(list.labRank.text) > 0, list.labVal.text]).toEqual([true, '60']);
  // Seven days in milliseconds, so that both events end; the ranking they share must have brought
  // one letter, not two.
  game.wait(7 * 24 * 3_600_000);
  const prizes = postOf(game.player)
    .of(game.player)
    .filter(({ text, title }) => title === '排名奖励' && text.includes('点石成金'));
  expect(prizes).toHaveLength(1);
});
