/*
 * Checks the bar of draw gifts by its numbers, and the panel by what its list holds and where it
 * has scrolled.
 */
import { expect, test } from '#test';
import { CardTableRwd, filled } from './CardTableRwd';

test('the bar of draws fills half a cell before the first target, then one to each', () => {
  // Targets reached, draws made, cells filled. For 1 and 20, the way from 10 to 30 is half done,
  // so 1 - 0.5 + 0.5 gives 1.
  const cases = [
    [0, 5, 0.25],
    [1, 20, 1],
    [2, 45, 2],
    [3, 60, 3],
  ];
  const targets = (reached: number) =>
    [10, 30, 60].map((count, i) => ({ dwBaseId: 1, dwCount: 1, count, canGet: i < reached, hasGet: false }));
  expect(cases.map(([reached, count]) => filled(targets(reached), count))).toEqual(cases.map(([, , cells]) => cells));
});

test('gifts for draws stay on view while another draw hears news of its own', (game) => {
  const panel = CardTableRwd.getMe();
  const gifts = (choukaType: number) => [
    { dwBaseId: 209102, dwCount: 1, count: 10 * choukaType, canGet: false, hasGet: false, choukaType },
  ];
  panel.showPanel(gifts(1), 0, '', '');
  const { listRwd } = game.shown(panel);
  // A refresh for another `choukaType` must be ignored, so the list keeps its target of 10 and not
  // 20.
  panel.showPanel(gifts(2), 0, '', '', true);
  expect(listRwd.array.map(({ count }) => count)).toEqual([10]);
});

test('the next gift for draws is in sight when there are more than fit', (game) => {
  const panel = CardTableRwd.getMe();
  const counts = [10, 30, 60, 100, 150, 200, 300];
  // Six of seven are claimed, so the next is the last and the panel has to scroll to show it.
  const gifts = counts.map((count, i) => ({ dwBaseId: 209102, dwCount: 1, count, canGet: true, hasGet: i < 6 }));
  panel.showPanel(gifts, 300, '', '');
  const { listRwd } = game.shown(panel);
  const last = listRwd.getCell(6)!;
  expect(last && last.x + last.width - listRwd.scrollBar.value).toBeLessThanOrEqual(listRwd.width);
});
