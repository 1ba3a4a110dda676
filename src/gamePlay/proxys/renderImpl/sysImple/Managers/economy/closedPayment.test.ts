import { vi } from 'vitest';
import { SysRef } from '#game';
import { EventBridge } from '#src/game/orv/render/sysTools/utils/EventBridge';
import { PfApi } from '#src/pf/PfApi';
import { expect, test } from '#test';

test('nothing offers to take money while payment is closed', (game) => {
  const offers = (): boolean[] => {
    const { addLoginManager, fashionHotSaleMan, foreverCard, happyWeek, indulgenceManager } = SysRef;
    return [addLoginManager, fashionHotSaleMan, foreverCard, happyWeek, indulgenceManager].map((manager) => {
      const { btnBuy } = game.open(manager as typeof happyWeek);
      game.wait(300);
      return btnBuy.visible;
    });
  };
  expect(offers()).toEqual([true, true, true, true, true]);
  const canPay = vi.spyOn(PfApi.getMe(), 'canPay').mockReturnValue(false);
  EventBridge.getMe().emit('canPayChange');
  expect(offers()).toEqual([false, false, false, false, false]);
  canPay.mockRestore();
  EventBridge.getMe().emit('canPayChange');
  expect(offers()).toEqual([true, true, true, true, true]);
});
