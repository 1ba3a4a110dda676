import { vi } from 'vitest';
import { ChlgRwdPanel, NetUtils, SysRef } from '#game';
import { expect, test } from '#test';

test('a battle at a place that only newer clients know is fought all the same, and brings what it brings', (game) => {
  const told = vi.spyOn(NetUtils, 'submitErrorInfo').mockReturnValue();
  const { combatChlgManager } = SysRef;
  const ends = [
    () => combatChlgManager.checkFinishChlg(),
    () => game.receive('7.13', { insid: 999999, win: true, items: [{ itemid: 701001, itemcount: 5 }] }),
  ];
  // The server may tell how it ended while it still plays.
  for (const order of [ends, ends.toReversed()]) {
    told.mockClear();
    game.receive('7.11', { ...game.player.fight(1001), insid: 999999 });
    game.wait(5000);
    expect([combatChlgManager.curField?.combating, told.mock.calls.length]).toEqual([true, 1]);
    for (const end of order) end();
    const { btnDone } = game.shown(ChlgRwdPanel.getMe());
    game.wait(3000);
    game.tap(btnDone);
    game.wait(1000);
    expect([combatChlgManager.curField, ChlgRwdPanel.getMe().isOpen]).toEqual([null, false]);
  }
});
