import type { Gain, ItemEntry } from '#game';
import { CardTool, CretType, ItemTpl, QueryTools } from '#game';

/** What was drawn, in any of the words that servers and panels have for it. */
export type Drawn =
  number | ItemEntry | { readonly itemid: number; readonly itemcount: number | string } | { readonly cardID: number };

/** A hero's card, or the item. */
export function toGain(entry: Drawn): Gain {
  const [id, dwCount] = read(entry);
  const hero = CretType.getCardTpl(id);
  if (hero && !ItemTpl.queryByID(id)?.isPatch)
    return { dwBaseId: 0, dwCount: 1, card: CardTool.genCard(hero.id, 1), aniPlay: true };
  return { ...QueryTools.mergeItems([{ dwBaseId: id, dwCount }])[0], aniPlay: true };
}

function read(entry: Drawn): readonly [id: number, count: number] {
  if (typeof entry === 'number') return [entry, 1];
  if ('dwBaseId' in entry) return [entry.dwBaseId, entry.dwCount];
  return 'itemid' in entry ? [entry.itemid, Number(entry.itemcount)] : [entry.cardID, 1];
}
