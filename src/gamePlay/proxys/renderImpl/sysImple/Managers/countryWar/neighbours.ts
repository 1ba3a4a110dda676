import type { AnyCard, ManagerBase, ShownHero } from '#game';
import { neighboursOf } from '#game';

/** Features that the war leads to or stands beside. */
export const neighbours = neighboursOf<{
  readonly csManager?: ManagerBase;
  readonly shopManager?: { openByType(type: number): unknown };
  readonly cardInfo?: { showCard(hero: { onlyId: number; tpl: AnyCard['Tpl']; display: ShownHero }): void };
}>();
