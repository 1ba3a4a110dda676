import { onReset } from '../core/reset';
import { host } from '../host/Host';
import { plainStyle } from './plainStyle';
import type { RunStyle } from './TextBlock';

export type Face = Pick<RunStyle, 'font' | 'fontSize' | 'bold'>;
/** Says how wide a text is in a font, given as CSS writes it. */
export type Measurer = (text: string, cssFont: string) => number;

/** In all our fonts, and in those of phones, Chinese characters are as wide as each other: one is measured for all. */
const CHINESE = '字';
const isChinese = (word: string): boolean => word.length === 1 && word >= '\u4e00' && word <= '\u9fff';

/** Numbers and names come and go: beyond this many the widths of a font are forgotten. */
const MOST = 4000;

let measurer: Measurer | null = null;
let fonts = new Map<string, Map<string, number>>();
let afterFont: ((font: string) => void) | null = null;
/** Grows when texts may have other widths than before. */
export let widthsVersion = 0;

/** Measures with this from now on. Without one, letters have fixed widths, which is what tests use. */
export function useMeasurer(next: Measurer | null): void {
  measurer = next;
  fonts = new Map();
  widthsVersion++;
}

/** A font has come: until now another one was measured and drawn in its place. */
export function fontLoaded(font: string): void {
  useMeasurer(measurer);
  afterFont?.(font);
}

export function onFontLoaded(run: ((font: string) => void) | null): void {
  afterFont = run;
}

/** What a face lacks, such as brush digits, the usual one writes. */
export const cssFont = ({ font, fontSize, bold }: Face): string => {
  const own = font && font !== plainStyle.font ? `${quoted(font, bold)}, ` : '';
  return `${bold ? 'bold ' : ''}${fontSize}px ${own}${quoted(plainStyle.font, bold)}, sans-serif`;
};

const quoted = (font: string, bold: boolean): string => (/[",]/.test(font) ? font : `"${host.familyOf(font, bold)}"`);

/** The function that measures words in this face, without letter spacing. It remembers them. */
export function widthsOf(face: Face): (word: string) => number {
  const { fontSize } = face;
  const measure = measurer;
  if (!measure) return (word) => fixedWidth(word) * fontSize;
  const font = cssFont(face);
  const widths = fonts.get(font) ?? new Map<string, number>();
  fonts.set(font, widths);
  return (text) => {
    const word = isChinese(text) ? CHINESE : text;
    const known = widths.get(word);
    if (known !== undefined) return known;
    if (widths.size >= MOST) widths.clear();
    const width = measure(word, font);
    widths.set(word, width);
    return width;
  };
}

function fixedWidth(text: string): number {
  let ems = 0;
  for (const char of text) ems += char > '\u2e7f' ? 1 : 0.55;
  return ems;
}

onReset(() => {
  useMeasurer(null);
  afterFont = null;
});
