import type { ItemRecord, RmbTpl } from '#game';
import { ItemTool } from '#game';

/** What can be chosen in a pack, by pool. */
export const poolsOf = ({ items1, items2, items3 }: RmbTpl): ItemRecord[][] =>
  [items1, items2, items3].filter(Boolean).map((pool) => ItemTool.splitAsItems(pool));
