/*
 * Plays the ten-draw event through its panels and checks what the player sees and gets. The long
 * test is one continuous story: each step relies on the points, filled slots and open panels that
 * the previous one left, so its steps can't be reordered. The last test skips the panels, sends
 * the draws as raw requests and lets time run out instead of choosing.
 */
import { vi } from 'vitest';
import { GetWayTip, SysRef } from '#game';
import { postOf } from '#sample';
import { expect, test } from '#test';
import { QianChouBuy } from './QianChouBuy';
import { QianChouSummonRetPanel } from './QianChouSummonRetPanel';
import { QianChouTiHuan } from './QianChouTiHuan';

const POINTS = 701178;
const GIFT = 67206061;
/**
 * In milliseconds, as `game.wait` takes them.
 */
const DAY = 24 * 3_600_000;

test('ten draws are revealed, whatever the server tells first', (game) => {
  game.turnAnswers();
  const { qianchouFrame } = SysRef;
  qianchouFrame.jumpToBottomView(73, 194);
  game.player.gain(`${POINTS}_10`);
  game.tap(game.shown(qianchouFrame.qianchouManager).operateBtn);
  expect(game.shown(SysRef.cardAniPanel)).toBeTruthy();
});

test('four slots fill in turn, a fifth draw may take the place of one, and the player keeps ten of forty', (game) => {
  const { player } = game;
  const { qianchouFrame } = SysRef;
  qianchouFrame.jumpToBottomView(73, 194);
  const draws = game.shown(qianchouFrame.qianchouManager);
  // Tapped before any points are gained, so the first message must be the refusal.
  game.tap(draws.operateBtn);
  expect(game.messages()).toEqual(['千帖分不足']);
  game.shown(GetWayTip.getMe());
  GetWayTip.getMe().closeMe();
  // Has to cover six draws: four that fill the slots, a fifth, and one more through `goOnBtn`.
  player.gain(`${POINTS}_60`);
  game.wait(100);
  // Walks through the reveal after each draw. The waits let its animation and the answer arrive
  // before the next tap; without closing it this way the slots can't be checked.
  const seeAll = (): void => {
    game.wait(500);
    const reveal = game.shown(SysRef.cardAniPanel);
    // Common heroes are listed at once.
    if (reveal.btnSkip.visible) game.tap(reveal.btnSkip);
    game.wait(500);
    game.tap(reveal.btnAgain);
    game.wait(500);
  };
  const boxes = [draws.box0, draws.box1, draws.box2, draws.box3];
  const filled = (): number => boxes.filter(({ dataSource }) => dataSource?.card).length;
  for (let i = 1; i <= 4; i++) {
    game.tap(draws.operateBtn);
    seeAll();
    expect(filled()).toBe(i);
    // The refusal below holds only while a slot is empty, so the fourth round leaves it out.
    if (i > 3) continue;
    game.tap(draws.box0, 'getBtn');
    expect(game.messages()).toContain('四组都抽满，才能选一组领走');
  }
  game.tap(draws.operateBtn);
  seeAll();
  // Whoever draws on sees what has come instead.
  game.tap(game.shown(QianChouTiHuan.getMe()).goOnBtn);
  seeAll();
  QianChouTiHuan.getMe().closeMe();
  // Another ten would take their place: first these.
  game.tap(draws.operateBtn);
  const replace = game.shown(QianChouTiHuan.getMe());
  // Kept to compare by identity: after the replacement the slot must hold another object, whatever
  // heroes are in it.
  const before = draws.box2.dataSource?.backInfo;
  game.tap(replace.list.getCell(2)!, 'btn');
  game.wait(300);
  expect(game.messages()).toContain('替换完成');
  expect([QianChouTiHuan.getMe().isOpen, draws.box2.dataSource?.backInfo === before]).toEqual([false, false]);

  // Counted before the group is taken, since the check afterwards is only that there are more.
  const heroes = player.heroes.size;
  game.tap(draws.box2, 'getBtn');
  game.wait(1000);
  game.tap(game.shown(QianChouSummonRetPanel.getMe()).btnGet);
  game.confirm();
  game.wait(1000);
  game.closeRewards();
  expect([player.heroes.size > heroes, draws.operateBtn.label]).toEqual([true, '重置']);

  // Only a gift gives another choice.
  game.tap(draws.box1, 'getBtn');
  expect(QianChouSummonRetPanel.getMe().isOpen).toBe(false);
  // With the choice used and the gift unpaid, this button offers the gift before it resets
  // anything.
  game.tap(draws.operateBtn);
  expect(game.shown(QianChouBuy.getMe()).btnBuy.priceLabel).toBe('328元购买');
  QianChouBuy.getMe().closeMe();
  player.paid(GIFT);
  game.wait(300);
  game.closeRewards();
  // Another one of the four, or the same once more.
  expect([boxes.every(({ dataSource }) => dataSource?.canTake), player.sells(GIFT)]).toEqual([true, false]);
  game.tap(draws.btnGiftName);
  expect(game.shown(QianChouBuy.getMe()).btnBuy.disabled).toBe(true);
  QianChouBuy.getMe().closeMe();
  game.tap(draws.operateBtn);
  // Still four: the reset waits for the confirmation, and only then do the slots empty.
  expect(filled()).toBe(4);
  game.confirm();
  game.wait(300);
  expect([filled(), draws.operateBtn.label]).toEqual([0, '递出一叠']);
});

test('who forgets to choose gets the best ten by mail, also when it still waits for a place', (game) => {
  const { player } = game;
  player.gain(`${POINTS}_50`);
  const chance = vi.spyOn(Math, 'random');
  // Chance is fixed for each draw: four times 0.9999 fills the slots, and the fifth draw, at 0, is
  // the best but finds no slot free.
  for (const value of [0.9999, 0.9999, 0.9999, 0.9999, 0]) {
    chance.mockReturnValue(value);
    SysRef.sendRpcNotice('28.240', { operate: 0 });
    game.wait(500);
  }
  // Restored before the long wait, so that nothing else that happens in those days runs on the
  // fixed value.
  chance.mockRestore();
  // Long enough for the event to end, which is when the mail is sent.
  game.wait(7 * DAY);
  const mail = postOf(player)
    .of(player)
    .find(({ title }) => title === '千帖自选');
  // The last draw is the same hero ten times, all before one and nine times material.
  expect(mail?.items.map(({ itemcount }) => Number(itemcount))).toEqual([10]);
});
