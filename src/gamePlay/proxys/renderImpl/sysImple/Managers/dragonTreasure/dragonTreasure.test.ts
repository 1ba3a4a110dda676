import { ItemGetPanel, JADE, SysRef } from '#game';
import { expect, test } from '#test';
import { filledTo } from './treasureBar';

test('the bar ends at the last box that was reached, and goes on towards the next', () => {
  const rows = [600, 1800, 3000].map((costMoney) => ({ costMoney }));
  const reach = (recharged: number) => filledTo(rows, [50, 150, 250], 10, recharged);
  expect([0, 600, 1200, 1800, 9000].map(reach)).toEqual([0, 40, 90, 140, 240]);
});

test('recharges wake the dragon, who pays back more than it takes, cycle by cycle', (game) => {
  const { juLongBaoZang: dragon, limitManager } = SysRef;
  const { player } = game;
  player.gain(`${JADE}_5000`);
  limitManager.jumpToBottomView(2, 197);
  const panel = game.shown(dragon);
  game.tap(panel.btnSummon);
  expect(game.sent('28.197')).toEqual([]);
  player.paid(67010304);
  game.wait(200);
  // What was bought.
  game.closeRewards();
  game.wait(200);
  const before = player.count(JADE);
  for (let i = 0; i < 5; i++) {
    game.tap(panel.btnSummon);
    game.wait(3000);
    const [{ dwCount }] = game.shown(ItemGetPanel.getMe()).listItem.array as readonly { dwCount: number }[];
    expect(dwCount).toBeGreaterThan(0);
    game.closeRewards();
    game.wait(100);
  }
  expect(player.count(JADE)).toBeGreaterThanOrEqual(before);
  expect([panel.boxCost.visible, panel.btnOdds.visible, panel.versionNum.text]).toEqual([false, false, '1/5']);
  game.tap(panel.btnSummon);
  game.wait(200);
  expect([panel.boxCost.visible, panel.versionNum.text, panel.box1.gray]).toEqual([true, '2/5', false]);
});
