/** What nobody sees between the letters of a word. */
const UNSEEN = /[\p{C}\p{M}\p{Default_Ignorable_Code_Point}]/u;
const BLANK = /\s/u;
const HAN = /\p{Script=Han}/u;
const LATIN = /\p{Script=Latin}/u;
/** Words that read as they are written, as nearly all do. */
const PLAIN = /^[!-~\u4e00-\u9fff]*$/;
/** Stands in the list at an end of a word where no letter may follow: "|GM|" is not in "Sigma". */
const END = '|';

/**
 * The text with each of the words, however long and in capitals or not, as one "*". Words are in upper case. Wide letters are the
 * same as others, and what nobody sees between them hides no word.
 */
export function maskWords(text: string, words: readonly string[]): string {
  const letters = [...text];
  const read = asRead(letters);
  for (const word of words) {
    for (let found = find(read, word, 0); found; found = find(read, word, found.start + 1)) {
      letters.splice(found.start, found.count, '*');
      read.splice(found.start, found.count, '*');
    }
  }
  return letters.join('');
}

export function hasWord(text: string, words: readonly string[]): boolean {
  const read = asRead([...text]);
  return words.some((word) => find(read, word, 0) !== null);
}

/** Letter by letter, as some are several in upper case; empty where nothing is read. */
const asRead = (letters: readonly string[]): string[] =>
  letters.map((letter, i) => {
    if (UNSEEN.test(letter)) return '';
    // "客 服" reads as one word.
    if (BLANK.test(letter) && HAN.test(letters.slice(i).find((next) => !BLANK.test(next)) ?? '')) return '';
    return letter.normalize('NFKC').toUpperCase();
  });

function find(letters: readonly string[], entry: string, from: number): { start: number; count: number } | null {
  const listed = entry.replaceAll(END, '');
  const word = PLAIN.test(listed) ? listed : asRead([...listed]).join('');
  if (!word || word === '*') return null;
  for (let start = from; start < letters.length; start++) {
    if (!letters[start]) continue;
    let read = '';
    for (let i = start; i < letters.length && read.length < word.length; i++) {
      read += letters[i];
      if (!word.startsWith(read)) break;
      if (read === word && isWhole(letters, entry, start, i)) return { start, count: i - start + 1 };
    }
  }
  return null;
}

function isWhole(letters: readonly string[], entry: string, first: number, last: number): boolean {
  const before = entry.startsWith(END) && letters.slice(0, first).findLast(Boolean);
  const after = entry.endsWith(END) && letters.slice(last + 1).find(Boolean);
  return ![before, after].some((letter) => letter && LATIN.test(letter));
}
