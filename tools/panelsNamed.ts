import { nearestTo } from './nearestTo';

/** The panels whose names hold one of the words, in large or small letters. */
export const panelsNamed = (words: readonly string[], all: readonly string[]): string[] =>
  all.filter((name) => words.some((word) => name.toLowerCase().includes(word.toLowerCase())));

/** Says that there are none, and which name is most like a word. */
export function noPanelNamed(words: readonly string[], all: readonly string[]): string {
  const short = all.map((name) => name.replace(/(Manager|Panel)$/, ''));
  const hint = words.map((word) => nearestTo(word, short)).find(Boolean);
  return `no panel has ${words.join(' or ')} in its name${hint ?? ''}`;
}
