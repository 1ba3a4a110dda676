/*
 * Tells whether the player's item counts cover every entry of a cost; an empty cost is payable.
 */
import type { ItemEntry } from '#game';
import { QueryTools } from '#game';

export const canPay = (cost: readonly ItemEntry[]): boolean =>
  cost.every(({ dwBaseId, dwCount }) => QueryTools.getItemCountByID(dwBaseId) >= dwCount);
