import type { WishedHero } from '#game';
import { OptionBagPanel } from '#game';

/** Whoever is told of the choice. */
interface Table {
  card: WishedHero;
}

/** Chooses the hero of a card table. */
export class CardTableBagPanel extends OptionBagPanel {
  private _table: Table | null = null;

  showPanelFromAct(table: Table | null, wished: WishedHero | null, type: number): void {
    if (!table || type <= 0) return;
    this._table = table;
    this.showPanel(wished, type);
  }

  protected override choose(hero: WishedHero): void {
    if (this._table) this._table.card = hero;
  }
}
