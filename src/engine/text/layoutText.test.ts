/*
 * Checks the way from styled parts to placed runs: where lines break, what moves down to a short
 * last line, and which places and sizes come out. Widths are fixed for each letter, so the
 * expected numbers can be worked out by hand. Where only the breaks matter, the runs are joined
 * back into one string for each line.
 */
import { describe, expect, it } from 'vitest';
import type { TextPart } from './breakLines';
import { layoutText } from './layoutText';
import { plainStyle } from './plainStyle';

/** Letters are 10 wide for Chinese, 5.5 for others. */
const style = { ...plainStyle, fontSize: 10 };

function lines(parts: readonly TextPart[], wrapWidth: number): string[] {
  const byLine = new Map<number, string>();
  // Runs on one line share a baseline, so y tells the lines apart, and the map keeps them in order
  // from the top.
  for (const { text, y } of layoutText(parts, { wrapWidth }).runs) byLine.set(y, (byLine.get(y) ?? '') + text);
  return [...byLine.values()];
}

// Five Chinese letters fill 50 exactly. Nine others take 49.5, and a tenth would be too wide.
describe('line breaks in a width of 50', () => {
  it.each([
    ['Chinese anywhere', '一二三四五六七', ['一二三四五', '六七']],
    ['no line starts with a closing mark', '一二三四五，六', ['一二三四', '五，六']],
    ['no line ends with an opening mark', '一二三四（五六）', ['一二三四', '（五六）']],
    ['several marks stay together', '一二三四五！」六', ['一二三四', '五！」六']],
    ['Latin between words, the blank is dropped', 'gold and iron', ['gold and', 'iron']],
    ['a word goes on whole', '攻击 attack up', ['攻击', 'attack up']],
    ['numbers stay whole in Chinese', '获得铁甲12345个', ['获得铁甲', '12345个']],
    ['a long word is cut', 'abcdefghijklm', ['abcdefghi', 'jklm']],
    ['a no-break blank holds', '一二三四\u00a0五', ['一二三', '四\u00a0五']],
    ['line breaks', '一\n二', ['一', '二']],
    ['no letter ends a text alone', '一二三四五六。', ['一二三四', '五六。']],
    ['nor a digit: its clause comes along', '一二，三四7', ['一二，', '三四7']],
    ['an emoji of several characters is not cut', '一二三四👩‍🚀', ['一二三四', '👩‍🚀']],
  ])('%s', (_, text, expected) => {
    expect(lines([{ text, style }], 50)).toEqual(expected);
  });

  it('keeps marks and words together across styles', () => {
    const bold = { ...style, bold: true };
    expect(
      lines(
        [
          { text: '一二三四五', style },
          { text: '。六', style: bold },
        ],
        50,
      ),
    ).toEqual(['一二三四', '五。六']);
    // The first part would fit alone with 33, but "one twelve" takes 55, so the word moves down
    // with both its pieces.
    expect(
      lines(
        [
          { text: 'one tw', style },
          { text: 'elve', style: bold },
        ],
        50,
      ),
    ).toEqual(['one', 'twelve']);
  });
});

it('aligns lines, puts sizes on one baseline and tells where links are', () => {
  const big = { ...style, fontSize: 20 };
  const { width, height, runs, links } = layoutText(
    [
      { text: '一', style },
      { text: '二\n', style: big, link: 'go' },
      { text: '三', style },
    ],
    { align: 'right', leading: 4 },
  );
  // The big letter puts the first baseline at 17.6, with 2.4 below it. With 4 of leading the
  // second line starts at 24, its baseline is at 24 + 8.8 = 32.8, and it ends at 34 without
  // leading after it.
  expect([width, height]).toEqual([30, 34]);
  expect(runs.map(({ text, x, y }) => [text, x, y])).toEqual([
    ['一', 0, 17.6],
    ['二', 10, 17.6],
    ['三', 20, 32.8],
  ]);
  expect(links).toEqual([{ target: 'go', x: 10, y: 0, width: 20, height: 20 }]);
});

it('leaves letters alone in a column, and where more words follow', () => {
  expect(lines([{ text: '一二三', style }], 10)).toEqual(['一', '二', '三']);
  // While a text grows, the lines stay as `breakLines` cut them, so one letter may stand alone at
  // the end.
  const { runs } = layoutText([{ text: '一二三四五六', style }], { wrapWidth: 50, isGrowing: true });
  expect(runs.map(({ text }) => text)).toEqual(['一二三四五', '六']);
});

it('takes the end of a clause along in its own style', () => {
  const green = { ...style, color: '#147558' };
  const { runs, width } = layoutText(
    [
      { text: '一二三，四', style },
      { text: '五六', style: green },
      { text: '七。', style },
    ],
    { wrapWidth: 70 },
  );
  // Lines filled up to 70 would leave only the last two characters below. All that follows the
  // comma moves down instead, which cuts the first part into two runs.
  expect(runs.map(({ text, x, width }) => [text, x, width])).toEqual([
    ['一二三，', 0, 40],
    ['四', 0, 10],
    ['五六', 10, 20],
    ['七。', 30, 20],
  ]);
  expect(width).toBe(50);
});
