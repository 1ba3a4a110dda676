import { Box, Label } from '#engine';
import type { TurnTablePreTpl } from './TurnTablePreTpl';

/** A prize with its odds. */
export class OddsCell extends Box<TurnTablePreTpl> {
  override set dataSource(row: TurnTablePreTpl) {
    super.dataSource = row;
    if (!row) return;
    this.getChildByName('name', Label)!.text = row.name;
    this.getChildByName('probability', Label)!.text = `${(row.probability / 100).toFixed(2)}%`;
  }
}
