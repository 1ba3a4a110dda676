/*
 * Runs the reward panel on game time, from the empty list to its closing without a tap.
 */
import { ChlgRwdPanel } from '#game';
import { expect, test } from '#test';

const things = (count: number) =>
  [701001, 701003, 206015, 701013, 701009].slice(0, count).map((dwBaseId) => ({ dwBaseId, dwCount: 3 }));

test('a victory shows what came, one after the other, and closes by itself', (game) => {
  const panel = ChlgRwdPanel.getMe();
  panel.showPanel({ rwds: things(5) }, 2, false, 1003);
  const view = game.shown(panel);
  // The list has its height for five items before the first arrives.
  expect([view.listRwd.height, view.listRwd.array.length]).toEqual([253, 0]);
  game.wait(2000);
  expect(view.listRwd.array.length).toEqual(5);
  game.wait(4000);
  expect(panel.isOpen).toBe(false);
});
