/*
 * Goes through the grid's slots and keeps those that the hero's star and the server's days open,
 * that no worn fate fills, and that are of the asked kind.
 */
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import type { Card } from './Card';
import { neighbours } from './neighbours';

/** Places for fate charms that the hero has open and empty. */
export const getFateGrid = (card: Card | null): number[] => freeSlots(card, false);
export const getFairyFateGrid = (card: Card | null): number[] => freeSlots(card, true);

function freeSlots(card: Card | null, isFairy: boolean): number[] {
  if (!card) return [];
  const worn = new Set(card.Fates.map(({ cellIndex }) => cellIndex));
  return Object.entries(neighbours.fateManager?.openGrid ?? {}).flatMap(([key, slot]) => {
    // Keys of an object are strings, but cellIndex is a number, so the set needs this conversion
    // to match.
    const index = Number(key);
    const isOpen = card.Star >= slot.star && MyLogicData.data.openSrvDay >= slot.day;
    return isOpen && !worn.has(index) && !!slot.isFairy === isFairy ? [index] : [];
  });
}
