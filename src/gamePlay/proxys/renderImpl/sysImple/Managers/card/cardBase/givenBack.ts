/*
 * Adds up the items that a hero is worth when it is given back. Each source, from level and rank
 * to star tasks, gear and features, feeds one tally keyed by item id, so an item that comes from
 * several sources ends up as a single entry. The features' share comes from the providers
 * registered in HeroBonuses.
 */
import { splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { single } from '#src/kelto/framework/single';
import { CoinType } from '../../economy/CoinType';
import { WarDrumTpl } from '../../warDrum/WarDrumTpl';
import { CardLevTpl } from '../tpl/CardLevTpl';
import { CardQuaTpl } from '../tpl/CardQuaTpl';
import { CardStarItemTpl } from '../tpl/CardStarItemTpl';
import { CardStarTask } from '../tpl/CardStarTask';
import { CardTpl } from '../tpl/CardTpl';
import type { Card } from './Card';
import { HeroBonuses } from './HeroBonuses';
import { neighbours } from './neighbours';
import { doneTasks } from './starTasks';

/** Items and how many of each. */
type Tally = Record<number, { dwBaseId: number; dwCount: number }>;

const GEAR_SLOTS = [0, 1, 2, 3, 4];
const OF_CAMP = 0;

export function addItemObj(tally: Tally, dwBaseId: number, count: number): void {
  // The tally makes its own entry, so adding to it leaves the callers' entries as they were.
  tally[dwBaseId] ??= { dwBaseId, dwCount: 0 };
  tally[dwBaseId].dwCount += count;
}

/** Both lists as one, in the order of the items. */
export function addItem(first: readonly ItemEntry[] | null, second: readonly ItemEntry[] | null): ItemEntry[] {
  const tally: Tally = {};
  for (const { dwBaseId, dwCount } of [...(first ?? []), ...(second ?? [])]) addItemObj(tally, dwBaseId, dwCount);
  // Whole-number keys come out in ascending order: 30 x2 and 10 x1, joined with 30 x3, give 10 x1
  // and 30 x5.
  return Object.values(tally);
}

/** The item that stands for a hero. */
export const getCardItem = (cardId: number): number => Number(CardTpl.queryByID(cardId)?.actID ?? 0);

/** What a hero has used up in the tracks of features. */
export const getReturns = (card: Card): ItemEntry[] =>
  single(HeroBonuses).returns.flatMap((provider) => provider(card));

/** What of that comes back when it becomes another hero. */
export const getOwnReturns = (card: Card): ItemEntry[] =>
  single(HeroBonuses).ownReturns.flatMap((provider) => provider(card));

/** All that went into a hero. */
export function getBackItems({ own: card }: Card): ItemEntry[] {
  const tally: Tally = {};
  const add = (id: number, count = 1): void => {
    // Lookups that find nothing and empty slots arrive here as 0 and are dropped.
    if (id) addItemObj(tally, id, count);
  };
  const addCosts = (costs = ''): void => {
    // An id that getCoinItem maps to an item is counted as that item; otherwise it is taken as an
    // item id itself.
    for (const [id, count] of pairsIn(costs)) add(CoinType.getCoinItem(id) || id, count);
  };

  // Just the row of the present level is read, so its totalCost must already cover the levels
  // below; the rank's totals work alike.
  addCosts(CardLevTpl.queryByID(card.Level)?.totalCost);
  const rank = card.Insqua ? CardQuaTpl.queryByID(card.Insqua) : null;
  addCosts(rank?.totalCostWealth);
  addCosts(rank?.totalCostItem);
  for (const id of doneTasks(card.CardID, card.Task)) {
    const { cardCost1 = '', cardCost2 = '', itemCost1 = '', itemCost2 = '' } = CardStarTask.queryByID(id) ?? {};
    // Heroes that were paid come back as the items that stand for them, not as heroes.
    for (const [hero, count] of pairsIn(cardCost1)) add(getCardItem(hero), count);
    for (const [camp, star, count] of pairsIn(cardCost2))
      add(CardStarItemTpl.find(camp, star, OF_CAMP)?.id ?? 0, count);
    for (const cost of [itemCost1, itemCost2]) for (const [item, count] of pairsIn(cost)) add(item, count);
  }
  for (const slot of GEAR_SLOTS) add(neighbours.cardEquipManager?.getEquip(card.OnlyID, slot)?.dwBaseId ?? 0);
  for (const { baseId } of card.Fates) add(baseId);
  for (const { baseid } of card.rune) add(baseid);
  // getOwnReturns isn't added as well, since those are part of these and would count twice.
  for (const { dwBaseId, dwCount } of getReturns(card)) add(dwBaseId, dwCount);
  for (const { dwBaseId } of neighbours.chipManager?.getItemByCard(card.OnlyID) ?? []) add(dwBaseId);
  if (card.wardrumLev > 0)
    for (const { dwBaseId, dwCount } of WarDrumTpl.find(card.wardrumType, card.wardrumLev)?.resetItem ?? [])
      add(dwBaseId, dwCount);
  return Object.values(tally);
}

/**
 * Both an empty text and '0' mean no cost and give no pairs.
 */
const pairsIn = (text: string): readonly (readonly number[])[] => (text && text !== '0' ? splitAsInts(text) : []);
