/*
 * Draws one candidate in the hero list, gray when the entry has no hero to give and marked when
 * chosen.
 */
import type { Card } from '#game';
import { CardGrid } from '#game';
import type { Candidate } from './convertRules';

/** A hero that can be given for another one. */
export class CardConvertBagBox extends CardGrid<Candidate & { readonly isChosen: boolean }> {
  override set dataSource(entry: Candidate & { readonly isChosen: boolean }) {
    super.dataSource = entry;
    // Without an entry, both gray and mark are reset.
    this.gray = entry ? !entry.has : false;
    this.showMark('imgConvert', entry?.isChosen ?? false);
  }

  protected override cardOf(entry: Candidate): Card | null {
    return entry?.card ?? null;
  }
}
