import type { Chance } from '#game';
import { chancesIn } from '../odds/chances';

/** How often a prize of each class comes, of 100 cards: the best first. */
const SHARES = [2, 8, 25, 65] as const;

/** Of a pool with these prizes "item_count|…" in each class. */
export const cardChances = (classes: readonly string[]): Chance[] =>
  classes.flatMap((text, i) => {
    const prizes = chancesIn(text);
    return prizes.map((prize) => ({ ...prize, weight: SHARES[i] / prizes.length }));
  });
