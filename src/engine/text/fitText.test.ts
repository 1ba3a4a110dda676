/*
 * Checks `fitText` with the real `layoutText`: a name shrinks and then loses its end, while an
 * amount shrinks further and keeps it. A text fits when its laid-out width is at most the room.
 */
import { expect, it } from 'vitest';
import { fitText } from './fitText';
import { layoutText } from './layoutText';
import { plainStyle } from './plainStyle';

const style = { ...plainStyle, fontSize: 20 };

/** Letters are as wide as high for Chinese, a little more than half of that for others. */
it.each([
  ['a name shrinks a little', ['守钟人折柳的浅浅'], 140, '守钟人折柳的浅浅', 17],
  ['then it loses its end', ['守钟人折柳的浅浅'], 100, '守钟人折柳…', 16],
  ['an amount never does', ['9,876,543,210'], 80, '9,876,543,210', 10],
  ['nor one with its name and its unit', ['积分：987654321分'], 100, '积分：987654321分', 10],
  ['what comes first in other looks stays', ['守钟人', '折柳的浅浅', '来过'], 100, '守钟人折柳…', 16],
])('%s', (_, texts, room, shown, size) => {
  const parts = texts.map((text) => ({ text, style }));
  // Eight letters of size 17 are 136 wide and fit into 140, while size 18 would need 144.
  const { runs, width } = fitText(parts, layoutText, (layout) => layout.width <= room);
  expect([runs.map(({ text }) => text).join(''), runs[0].style.fontSize]).toEqual([shown, size]);
  expect(width).toBeLessThanOrEqual(room);
});
