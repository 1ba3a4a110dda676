import { expect, test } from '#test';
import { MapGridManager } from './MapGridManager';

test('the grid finds forts at its edges, and one of two at the same point', () => {
  const fort = (fortId: number, ...fortPos: number[]) => ({ fortId, fortPos });
  const grid = new MapGridManager([fort(1, 0, 0), fort(2, 199, 200), fort(3, 199, 200), fort(4, 900, 900)] as never);
  const area = (left: number, top: number, right: number, bottom: number) => ({ left, top, right, bottom });
  expect(grid.getVisiblePoints(area(-500, -500, 199, 200))).toEqual([1, 2]);
  expect(grid.getVisiblePoints(area(200, 200, 899, 2000))).toEqual([]);
});
