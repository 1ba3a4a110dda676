/*
 * Shows a pack with one place per pool, filled from the manager's stored choices, and passes taps
 * on a place or on the buy button to that manager.
 */
import type { List } from '#engine';
import type { RmbTpl } from '#game';
import { PackCell, SysRef } from '#game';
import { poolsOf } from './pools';

/** A pack with places for what the player chooses. */
export class OptPackCell extends PackCell {
  private _pack: RmbTpl | null = null;

  protected override onAwake(): void {
    super.onAwake();
    const pools = this._pools;
    pools.on('select', this, (index: number) => {
      // Cleared at once so that the same place can be selected again; the check below ignores an
      // index of -1.
      pools.selectedIndex = -1;
      if (index >= 0 && this._pack) SysRef.optBoxManager.choose(this._pack, index);
    });
  }

  override set dataSource(pack: { readonly tpl: RmbTpl }) {
    super.dataSource = pack;
    this._pack = pack?.tpl ?? null;
    if (!pack) return;
    const choices = SysRef.optBoxManager.getVal(pack.tpl.id);
    this._pools.array = poolsOf(pack.tpl).map((pool, i) => pool[choices[i] - 1] ?? null);
  }
  protected override buy(pack: RmbTpl): void {
    SysRef.optBoxManager.buy(pack);
  }

  private get _pools(): List {
    return this.nodes.listPool;
  }
}
