import { vi } from 'vitest';
import { CardTableGift, SysRef, UIStage } from '#game';
import { EventBridge } from '#src/game/orv/render/sysTools/utils/EventBridge';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

const MONTH_CARD = 68826001;

test('windows that only sell stay shut while payment is closed; others hide their offers', (game) => {
  const { addLoginManager, fashionHotSaleMan, happyWeek, limitShopManager, luxFChargeMan, rechargeManager } = SysRef;
  const sellers = [fashionHotSaleMan, happyWeek, limitShopManager, luxFChargeMan, rechargeManager];
  const offers = (): boolean[] => {
    const open = sellers.map((manager) => {
      const opens = manager.openMe();
      game.wait(300);
      UIStage.getMe().closeALLFloatUI();
      return opens;
    });
    const { btnBuy } = game.open(addLoginManager);
    game.wait(300);
    return [...open, btnBuy.visible];
  };
  const all = [...sellers, addLoginManager].map(() => true);
  expect(offers()).toEqual(all);
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  EventBridge.getMe().emit('canPayChange');
  expect(offers()).toEqual(all.map(() => false));
  canPay.mockRestore();
  EventBridge.getMe().emit('canPayChange');
  expect(offers()).toEqual(all);
});

test('what was paid for before can be had while payment is closed', (game) => {
  const { monCardManager } = SysRef;
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  expect(monCardManager.openMe()).toBe(false);
  game.player.paid(MONTH_CARD);
  game.wait(600);
  const { btnBuy, btnGet } = game.open(monCardManager).listCards.cells[0].nodes;
  expect([btnBuy.visible, btnGet.visible]).toEqual([false, true]);
  canPay.mockRestore();
});

test('ways to what is sold go and come back with payment, also in panels that were open before', (game) => {
  const { abysmManager, actEntranceManager, homeland, peach, roleInfoManager, stargazingTower, weaponStoreMan } =
    SysRef;
  const seen = (): boolean[] => {
    const ways = [actEntranceManager.uiLoader!.view!.imgJueweiEntrance.visible];
    const note = (way: { readonly visible: boolean }) => {
      ways.push(way.visible);
      UIStage.getMe().closeALLFloatUI();
      game.wait(300);
    };
    note(game.open(roleInfoManager).btnCode);
    note(game.open(homeland).btnTequan);
    note(game.open(peach).btnSweeping);
    note(game.open(abysmManager).btnZhanling);
    note(game.open(weaponStoreMan).btnReward);
    note(game.open(stargazingTower).btnAddItem);
    return ways;
  };
  const all = seen();
  expect(all).not.toContain(false);
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  EventBridge.getMe().emit('canPayChange');
  expect(seen()).toEqual(all.map(() => false));
  canPay.mockRestore();
  EventBridge.getMe().emit('canPayChange');
  expect(seen()).toEqual(all);
});

test('shops with a free pack offer nothing else while payment is closed', (game) => {
  const { curioTreaManager, limitedShop, practiceTower } = SysRef;
  vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  game.tap(game.open(curioTreaManager).btnGift);
  expect(game.shown(CardTableGift.getMe()).listGift.array).toHaveLength(1);
  CardTableGift.getMe().closeMe();
  game.tap(game.open(practiceTower).btnLimited);
  expect(game.shown(limitedShop).listGift.array).toHaveLength(1);
});
