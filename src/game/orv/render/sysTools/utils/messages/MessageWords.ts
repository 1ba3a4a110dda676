import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';

/** What messages say about the player's things. The gameplay code knows these tables and sets it. */
export interface MessageWords {
  /** A currency's name; null when the table lacks it. */
  coin(type: number): string | null;
  /** Null when there is no such item, or nothing is said when it comes. */
  item(item: ItemEntry): { readonly name: string; readonly color: string } | null;
  /** An attribute's name, and its value as it is shown. */
  attr(type: number, value: number): readonly [name: string, value: string];
  /** A refusal was told: where it says that a currency is short, the player is led to more of it. */
  refused?(text: string): void;
}
