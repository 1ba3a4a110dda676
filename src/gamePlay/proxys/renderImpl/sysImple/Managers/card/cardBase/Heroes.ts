import type { Card } from './Card';

/** The player's heroes, by their own ids. */
export class Heroes extends Map<number, Card> {}
