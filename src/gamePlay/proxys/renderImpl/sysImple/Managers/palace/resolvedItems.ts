/*
 * Reckons what splitting a hero brings by joining five sources in a fixed order: the hero's own
 * template, its rank, its level, its drum and other returns. Only level costs are merged into
 * entries already there; the rest are appended, so an item may appear twice.
 */
import type { Card } from '#game';
import { CardLevTpl, CardQuaTpl, CardTool, CoinType, StrTools, WarDrumTpl } from '#game';

interface Entry {
  readonly itemid: number;
  itemcount: number;
}

/** What the server gives for a hero that is split up, in the order in which players see it. */
export function resolvedItems({ own: card }: Card): readonly Entry[] {
  const { Insqua, Level, Tpl, wardrumLev, wardrumType } = card;
  const entries = pairsIn(Tpl.resolveItem).map(asEntry);
  const rank = Insqua > 0 ? CardQuaTpl.queryByID(Insqua) : null;
  // All currencies of the rank come back, but only the first of its items.
  if (rank)
    entries.push(...[...pairsIn(rank.totalCostWealth), ...pairsIn(rank.totalCostItem).slice(0, 1)].map(asEntry));
  for (const cost of Level > 1 ? pairsIn(CardLevTpl.queryByID(Level)?.totalCost) : []) {
    const entry = asEntry(cost);
    // 100 of an item already listed and 50 from the level become one entry of 150, in the earlier
    // place.
    const known = entries.find(({ itemid }) => itemid === entry.itemid);
    if (known) known.itemcount += entry.itemcount;
    else entries.push(entry);
  }
  const drum = wardrumLev > 0 ? WarDrumTpl.find(wardrumType, wardrumLev) : null;
  for (const { dwBaseId, dwCount } of drum?.resetItem ?? []) entries.push(asEntry([dwBaseId, dwCount]));
  for (const { dwBaseId, dwCount } of CardTool.getReturns(card)) entries.push({ itemid: dwBaseId, itemcount: dwCount });
  return entries;
}

/** Currencies show as the items that stand for them. */
const asEntry = ([id, itemcount]: readonly number[]): Entry => ({ itemid: CoinType.getCoinItem(id), itemcount });

/**
 * A missing text, an empty one and '0' all mean no items.
 */
const pairsIn = (text = ''): readonly (readonly number[])[] => (text && text !== '0' ? StrTools.splitAsInts(text) : []);
