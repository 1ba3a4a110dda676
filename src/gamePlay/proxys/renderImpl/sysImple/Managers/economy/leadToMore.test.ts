import { vi } from 'vitest';
import type { ManagerBase } from '#game';
import { GetWayTip, GOLD, JADE, leadToMore, SysRef, tellShort, WealthType } from '#game';
import { expect, test } from '#test';

const TOKEN = 209203;
const NOWHERE = 667180;

test('what is short leads to more of it, above the window that lacks it', (game) => {
  const { goldManager, guideManager, mythShopManager, rechargeManager } = SysRef;
  game.open(mythShopManager);
  for (const [id, way] of [
    [WealthType.GOLD, goldManager],
    [GOLD, goldManager],
    [JADE, rechargeManager],
    [TOKEN, GetWayTip.getMe()],
  ] as const) {
    game.messages();
    tellShort(id);
    game.shown(way as ManagerBase);
    expect(game.messages()).toEqual([expect.stringContaining('不足')]);
    way.closeMe();
    game.wait(500);
    expect(mythShopManager.isOpen).toBe(true);
  }
  expect([leadToMore(NOWHERE), GetWayTip.getMe().isOpen]).toEqual([false, false]);
  const guide = vi.spyOn(guideManager, 'running', 'get').mockReturnValue(true);
  expect([leadToMore(GOLD), goldManager.isOpen]).toEqual([false, false]);
  guide.mockRestore();
});
