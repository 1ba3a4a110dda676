/*
 * Checks which parts `parseMarkup` makes of a markup: what spans hand down to the spans inside
 * them, how breaks, pictures and links come out, and that anything it doesn't know stays as text.
 */
import { expect, it } from 'vitest';
import { parseMarkup } from './parseMarkup';

/**
 * A part outside of all spans: no style of its own, and a link of null rather than a missing one.
 */
const plain = (text: string) => ({ text, style: {}, link: null });

it.each([
  ['plain text', 'a b', [plain('a b')]],
  [
    'a styled span',
    "<span style='color:#ff0000;strokeColor:#000000;font-size:30px;stroke:2px;bold:true'>5</span>",
    [
      {
        ...plain('5'),
        style: { color: '#ff0000', strokeColor: '#000000', fontSize: 30, stroke: 2, bold: true },
      },
    ],
  ],
  ['a link', `<span style='' href="12?3">Go</span>!`, [{ ...plain('Go'), link: '12?3' }, plain('!')]],
  [
    'spans inside spans',
    "<span style='color:#ff0000'>a<span style='bold:true'>b</span>c</span>",
    [
      { ...plain('a'), style: { color: '#ff0000' } },
      { ...plain('b'), style: { color: '#ff0000', bold: true } },
      { ...plain('c'), style: { color: '#ff0000' } },
    ],
  ],
  ['line breaks', 'a<br/><br>b', [plain('a'), plain('\n'), plain('\n'), plain('b')]],
  ['a picture', "<img src='icon/1.png'></img>", [{ ...plain(''), src: 'icon/1.png' }]],
  ['entities', '&lt;br&gt;&nbsp;&amp;amp; &#39;&#x4e00; &what; & b', [plain("<br>\u00a0&amp; '一 &what; & b")]],
  ['what is no markup', 'a <3 b <script>x</script> <span', [plain('a <3 b <script>x</script> <span')]],
  ['an open span', "<span style='bold:true'>a", [{ ...plain('a'), style: { bold: true } }]],
  ['no colours but plain ones', "<span style='color:url(x)'>a</span>", [plain('a')]],
])('reads %s', (_, markup, parts) => {
  // Entities are decoded once, after the tags have been found, so an escaped line break shows as
  // text instead of breaking the line.
  expect(parseMarkup(markup)).toEqual(parts);
});
