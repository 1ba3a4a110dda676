import type { AnyCard, Card } from '#game';
import { CardGrid, SysRef } from '#game';

/** A hero of the run in a list. */
interface RunEntry {
  readonly card: Card | null;
  /** What it brings when it is sold; 0 while it isn't for sale. */
  readonly price?: number;
}

/** A hero of the run. Cells that do more derive from it. */
export class OverLordPagodaBagBox<T = RunEntry> extends CardGrid<T> {
  protected override cardOf(entry: T): AnyCard | null {
    return (entry as RunEntry | null)?.card ?? null;
  }

  protected override showCard(card: AnyCard | null): void {
    super.showCard(card);
    this.showMark('team', !!card?.OnlyID && SysRef.overlordPagodaFmt.isInOverlordTeam(card.OnlyID));
    const label = this.nodes.labPrice;
    const { price = 0 } = (this.dataSource as RunEntry | null) ?? {};
    if (!label) return;
    label.visible = price > 0;
    label.text = `+${price}`;
  }
}
