import { SysRef, TICKET } from '#game';
import { postOf } from '#sample';
import type { Game } from '#test';
import { expect, test } from '#test';

const FIRST = 207007;
const thirty = 2;
const hundred = 4;
const DAY = 86_400_000;

const close = (game: Game) => {
  game.wait(600);
  game.closeRewards();
  game.wait(600);
};

test('what is paid in a day gives something back, once a day, and by mail if nobody claims it', (game) => {
  const panel = game.open(SysRef.rebateManager);
  // By their place in the table: those to claim stand first.
  const row = (at: number) => panel.listRebate.cells.find(({ dataSource }) => dataSource.tpl.id === at + 1);

  const off = (at: number) => !row(at)?.nodes.get.visible;
  expect([off(1), off(2)]).toEqual([true, true]);
  game.player.paid(thirty);
  close(game);
  expect([off(1), off(2)]).toEqual([false, true]);
  const before = game.player.count(TICKET);
  game.tap(row(1)!, 'get');
  close(game);
  expect([game.player.count(TICKET) - before, off(1)]).toEqual([1, true]);

  game.wait(DAY);
  game.open(SysRef.rebateManager);
  game.player.paid(hundred);
  close(game);
  for (const at of [1, 2]) {
    game.tap(row(at)!, 'get');
    close(game);
  }
  expect(game.player.count(TICKET) - before).toBe(5);

  // The first gift of each day comes by itself, the others when nobody has claimed them.
  const rebates = () =>
    postOf(game.player)
      .of(game.player)
      .filter(({ title }) => title === '充值返利')
      .map(({ items }) => items[0].itemid);
  game.wait(DAY);
  expect(rebates()).toEqual([FIRST, FIRST]);
  game.player.paid(thirty);
  game.wait(DAY);
  expect(rebates()).toEqual([FIRST, FIRST, FIRST, TICKET]);
});

test('pages of the window lead to each other', (game) => {
  const { rechargeManager, vipManager } = SysRef;
  game.tap(game.open(rechargeManager).btnVip);
  game.shown(vipManager);
  game.open(SysRef.rebateManager);
  game.tap(SysRef.rebateManager.uiLoader!.view!.listRebate.cells[0], 'go');
  game.shown(rechargeManager);
});
