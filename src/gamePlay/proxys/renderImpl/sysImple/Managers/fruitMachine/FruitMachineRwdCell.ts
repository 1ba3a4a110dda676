import type { GridEntry } from '#game';
import { IconGridNameCellL, UITools } from '#game';

/** A prize of the mill, with how often it comes. */
export class FruitMachineRwdCell extends IconGridNameCellL {
  override set dataSource(prize: GridEntry & { readonly rate: string; readonly type: number }) {
    super.dataSource = prize;
    if (!prize) return;
    this.nodes.labRate.text = prize.rate;
    UITools.showViewSwitcherByName(this.nodes.boxType, prize.type);
  }
}
