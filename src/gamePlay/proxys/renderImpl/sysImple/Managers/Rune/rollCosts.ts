/*
 * Works out the cost of rerolling a whole rune or only its attributes. Both functions discount the
 * item part while the ranking is open and append the `src` part at full price.
 */
import type { ItemEntry } from '#game';
import { neighboursOf } from '#game';
import type { RuneAttrTpl } from './RuneAttrTpl';
import { discounted } from './rollDiscount';

const rankings = neighboursOf<{ readonly godStoneRankManager?: { readonly actIsOpen: boolean } }>();

/**
 * Ten of an item become nine and five become four, while one stays one. New entries are built, so
 * the template's own costs stay untouched.
 */
const cheaper = (costs: readonly ItemEntry[]): readonly ItemEntry[] =>
  rankings.godStoneRankManager?.actIsOpen
    ? costs.map(({ dwBaseId, dwCount }) => ({ dwBaseId, dwCount: discounted(dwCount) }))
    : costs;

/** What a roll costs today: items are cheaper while runes are ranked. */
export const rollCostOf = ({ itemCost, srcCost }: RuneAttrTpl): readonly ItemEntry[] => [
  ...cheaper(itemCost),
  ...srcCost,
];
export const attrRollCostOf = ({ attrItemCost, attrSrcCost }: RuneAttrTpl): readonly ItemEntry[] => [
  ...cheaper(attrItemCost),
  ...attrSrcCost,
];
