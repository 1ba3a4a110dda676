import type { ItemEntry } from '#game';
import { QueryTools } from '#game';

/** The bag holds all of it. */
export const isEnough = (cost: readonly ItemEntry[]): boolean =>
  cost.every(({ dwBaseId, dwCount }) => QueryTools.getItemCountByID(dwBaseId) >= dwCount);
