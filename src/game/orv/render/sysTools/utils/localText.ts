import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { formatHTML } from './braceMarkup';
import { LocalizationTpl } from './LocalizationTpl';

export type TextParams = readonly (string | number)[];

/** The column of the player's language. */
export const Lang = 'zh_cn';
/** Finished texts without parameters. */
export const localTextCache = new Map<number, string>();

/** `params` take the places of "&0&", "&1&" … A text that is missing shows nothing. */
export function getLocalText(id: number, params?: TextParams): string {
  const known = params ? undefined : localTextCache.get(id);
  if (known) return known;
  const row = findLocalText(id) ?? '';
  const filled = params ? row.replace(/&(\d+)&/g, (_, index) => `${params[index] ?? ''}`) : row;
  const text = filled.startsWith('{') ? formatHTML(filled) : filled;
  if (!params) localTextCache.set(id, text);
  return text;
}

/** As the table has it; null when it lacks it. */
export const findLocalText = (id: number): string | null =>
  TplTable.getTbl(LocalizationTpl).getTplInfo(id)?.[Lang] ?? null;
