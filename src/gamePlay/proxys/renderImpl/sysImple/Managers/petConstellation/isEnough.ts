import type { ItemEntry } from '#game';
import { MyLogicData } from '#game';

/** The bag holds all of it. */
export const isEnough = (cost: readonly ItemEntry[]): boolean => !MyLogicData.isNotEnough(cost);
