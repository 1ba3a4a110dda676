import { ItemGetPanel, SysRef } from '#game';
import { expect, test } from '#test';

const [TYPE, SAINTS] = [62, 186];

test('growth packs stand behind their icon; one that is bought opens the next', (game) => {
  const { cardRecommTeamPanel, growthPackManager } = SysRef;
  game.wait(500);
  growthPackManager.openByType(TYPE, SAINTS);
  game.wait(2000);
  const panel = growthPackManager.id2Open[TYPE][SAINTS];
  const view = game.shown(panel) as unknown as {
    listGift: { array: { tpl: { id: number; prePackId: number } }[] };
    btn_strategy: Parameters<typeof game.tap>[0];
  };
  const ids = () => view.listGift.array.map(({ tpl }) => tpl.id);
  const first = ids();
  const [pack] = view.listGift.array;
  game.player.paid(pack.tpl.id);
  game.wait(600);
  ItemGetPanel.getMe().closeMe();
  expect(ids().length).toBe(first.length + 1);
  growthPackManager.openByType(TYPE, SAINTS);
  game.wait(1000);
  game.tap(view.btn_strategy);
  game.shown(cardRecommTeamPanel);
});
