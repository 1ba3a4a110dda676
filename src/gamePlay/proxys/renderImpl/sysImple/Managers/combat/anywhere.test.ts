/*
 * Starts battles under an insid outside the known ones, by either message, and runs both ends in
 * either order. Each case must submit one error, keep the field fighting, and clear it once the
 * reward window is tapped away.
 */
import { vi } from 'vitest';
import { ChlgRwdPanel, NetUtils, SysRef } from '#game';
import { expect, test } from '#test';

test('battles at places that only newer clients know are fought all the same, and bring what they bring', (game) => {
  const told = vi.spyOn(NetUtils, 'submitErrorInfo').mockReturnValue();
  const { combatChlgManager } = SysRef;
  const ends = [
    () => combatChlgManager.checkFinishChlg(),
    () => game.receive('7.13', { insid: 999999, win: true, items: [{ itemid: 701001, itemcount: 5 }] }),
  ];
  // The later key wins, so 999999 replaces the insid that the battle at 1001 brings along.
  const fight = () => ({ ...game.player.fight(1001), insid: 999999 });
  const one = () => game.receive('7.11', fight());
  const ofTwoTeams = () => game.receive('7.29', { fights: [{ ...fight(), insid: 999998 }, fight()] });
  const cases = [
    [one, ends],
    // The server may tell how it ended while it still plays.
    [one, ends.toReversed()],
    [ofTwoTeams, ends],
  ] as const;
  for (const [begin, order] of cases) {
    // The spy counts across cases; without this the second case would see 2 calls, not 1.
    told.mockClear();
    begin();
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
