import { ActFrameManager, GameAction, SysRef } from '#game';
import { expect, test } from '#test';

const CLOSED = '该活动尚未开放';

test('a window whose activities have all ended says so instead of opening empty', (game) => {
  game.receive('28.4', { infos: [] });
  game.messages();
  const windows = Object.values(SysRef).filter((manager) => manager instanceof ActFrameManager);
  expect(windows.length).toBeGreaterThan(30);
  const silent = windows.filter((window) => {
    window.open();
    // The same message stands once while it is repeated.
    game.wait(600);
    const isTold = game.messages().includes(CLOSED) && !window.isOpen;
    window.closeMe();
    return !isTold;
  });
  expect(silent.map((window) => window.constructor.name)).toEqual([]);
  // Items name the limited events as their way.
  GameAction.doAction(141);
  expect([game.messages(), SysRef.limitManager.isOpen]).toEqual([[CLOSED], false]);
});
