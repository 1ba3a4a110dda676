import { nearestTo } from './nearestTo';

/** The panels whose names hold one of the words, in large or small letters. */
export const panelsNamed = (words: readonly string[], all: readonly string[]): string[] =>
  all.filter((name) => words.some((word) => name.toLowerCase().includes(word.toLowerCase())));

/** A line for each word that no panel has in its name, with the name that is most like it. */
export function lostAmong(words: readonly string[], all: readonly string[]): string[] {
  const short = all.map((name) => name.replace(/(Manager|Panel)$/, ''));
  return words
    .filter((word) => !panelsNamed([word], all).length)
    .map((word) => `no panel has ${word} in its name${nearestTo(word, short)}`);
}
