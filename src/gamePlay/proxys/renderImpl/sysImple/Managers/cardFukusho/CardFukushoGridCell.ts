/*
 * Shows a candidate in the dialog's list, marked when chosen and grey when busy.
 */
import type { AnyCard, Card } from '#game';
import { CardGrid } from '#game';

/** A hero who could take a place. */
interface Candidate {
  readonly card: Card;
  readonly isChosen: boolean;
  readonly isBusy: boolean;
}

export class CardFukushoGridCell extends CardGrid<Candidate> {
  protected override cardOf(entry: Candidate): AnyCard | null {
    return entry?.card ?? null;
  }

  override set dataSource(entry: Candidate) {
    super.dataSource = entry;
    // A cell without an entry falls back to false here, so no old mark stays on it.
    this.showMark('imask', entry?.isChosen ?? false);
    this.nodes.ctn.gray = entry?.isBusy ?? false;
  }
}
