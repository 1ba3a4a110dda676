/*
 * Draws one grade of goods, gray unless it is the current one. A tap works out what the grade
 * would bring and passes it on through data.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { SysRef, UITools } from '#game';
import type { EscortTpl } from './EscortTpl';
import { broughtOf } from './escortRules';

export interface QualityRow {
  readonly tpl: EscortTpl;
  /** The convoy carries it, or the next one will. */
  readonly isNow: boolean;
}

/** What a tap on a grade tells the screen. */
export interface ShownGoods {
  readonly listarray: readonly ItemEntry[];
  readonly show: boolean;
  readonly width: number;
}

/** A grade of goods. */
export class EscortQualityBox extends Box<QualityRow> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnQuality.on('click', this, () => {
      const { taskItem = [] } = this.dataSource?.tpl ?? {};
      // No loot and a count of 0 leave robbers out of it, so this is the full reward at the
      // present multiple.
      const listarray = broughtOf<ItemEntry>(taskItem, [], SysRef.escort.multiple, 0);
      this.data = { listarray, show: true, width: this.width } satisfies ShownGoods;
    });
  }

  override set dataSource(row: QualityRow) {
    super.dataSource = row;
    if (!row) return;
    const { isNow, tpl } = row;
    const button = this.nodes.btnQuality;
    const chosen = this.nodes.select;
    // The button and its chosen look each have a switcher, and both have to show the same grade: a
    // quality of 3 picks select3 in each.
    for (const side of [button, chosen]) UITools.showViewSwitcherByName(side.nodes.boxSelect, `select${tpl.quality}`);
    button.gray = !isNow;
    chosen.visible = isNow;
  }
}
