import type { Texture } from '../load/Texture';
import { accompany } from './accompany';
import type { Line, TextPart } from './breakLines';
import { breakLines } from './breakLines';
import type { RunStyle, TextBlock, TextRun } from './TextBlock';

export interface TextLink {
  readonly target: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface PlacedPicture {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
}

/** A text with everything at its place. */
export interface TextLayout extends TextBlock {
  readonly pictures: readonly PlacedPicture[];
  readonly links: readonly TextLink[];
}

interface LayoutOptions {
  /** Lines break before they get wider. */
  readonly wrapWidth?: number;
  readonly leading?: number;
  readonly align?: 'left' | 'center' | 'right';
  /** More words may follow: no line changes for what comes after it. */
  readonly isGrowing?: boolean;
}

/** How much of a letter's height stands above the line that it is written on, and where its middle lies. */
const ABOVE = 0.88;
const MIDDLE = 0.38;
const SHARE = { left: 0, center: 0.5, right: 1 } as const;

/** Finds the place of each word, in a block as large as the text. */
export function layoutText(parts: readonly TextPart[], options: LayoutOptions = {}): TextLayout {
  const { wrapWidth = Number.POSITIVE_INFINITY, leading = 0, align = 'left', isGrowing = false } = options;
  const broken = breakLines(parts, wrapWidth);
  const lines = isGrowing ? broken : accompany(broken, wrapWidth);
  const width = Math.ceil(lines.reduce((widest, line) => Math.max(widest, line.width), 0));
  const runs: TextRun[] = [];
  const pictures: PlacedPicture[] = [];
  const links: TextLink[] = [];
  let top = 0;
  for (const line of lines) {
    const { above, below } = heightOf(line);
    const baseline = top + above;
    let x = (width - line.width) * SHARE[align];
    for (const { part, start, end, width: length } of line.stretches) {
      const { style, link, picture } = part;
      if (picture) pictures.push({ texture: picture, x, y: baseline - aboveLine(style, picture) });
      else runs.push({ text: part.text.slice(start, end), x, y: baseline, width: length, style });
      if (link != null) links.push({ target: link, x, y: top, width: length, height: above + below });
      x += length;
    }
    top = baseline + below + leading;
  }
  const height = lines.length ? Math.ceil(top - leading) : 0;
  return { width, height, runs, pictures, links, gradient: null };
}

function heightOf({ stretches, style }: Line): { above: number; below: number } {
  if (!stretches.length) return { above: style.fontSize * ABOVE, below: style.fontSize * (1 - ABOVE) };
  let above = 0;
  let below = 0;
  for (const { part } of stretches) {
    const size = part.picture?.sourceHeight ?? part.style.fontSize;
    const over = aboveLine(part.style, part.picture);
    above = Math.max(above, over);
    below = Math.max(below, size - over);
  }
  return { above, below };
}

/** Pictures stand with their middle at that of the letters beside them. */
function aboveLine({ fontSize }: Readonly<RunStyle>, picture?: Texture): number {
  return picture ? picture.sourceHeight / 2 + fontSize * MIDDLE : fontSize * ABOVE;
}
