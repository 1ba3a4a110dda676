import type { Label, Sprite } from '#engine';
import { Box } from '#engine';
import type { SkEffect } from '#game';
import { ResGetTools } from '#game';
import type { RelicTpl } from '../tpl/RelicTpl';

export interface RelicEntry {
  readonly tpl: RelicTpl | null;
}

/** A relic's picture, with its name and its glow where the cell has room for them. */
export class RelicGrid<E extends RelicEntry = RelicEntry> extends Box<E> {
  private _eff: SkEffect | null = null;

  get eff(): SkEffect | null {
    return this._eff;
  }

  override get dataSource(): E | null {
    return super.dataSource;
  }
  override set dataSource(entry: E | null) {
    super.dataSource = entry;
    this._eff?.destroy();
    this._eff = null;
    const tpl = entry?.tpl ?? null;
    const { eff, name }: { readonly eff?: Sprite; readonly name?: Label } = this.nodes;
    this.nodes.icon.resID = tpl?.icon ?? '';
    if (name) name.text = tpl?.name ?? '';
    if (eff && tpl) this._eff = ResGetTools.playSkEffect(eff, tpl.eff, 'texiao', true);
  }
}
