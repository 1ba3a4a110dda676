/*
 * Adds up what a group of heroes brings when given up. Costs from stars, finished star tasks,
 * levels, ranks and drums are gathered by type in `sums`, while the entries from `getReturns` stay
 * in a list of their own and are put behind them at the end. Both are then turned into item
 * records.
 */
import type { Card, ItemRecord } from '#game';
import {
  CardBackTpl,
  CardLevTpl,
  CardQuaTpl,
  CardStarTask,
  CardTool,
  CoinType,
  QueryTools,
  StrTools,
  WarDrumTpl,
} from '#game';

type Entry = readonly [type: number, count: number];

/** What giving up these heroes brings, as far as the client can tell. `kept` is the level that costs nothing. */
export function sacrificeReturns(cards: readonly Card[], kept: number): ItemRecord[] {
  const sums = new Map<number, number>();
  const returned: Entry[] = [];
  // A sign of -1 takes the amounts away again.
  const add = (text: string | undefined, sign = 1): void => {
    for (const [type, count] of pairsIn(text)) sums.set(type, (sums.get(type) ?? 0) + sign * count);
  };
  for (const { own: card } of cards) {
    const row = CardBackTpl.queryByStar(card.Star);
    add(row?.cost1);
    add(row?.cost2);
    for (const id of CardTool.getCardTask(card.CardID, card.Task)) {
      const task = CardStarTask.queryByID(id);
      add(task?.rwd1);
      add(task?.rwd2);
    }
    for (const { dwBaseId, dwCount } of CardTool.getReturns(card)) returned.push([dwBaseId, dwCount]);
    // Only the levels above `kept` count: if level 20 has cost 500 in total and the kept level
    // 200, 300 come back.
    if (card.Level > kept) {
      add(CardLevTpl.queryByID(card.Level)?.totalCost);
      add(CardLevTpl.queryByID(kept)?.totalCost, -1);
    }
    const rank = CardQuaTpl.queryByID(card.Insqua);
    if (card.Insqua > 0) for (const cost of [rank?.totalCostWealth, rank?.totalCostItem]) add(cost);
    const drum = card.wardrumLev > 0 ? WarDrumTpl.find(card.wardrumType, card.wardrumLev) : null;
    for (const { dwBaseId, dwCount } of drum?.resetItem ?? []) sums.set(dwBaseId, (sums.get(dwBaseId) ?? 0) + dwCount);
  }
  // Amounts of zero or less are dropped. A type with no coin item keeps its own id.
  return [...sums, ...returned]
    .filter(([, count]) => count > 0)
    .map(([type, dwCount]) => QueryTools.readItemTemplate({ dwBaseId: CoinType.getCoinItem(type) || type, dwCount }));
}

const pairsIn = (text = ''): readonly (readonly number[])[] => (text && text !== '0' ? StrTools.splitAsInts(text) : []);
