import { SysRef, UITools } from '#game';
import { expect, test } from '#test';
import type { chengzhanglibaosanxiUI } from '#views';

const TYPE = 62;
const SAINTS = 186;

test('growth packs stand behind their icon; one that is bought opens the next', (game) => {
  const { cardRecommTeamPanel, growthPackManager } = SysRef;
  game.wait(500);
  growthPackManager.openByType(TYPE, SAINTS);
  game.wait(2000);
  const panel = growthPackManager.id2Open[TYPE][SAINTS];
  const view = game.shown(panel) as unknown as chengzhanglibaosanxiUI;
  const isForSale = () =>
    [0, 1, 2].map((i) => UITools.getFirstChildByName(view.listGift.getCell(i), 'btnMoney')!.visible);
  expect(isForSale()).toEqual([true, false, false]);
  const [pack] = view.listGift.array;
  game.player.paid(pack.tpl.id);
  game.wait(600);
  game.closeRewards();
  // The first is sold out, and comes last.
  expect(isForSale()).toEqual([true, false, false]);
  growthPackManager.openByType(TYPE, SAINTS);
  game.wait(1000);
  game.tap(view.btn_strategy);
  game.shown(cardRecommTeamPanel);
});
