import { describe, expect, it, vi } from 'vitest';
import { formatHTML, replaceAllColors, replaceAllSize } from './braceMarkup';
import { foreignText, replaceEscape } from './escapeText';

const PLAIN = "<span style='color:#242424;font-size:24px'>";

describe('formatHTML', () => {
  it.each([
    ['', ''],
    ['{br}', '<br/>'],
    [
      'Gain {c:ff0000 s:30 500} gold{br}today',
      `${PLAIN}Gain</span><span style='color:#ff0000;font-size:30px'>500</span>${PLAIN}gold</span><br/>${PLAIN}today</span>`,
    ],
    [
      '{sc:000000 c:#ffffff sw:2 Name}',
      "<span style='color:#ffffff;strokeColor:#000000;font-size:24px;stroke:2px'>Name</span>",
    ],
    ['{h: Click}', `<span style='color:#242424;font-size:24px' href=" ">Click</span>`],
    ['{h:12?3 Click}', `<span style='color:#242424;font-size:24px' href="12?3">Click</span>`],
    ['{h:5"x Click}', `<span style='color:#242424;font-size:24px' href="5&quot;x">Click</span>`],
    ['{b:1 c:ff0000 x}', "<span style='color:#ff0000;font-size:24px;bold:true'>x</span>"],
    ['{b:0 x}', "<span style='color:#242424;font-size:24px;bold:false'>x</span>"],
    ['{i:icon/1.png}', "<img src='icon/1.png'></img>"],
  ])('%s', (text, html) => {
    expect(formatHTML(text)).toBe(html);
  });

  it('drops and reports what follows an open brace', () => {
    const log = vi.spyOn(console, 'log').mockImplementation(() => {});
    expect(formatHTML('abc{c:ff0000 x')).toBe(`${PLAIN}abc</span>`);
    expect(log).toHaveBeenCalledWith('文本格式错误', '{c:ff0000 x');
  });
});

it('shows the texts of other players as they were typed, with no say in our markup', () => {
  const typed = '</span><img src="x">{h:66 free} b:1 a/nb &lt;';
  const shown = foreignText(typed);
  expect(formatHTML(`{c:ff0000 ${shown}}`)).toBe(`<span style='color:#ff0000;font-size:24px'>${shown}</span>`);
  expect(foreignText(shown)).toBe(shown);
  expect(foreignText(replaceEscape('a&lt;b'))).toBe('a&amp;lt;b');
});

it('replaces every colour or size, and no outline', () => {
  const text = '{c:ff0000 sc:000000 s:20 a}{c:#00ff00 b}';
  expect(replaceAllColors(text, '#888888')).toBe('{c:#888888 sc:000000 s:20 a}{c:#888888 b}');
  expect(replaceAllSize(text, 30)).toBe('{c:ff0000 sc:000000 s:30 a}{c:#00ff00 b}');
});
