/*
 * Turns a markup string into a flat list of parts, each with the full style and link that apply to
 * it. One pass goes over the tags; the text between them is written with the style on top of a
 * stack of open spans, which each opening span adds to and each closing one takes from. Entities
 * are decoded only after the tags are found, so escaped brackets can't become tags. Parsed style
 * strings are kept in a map that all calls share.
 */
import type { RunStyle } from './TextBlock';

/** Text, a line break ("\n") or a picture of a markup, with what it changes of the sprite's own style. */
export interface MarkupPart {
  readonly text: string;
  readonly style: Partial<RunStyle>;
  readonly link: string | null;
  /** Path of a picture that stands here instead of text. */
  readonly src?: string;
}

interface Span {
  readonly style: Partial<RunStyle>;
  readonly link: string | null;
}

const PLAIN: Span = { style: {}, link: null };
/**
 * Attributes count only with quotes around their values. A tag written otherwise doesn't match and
 * stays in the text. Closing tags of breaks and pictures match without a group, so they vanish and
 * add nothing.
 */
const TAG =
  /<(?:(span)((?:\s+[\w-]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*|(\/span)\s*|(br)\s*\/?|(img)((?:\s+[\w-]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*\/?|\/(?:br|img)\s*)>/gi;
const ATTRIBUTE = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;

/** Reads spans, line breaks and pictures. What is none of these shows as it is written. */
export function parseMarkup(markup: string): MarkupPart[] {
  const parts: MarkupPart[] = [];
  // The plain span at the bottom is never popped, so there is a top to read even after too many
  // closing tags.
  const open: Span[] = [PLAIN];
  const write = (text: string): void => {
    const { style, link } = open[open.length - 1];
    if (text) parts.push({ text: decodeEntities(text), style, link });
  };
  let at = 0;
  for (const tag of markup.matchAll(TAG)) {
    write(markup.slice(at, tag.index));
    at = tag.index + tag[0].length;
    const [, span, spanAttributes, spanEnd, lineBreak, picture, pictureAttributes] = tag;
    const outer = open[open.length - 1];
    if (span) {
      const { style, href } = readAttributes(spanAttributes);
      // An inner span overrides only what it names. Spreading makes a new object, so the
      // remembered style from `readStyle` isn't handed out.
      open.push({ style: style ? { ...outer.style, ...readStyle(style) } : outer.style, link: href ?? outer.link });
    } else if (spanEnd) {
      if (open.length > 1) open.pop();
    } else if (lineBreak) write('\n');
    else if (picture) parts.push({ text: '', ...outer, src: readAttributes(pictureAttributes).src ?? '' });
  }
  write(markup.slice(at));
  return parts;
}

function readAttributes(text: string): Record<string, string | undefined> {
  const attributes: Record<string, string> = {};
  for (const [, name, double, single] of text.matchAll(ATTRIBUTE))
    attributes[name.toLowerCase()] = decodeEntities(double ?? single);
  return attributes;
}

const styles = new Map<string, Partial<RunStyle>>();

/** The few styles that a client writes come again and again. */
function readStyle(text: string): Partial<RunStyle> {
  let style = styles.get(text);
  if (!style) {
    // Styles with ever new numbers would let the map grow without end, so it starts afresh once it
    // holds more than 500.
    if (styles.size > 500) styles.clear();
    style = {};
    for (const rule of text.split(';')) {
      const colon = rule.indexOf(':');
      if (colon > 0) applyRule(style, rule.slice(0, colon).trim(), rule.slice(colon + 1).trim());
    }
    styles.set(text, style);
  }
  return style;
}

function applyRule(style: Partial<RunStyle>, name: string, value: string): void {
  // `parseFloat` drops a unit: "30px" gives 30. Without a number it gives NaN, which fails both
  // size comparisons below, so the rule is ignored.
  const size = Number.parseFloat(value);
  if (name === 'color' && isColor(value)) style.color = value;
  else if (name === 'strokeColor' && isColor(value)) style.strokeColor = value;
  else if (name === 'font-size' && size > 0) style.fontSize = size;
  else if (name === 'stroke' && size >= 0) style.stroke = size;
  else if (name === 'bold') style.bold = value === 'true';
}

const isColor = (value: string): boolean => /^#[\da-f]{6}$/i.test(value);

const ENTITIES: Readonly<Record<string, string>> = { nbsp: '\u00a0', lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };

function decodeEntities(text: string): string {
  if (!text.includes('&')) return text;
  return text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]+));/gi, (all, decimal, hex, name) => {
    if (name) return ENTITIES[name.toLowerCase()] ?? all;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    // `fromCodePoint` throws above 0x10ffff, so such a number stays as it was written, and so does
    // zero.
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : all;
  });
}
