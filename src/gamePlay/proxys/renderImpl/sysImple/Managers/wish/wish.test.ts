import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';
import { RwdPreviewPanel } from './RwdPreviewPanel';

const PAPER = 207013;

test('who wishes for a camp gets its heroes, so many a day', (game) => {
  const { wishMan, wishSummonMan } = SysRef;
  game.player.gain(`${PAPER}_70`);
  game.open(wishMan);
  const panel = game.shown(wishSummonMan);
  expect([panel.btnDone.disabled, panel.tipLab.visible]).toEqual([true, true]);
  game.tap(panel.camp2);
  game.tap(panel.btnTen);
  const { listItem } = game.shown(ItemGetPanel.getMe());
  game.wait(2000);
  expect([game.player.count(PAPER), listItem.array.length, panel.labCnt.text]).toEqual([60, 10, '今日次数：10/50']);
  ItemGetPanel.getMe().closeMe();
  for (let i = 0; i < 5; i++) SysRef.sendRpcNotice('3.62', { choukatype: 13 + i, counttype: 1 });
  game.wait(100);
  expect(game.player.count(PAPER)).toBe(20);
});

test('the preview tells the odds of every camp, those who are still locked last', (game) => {
  const panel = game.open(RwdPreviewPanel.getMe());
  for (const [i, tab] of panel.tabWishType.items.entries()) {
    game.tap(tab);
    expect([i, panel.list1.array.length > 0, panel.list2.array.length > 0]).toEqual([i, true, true]);
    const locks = panel.list1.array.map(({ isLock }) => Number(isLock));
    expect(locks).toEqual([...locks].sort());
  }
});
