import type { Id } from './findIds';
import type { WordsOf } from './readWords';

/** What follows a number to the end of its line, if nothing else stands there. */
const REST = /^((?:\]|\)| as const)*[;,]?)(?: \/\/ (.*))?$/;
/** What follows one that a call gives. */
const BESIDE = /^(?: \/\* (.*?) \*\/)?/;
/** Only words are in the language of the game. */
const WORDS = /[^\0-\x7f]/;

/**
 * The file with the words of each id at the end of its line, or beside it in a call. The formatter then breaks lines
 * that hold several.
 */
export function annotate(text: string, ids: readonly Id[], wordsOf: WordsOf): string {
  let result = text;
  for (const { table, values, end, isGiven } of ids.toSorted((a, b) => b.end - a.end)) {
    const words = values.map((value) => (table && value ? wordsOf(table, value) : ''));
    const comment = words.includes(null) ? '' : [...new Set(words)].filter(Boolean).join('、');
    const [line] = result.slice(end).split('\n', 1);
    const [, code, old] = REST.exec(line) ?? [];
    const mine = comment && ` // ${comment}`;
    const put = (until: number, by: string): string => `${result.slice(0, end)}${by}${result.slice(end + until)}`;
    if (isGiven) {
      const [found, said] = BESIDE.exec(result.slice(end))!;
      if (!said || WORDS.test(said)) result = put(found.length, comment && ` /* ${comment} */`);
    } else if (code === undefined) {
      // Others follow in the same line.
      const comma = /^,? ?/.exec(line)![0];
      if (comment && /^(,| \})/.test(line)) result = put(comma.length, `,${mine}\n`);
    } else if (!old || WORDS.test(old)) result = put(line.length, code + mine);
  }
  return result;
}
