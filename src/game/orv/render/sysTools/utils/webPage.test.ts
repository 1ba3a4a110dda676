import { expect, it } from 'vitest';
import { convertHTMLToRichText, extractBodyContent } from './webPage';

it('turns a page into rich text', () => {
  const page = `<html><head><title>T</title></head><body class="a">
    <!-- x --><script>alert(1)</script><h2>Rules</h2>
    <div><p>Play <b>fair</b>,<br>friend.</p><img src="https://a.example/x.png"></div><a href="66">here</a></body></html>`;
  expect(convertHTMLToRichText(extractBodyContent(page))).toBe(
    "<span style='bold:true'>Rules</span><br/>Play <span style='bold:true'>fair</span>,<br/>friend.<br/><br/>here",
  );
});
