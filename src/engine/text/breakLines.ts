import type { Texture } from '../load/Texture';
import { canBreak, characterEnd, isNewLine, isPair, isSpace, pieceEnd } from './breakText';
import type { RunStyle } from './TextBlock';
import { widthsOf } from './textWidths';

/** Text in one style. With a picture, its text is the character `PICTURE` alone. */
export interface TextPart {
  readonly text: string;
  readonly style: Readonly<RunStyle>;
  /** What a tap on it tells; null when it is no link. */
  readonly link?: string | null;
  readonly picture?: Texture;
}

/** Unicode's stand-in for an object in a text. */
export const PICTURE = '\ufffc';

/** A stretch of one part on one line. */
export interface Stretch {
  readonly part: TextPart;
  readonly start: number;
  end: number;
  width: number;
}

export interface Line {
  readonly stretches: readonly Stretch[];
  readonly width: number;
  /** The text goes on below for lack of room. */
  readonly isFull: boolean;
  /** Sets the height when the line is empty. */
  readonly style: Readonly<RunStyle>;
}

/** Cuts the text into lines of at most this width. Blanks at a cut are left out. */
export function breakLines(parts: readonly TextPart[], wrapWidth: number): Line[] {
  const breaker = new LineBreaker(wrapWidth);
  for (const part of parts) breaker.add(part);
  return breaker.finish();
}

class LineBreaker {
  private readonly _lines: Line[] = [];
  private _line: Stretch[] = [];
  private _lineWidth = 0;
  /** What must stay together, not yet on a line. */
  private _word: Stretch[] = [];
  private _wordWidth = 0;
  private _lastChar = '';
  private _part: TextPart | null = null;

  constructor(private readonly _wrapWidth: number) {}

  add(part: TextPart): void {
    this._part = part;
    const { text } = part;
    const measure = measurerOf(part);
    for (let start = 0, end = 0; start < text.length; start = end) {
      end = pieceEnd(text, start);
      const code = text.charCodeAt(start);
      if (isNewLine(code)) {
        this._placeWord();
        this._endLine(part);
        continue;
      }
      const width =
        start > 0 && isPair(text[start - 1], text[start])
          ? measure(text.slice(start - 1, end)) - measure(text[start - 1])
          : measure(text.slice(start, end));
      if (isSpace(code)) {
        // Blanks may hang over the edge: only the next word moves on.
        this._placeWord();
        append(this._line, part, start, end, width);
        this._lineWidth += width;
        continue;
      }
      if (this._lastChar && canBreak(this._lastChar, text[start])) this._placeWord();
      append(this._word, part, start, end, width);
      this._wordWidth += width;
      this._lastChar = text[end - 1];
    }
  }

  finish(): Line[] {
    this._placeWord();
    if (this._part) this._endLine(this._part);
    return this._lines;
  }

  private _placeWord(): void {
    if (!this._word.length) return;
    if (this._line.length && this._lineWidth + this._wordWidth > this._wrapWidth) this._wrap();
    if (this._wordWidth > this._wrapWidth) this._cutWord();
    else {
      for (const { part, start, end, width } of this._word) append(this._line, part, start, end, width);
      this._lineWidth += this._wordWidth;
    }
    this._word = [];
    this._wordWidth = 0;
    this._lastChar = '';
  }

  /** A word longer than a line breaks anywhere. */
  private _cutWord(): void {
    for (const { part, start: from, end: to } of this._word) {
      const measure = measurerOf(part);
      for (let start = from, end = 0; start < to; start = end) {
        end = characterEnd(part.text, start);
        const width = measure(part.text.slice(start, end));
        if (this._line.length && this._lineWidth + width > this._wrapWidth) this._wrap();
        append(this._line, part, start, end, width);
        this._lineWidth += width;
      }
    }
  }

  private _wrap(): void {
    for (let last = this._line.at(-1); last; last = this._line.at(-1)) {
      const { part, start } = last;
      let end = last.end;
      while (end > start && isSpace(part.text.charCodeAt(end - 1))) end--;
      if (end === last.end) break;
      const width = measurerOf(part)(part.text.slice(end, last.end));
      this._lineWidth -= width;
      last.width -= width;
      last.end = end;
      if (end > start) break;
      this._line.pop();
    }
    this._endLine(this._part!, true);
  }

  private _endLine({ style }: TextPart, isFull = false): void {
    this._lines.push({ stretches: this._line, width: this._lineWidth, isFull, style });
    this._line = [];
    this._lineWidth = 0;
  }
}

export function measurerOf({ picture, style }: TextPart): (text: string) => number {
  if (picture) return () => picture.sourceWidth;
  const { letterSpacing } = style;
  const measure = widthsOf(style);
  return letterSpacing ? (text) => measure(text) + letterSpacing * [...text].length : measure;
}

function append(stretches: Stretch[], part: TextPart, start: number, end: number, width: number): void {
  const last = stretches[stretches.length - 1];
  if (last?.part === part && last.end === start) {
    last.end = end;
    last.width += width;
  } else stretches.push({ part, start, end, width });
}
