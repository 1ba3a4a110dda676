import { Box } from '#engine';
import type { TurnTablePreTpl } from './TurnTablePreTpl';

/** A prize with its odds. */
export class OddsCell extends Box<TurnTablePreTpl> {
  override set dataSource(row: TurnTablePreTpl) {
    super.dataSource = row;
    if (!row) return;
    this.nodes.name.text = row.name;
    this.nodes.probability.text = `${(row.probability / 100).toFixed(2)}%`;
  }
}
