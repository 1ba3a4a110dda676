const LETTERS = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h', 'i'];
const COLUMNS = 11;

/** The names of the map's pictures: a letter for each row, from the top, and numbers from the left. */
export const mapTiles = (letters: readonly string[] = LETTERS, count = COLUMNS): string[] =>
  letters.flatMap((letter) => Array.from({ length: count }, (_, i) => `map_${letter}${i + 1}_xianmeng.png`));
