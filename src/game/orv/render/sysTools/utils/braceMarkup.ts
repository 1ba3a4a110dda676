import { replaceEscape } from './escapeText';

/** The look of a piece of rich text. */
interface HtmlStyle {
  color?: string;
  strokeColor?: string;
  /** With their unit: "24px". */
  fontSize?: string;
  stroke?: string;
  bold?: boolean;
}

const LINE_BREAK = '/n';
const NAMES = { color: 'color', strokeColor: 'strokeColor', fontSize: 'font-size', stroke: 'stroke', bold: 'bold' };

/** Rich text of our own markup: "{c:ff0000 s:30 red and large}", "{br}", "{h:target a link}", "{i:path of a picture}". */
export function formatHTML(str: string, defaultColor = '#242424', defaultSize = 24): string {
  let rest = str.replaceAll('{br}', LINE_BREAK);
  let html = '';
  while (rest) {
    const inBraces = rest.startsWith('{');
    const end = inBraces ? rest.indexOf('}') + 1 : rest.indexOf('{');
    if (inBraces && !end) {
      console.log('文本格式错误', rest);
      break;
    }
    const segment = end < 0 ? rest : rest.slice(0, end);
    html += formatHTMLParse(segment, defaultColor, defaultSize, inBraces);
    rest = rest.slice(segment.length);
  }
  return html;
}

/** One segment, in braces or between them. */
export function formatHTMLParse(str: string, defaultColor: string, defaultSize: number, inFmt: boolean): string {
  const style: HtmlStyle = { color: defaultColor, fontSize: `${defaultSize}px` };
  let text = str;
  let link: string | null = null;
  if (inFmt) {
    let found = false;
    const take = (key: string): string | null => {
      const match = new RegExp(`${key}:(\\S*)[\\s}]`).exec(text);
      if (!match) return null;
      found = true;
      text = text.slice(0, match.index) + text.slice(match.index + match[0].length);
      return match[1];
    };
    // First, as it holds the name of the next.
    const strokeColor = take('sc');
    const color = take('c');
    const size = take('s');
    link = take('h');
    const stroke = take('sw');
    const bold = take('b');
    if (!found && text.includes('i:')) {
      const path = text.replace(/[{}]/g, '').replace('i:', '');
      return `<img src='${replaceEscape(path)}'></img>`;
    }
    if (color) style.color = withHash(color);
    if (strokeColor) style.strokeColor = withHash(strokeColor);
    if (size) style.fontSize = `${size}px`;
    if (stroke) style.stroke = `${stroke}px`;
    if (bold !== null) style.bold = bold === '1';
  }
  const look = `<span style='${replaceEscape(initHtmlStyle(style))}'`;
  const lines = text.replace(/[{}]/g, '').trim().split(LINE_BREAK);
  if (lines.length > 1) return lines.map((line) => (line ? `${look}>${line}</span>` : '')).join('<br/>');
  return `${look}${link === null ? '' : ` href="${replaceEscape(link || ' ')}"`}>${lines[0]}</span>`;
}

const withHash = (color: string): string => (color.startsWith('#') ? color : `#${color}`);

/** The text of a span's style attribute. */
export function initHtmlStyle(style: HtmlStyle): string {
  return Object.entries(NAMES)
    .flatMap(([key, name]) => {
      const value = style[key as keyof HtmlStyle];
      return value === undefined ? [] : `${name}:${value}`;
    })
    .join(';');
}

/** Markup with one colour for all that has any. */
export const replaceAllColors = (str: string, color: string): string =>
  str.replace(/(s?)c:[^\s}]+/g, (found, stroke) => (stroke ? found : `c:${color}`));

export const replaceAllSize = (str: string, size: number): string =>
  str.replace(/([a-z]?)s:[^\s}]+/g, (found, other) => (other ? found : `s:${size}`));
