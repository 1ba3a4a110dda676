import type { Card } from '#game';
import { CardTool } from '#game';

/** "200205_60_1", or the same with colons, as two camps give it. */
export type HeroEntry = string | { readonly isYinyang: true; readonly value: string };

interface RecommendedHero {
  readonly card: Card;
  readonly isMarked: boolean;
}

/** A hero at a level, perhaps with a mark. */
export function readHero(entry: HeroEntry): RecommendedHero {
  const parts = typeof entry === 'string' ? entry.split('_') : entry.value.split(':');
  const [cardid, lev = 1, mark = 0] = parts.map(Number);
  return { card: CardTool.genCard(cardid, lev) as Card, isMarked: mark === 1 };
}
