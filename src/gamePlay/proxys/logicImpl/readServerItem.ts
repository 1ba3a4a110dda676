import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';

/** The names that messages have for an item's id and count. The first pair whose id says something counts. */
const WORDS = [
  ['itemid', 'itemcount'],
  ['key', 'val'],
  ['dwBaseId', 'dwCount'],
  ['type', 'value'],
] as const;

type Fields = Readonly<Record<string, unknown>>;

/** An item as a message names it; with the id 0 when it names none. */
export function readServerItem(entry: object): ItemEntry {
  const fields = entry as Fields;
  for (const [id, count] of WORDS)
    if (Number(fields[id])) return { dwBaseId: Number(fields[id]), dwCount: Number(fields[count] ?? 0) };
  return typeof fields.data === 'object' && fields.data ? readServerItem(fields.data) : { dwBaseId: 0, dwCount: 0 };
}
