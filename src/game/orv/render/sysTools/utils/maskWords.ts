/** The text with each of the words, however long and in capitals or not, as one "*". Words are in upper case. */
export function maskWords(text: string, words: readonly string[]): string {
  const letters = [...text];
  // Letter by letter: some are several in upper case.
  const upper = letters.map((letter) => letter.toUpperCase());
  for (const word of words) {
    if (!word || word === '*') continue;
    for (let found = find(upper, word, 0); found; found = find(upper, word, found.start + 1)) {
      letters.splice(found.start, found.count, '*');
      upper.splice(found.start, found.count, '*');
    }
  }
  return letters.join('');
}

export function hasWord(text: string, words: readonly string[]): boolean {
  const upper = [...text].map((letter) => letter.toUpperCase());
  return words.some((word) => word !== '' && word !== '*' && find(upper, word, 0) !== null);
}

function find(upper: readonly string[], word: string, from: number): { start: number; count: number } | null {
  for (let start = from; start < upper.length; start++) {
    let read = '';
    for (let i = start; i < upper.length && read.length < word.length; i++) {
      read += upper[i];
      if (read === word) return { start, count: i - start + 1 };
      if (!word.startsWith(read)) break;
    }
  }
  return null;
}
