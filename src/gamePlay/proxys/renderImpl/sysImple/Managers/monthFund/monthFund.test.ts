import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';

const [JADE, CARD, LARGE_TIER] = [701002, 68826001, 3];
const DAY = 86_400_000;

test('a month card pays at once and on each of its days; others come with what was paid', (game) => {
  const { monCardManager } = SysRef;
  const before = game.player.count(JADE);
  game.player.paid(CARD);
  const state = () => monCardManager.uiLoader!.view!.listCards.array.map(({ left }) => left);
  const claim = () => {
    ItemGetPanel.getMe().closeMe();
    game.tap(game.open(monCardManager).listCards.cells[0], 'btnGet');
    game.wait(600);
    return game.player.count(JADE) - before;
  };
  game.wait(600);
  expect([claim(), state()]).toEqual([300 + 80, [30, 0, 30, 0, 0, 0]]);
  game.wait(DAY);
  expect(claim()).toBe(300 + 2 * 80);
  game.player.paid(LARGE_TIER);
  game.wait(100);
  expect(state()).toEqual([29, 0, 29, 30, 0, 0]);
  game.wait(30 * DAY);
  game.open(monCardManager);
  expect(state()).toEqual([0, 0, 0, 0, 0, 0]);
});
