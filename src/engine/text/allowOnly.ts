import { report } from '../core/report';

/** The text without the characters outside the class, which is written as in a pattern's brackets, and no longer than `most`. */
export function allowOnly(text: string, characters: string, most: number): string {
  const pattern = patternOf(characters);
  // Chinese keyboards may write digits and letters as wide as their own: "１２".
  const forms = (letter: string): readonly string[] => [letter, letter.normalize('NFKC')];
  const allowed = pattern
    ? [...text].flatMap((letter) => forms(letter).find((form) => pattern.test(form)) ?? [])
    : [...text];
  return (most > 0 ? allowed.slice(0, most) : allowed).join('');
}

let last: { characters: string; pattern: RegExp | null } = { characters: '', pattern: null };

function patternOf(characters: string): RegExp | null {
  if (characters !== last.characters) last = { characters, pattern: compile(characters) };
  return last.pattern;
}

function compile(characters: string): RegExp | null {
  if (!characters) return null;
  try {
    return new RegExp(`^[${characters}]$`, 'u');
  } catch (error) {
    report(`A text input can't restrict its text to "${characters}"`, error);
    return null;
  }
}
