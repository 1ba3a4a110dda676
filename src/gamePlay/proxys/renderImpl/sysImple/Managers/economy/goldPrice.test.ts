import { JADE, SysRef } from '#game';
import { expect, test } from '#test';

test('who has enough for the price on the button buys gold for it', (game) => {
  const { player } = game;
  player.pay(`${JADE}_${player.count(JADE)}`);
  player.gain(`${JADE}_30`);
  const { listGold } = game.open(SysRef.goldManager);
  const { btnGet } = listGold.cells[1].nodes;
  expect(btnGet.nodes.labPrice.text).toBe('20');
  game.tap(btnGet);
  game.wait(300);
  expect([player.count(JADE), SysRef.rechargeManager.isOpen]).toEqual([10, false]);
});
