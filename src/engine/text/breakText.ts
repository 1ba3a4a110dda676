/** Marks that no line begins with. */
const CLOSING = '、。，．·：；？！…—～’”）］｝〉》」』】〕〗％℃!%),.:;?]}>|/\u00a0';
/** Marks that no line ends with. */
const OPENING = '‘“（［｛〈《「『【〔〖￥＄([{<$¥\u00a0';

const NEW_LINE = 10;
const SPACE = 32;
const TAB = 9;

/** Chinese and its like: a line can break at each character. */
const isWide = (code: number): boolean => code > 0x2e7f;
export const isSpace = (code: number): boolean => code === SPACE || code === TAB;
export const isNewLine = (code: number): boolean => code === NEW_LINE;

/** Where the next piece ends that no line break cuts: a word, a Chinese character, blanks, or a line break itself. */
export function pieceEnd(text: string, start: number): number {
  const code = text.charCodeAt(start);
  if (isNewLine(code)) return start + 1;
  if (isWide(code)) return characterEnd(text, start);
  const blank = isSpace(code);
  let end = start + 1;
  for (; end < text.length; end++) {
    const next = text.charCodeAt(end);
    if (isNewLine(next) || isWide(next) || isSpace(next) !== blank) break;
  }
  return end;
}

/** Where the character ends that begins at `start`, with all that joins it: an emoji can be several in one. */
export function characterEnd(text: string, start: number): number {
  let end = start + (text.codePointAt(start)! > 0xffff ? 2 : 1);
  while (end < text.length) {
    const next = text.codePointAt(end)!;
    if (next === 0x200d && end + 1 < text.length) end += 1 + (text.codePointAt(end + 1)! > 0xffff ? 2 : 1);
    else if (next === 0xfe0f) end++;
    else if (next >= 0x1f3fb && next <= 0x1f3ff) end += 2;
    else break;
  }
  return end;
}

/** Whether a line may break between these characters, neither of which is a blank. */
export function canBreak(before: string, after: string): boolean {
  if (CLOSING.includes(after) || OPENING.includes(before)) return false;
  return isWide(before.charCodeAt(0)) || isWide(after.charCodeAt(0));
}

/** Whether fonts may set the marks closer together than each stands alone: 」（ */
export function isPair(before: string, after: string): boolean {
  return isMark(before) && isMark(after);
}

export const isMark = (mark: string): boolean =>
  isWide(mark.charCodeAt(0)) && (CLOSING.includes(mark) || OPENING.includes(mark));
