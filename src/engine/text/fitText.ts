import type { TextPart } from './breakLines';
import type { TextLayout } from './layoutText';

/** Shares of its size that a text may shrink to. Amounts would be wrong without their end. */
const SMALLER = [0.95, 0.9, 0.85, 0.8];
const SMALLEST = [...SMALLER, 0.7, 0.6, 0.5];
const AMOUNT = /^(\D{1,5}[：:\s])?[\d\s.,:+\-%/×x万亿兆]+\D?$/;
const END = '…';

/** A text that is too long for its room: a little smaller, and if that isn't enough, without its end. */
export function fitText(
  parts: readonly TextPart[],
  layOut: (parts: readonly TextPart[]) => TextLayout,
  fits: (layout: TextLayout) => boolean,
): TextLayout {
  const isAmount = parts.every(({ text }) => AMOUNT.test(text));
  let small = parts;
  for (const share of isAmount ? SMALLEST : SMALLER) {
    small = parts.map((part) => ({
      ...part,
      style: { ...part.style, fontSize: Math.floor(part.style.fontSize * share) },
    }));
    const layout = layOut(small);
    if (fits(layout)) return layout;
  }
  if (isAmount) return layOut(small);
  const letters = small.map(({ text }) => [...text]);
  let least = 1;
  let most = letters.reduce((sum, { length }) => sum + length, 0);
  while (most - least > 1) {
    const count = (least + most) >> 1;
    if (fits(layOut(beginningOf(small, letters, count)))) least = count;
    else most = count;
  }
  return layOut(beginningOf(small, letters, least));
}

function beginningOf(
  parts: readonly TextPart[],
  letters: readonly (readonly string[])[],
  count: number,
): readonly TextPart[] {
  let left = count;
  const kept: TextPart[] = [];
  for (const [i, part] of parts.entries()) {
    const own = letters[i].slice(0, left);
    left -= own.length;
    if (own.length) kept.push(own.length < letters[i].length ? { ...part, text: own.join('') } : part);
    if (!left) break;
  }
  const { style } = kept[kept.length - 1];
  return [...kept, { text: END, style }];
}
