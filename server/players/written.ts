import { asWritten } from '#src/game/orv/render/sysTools/utils/asWritten';
import { hasWord, maskWords } from '#src/game/orv/render/sysTools/utils/maskWords';

/** What a player wrote for others to read. */
export interface Written {
  /** Without signs that nobody sees, or that leave their line. */
  readonly text: string;
  /** The same with each banned word as one "*", where those don't keep a text from being read. */
  readonly masked: string;
  /** Why others can't read it. */
  readonly flaw: 'empty' | 'long' | 'banned' | null;
}

/** Looks at a text as it was typed. An emoji counts as one letter. */
export function readWritten(typed: string, banned: readonly string[], longest: number, lines = 1): Written {
  const text = asWritten(typed, lines).trim();
  if (!seen(text)) return { text, masked: text, flaw: 'empty' };
  if ([...text].length > longest) return { text, masked: text, flaw: 'long' };
  return { text, masked: maskWords(text, banned), flaw: hasWord(text, banned) ? 'banned' : null };
}

/** What others see of it: neither blanks nor signs without a shape. */
export const seen = (text: string): string => text.replace(/[\s\u2800\p{C}\p{Default_Ignorable_Code_Point}]/gu, '');
