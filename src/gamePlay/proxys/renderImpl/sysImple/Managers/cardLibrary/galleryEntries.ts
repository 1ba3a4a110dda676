import type { CardLibraTpl } from '#game';
import { Card, CardTool } from '#game';
import type { Gallery } from './Gallery';
import { rowsOf } from './Gallery';
import { neighbours } from './neighbours';

/** A hero as the gallery shows it. */
export interface GalleryEntry {
  /** With the level and rank that the gallery shows heroes at. */
  readonly card: Card;
  readonly tpl: CardLibraTpl;
  /** 0 while a supreme hero is still locked. */
  readonly lockType: 0 | 1;
  /** Of the player's own hero; 1 when there is none. */
  readonly level: number;
  /** The best that the player ever had, or what a new one would have. */
  readonly star: number;
  readonly isHad: boolean;
  /** Its reward waits. */
  readonly tip: boolean;
}

/** All star tasks. */
const DONE = 1023;
const PLAIN = '0';

/** Heroes of a camp in the gallery's order; each leads on to those beside it. */
export function entriesOf(camp: number, gallery: Gallery, isUnlocked: (row: CardLibraTpl) => boolean): GalleryEntry[] {
  const levels = new Map<number, number>();
  for (const { Level, Sign } of CardTool.getCards()) levels.set(Sign, Math.max(Level, levels.get(Sign) ?? 1));
  const entries = rowsOf(camp).map((tpl): GalleryEntry => {
    const card = displayCard(tpl);
    return {
      card,
      tpl,
      lockType: isUnlocked(tpl) ? 1 : 0,
      level: levels.get(tpl.sign) ?? 1,
      star: gallery.starOf(tpl.sign) || (card.Quality === PLAIN ? 4 : 5),
      isHad: gallery.has(tpl.sign),
      tip: gallery.canGet(tpl.sign),
    };
  });
  entries.sort((a, b) => a.tpl.order - b.tpl.order || b.card.Star - a.card.Star);
  for (const [i, { card }] of entries.entries()) {
    card.Prev = entries[i - 1]?.card ?? null;
    card.Next = entries[i + 1]?.card ?? null;
  }
  return entries;
}

export function displayCard({ grade, id, lev }: CardLibraTpl): Card {
  const task = neighbours.cardRiseMan?.checkTpl(id) ? DONE : 0;
  return new Card({ ...CardTool.newInsData(id), lev, insqua: grade, task });
}
