import { Box } from '#engine';
import type { IconGrid } from '#game';
import { TimerServer, UITools, VCus } from '#game';
import type { FruitMachineTargetTpl } from './FruitMachineTargetTpl';

/** A time in the seat, and its rewards. */
export class FruitMachineBox extends Box<FruitMachineTargetTpl> {
  private readonly _icons: (IconGrid | null)[] = [null, null];

  override set dataSource(row: FruitMachineTargetTpl) {
    super.dataSource = row;
    if (!row) return;
    const items = VCus.splitAsItems(row, row.cost);
    for (const [i, name] of (['ctn', 'ctn1'] as const).entries())
      this._icons[i] = UITools.refreshIcon(this.nodes[name], this._icons[i], items[i]);
    const held = row.time * 1000;
    const amount = TimerServer.getDownStrBySec(held, true, false);
    this.nodes.num.text = `${Number(amount)}`;
    this.nodes.unit.text = TimerServer.getDownStrBySec(held).slice(amount.length);
  }
}
