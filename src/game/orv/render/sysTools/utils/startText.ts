import { startTexts } from '#startTexts';

export type StartTextId = keyof typeof startTexts;

/** A localized text that may be needed before the tables are read. `params` take the places of "&0&", "&1&" … */
export function startText(id: StartTextId, params: readonly (string | number)[] = []): string {
  return startTexts[id].replace(/&(\d+)&/g, (_, index) => `${params[index] ?? ''}`);
}
