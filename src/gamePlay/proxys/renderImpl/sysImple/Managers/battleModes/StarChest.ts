import { Box } from '#engine';
import { Lid } from '../../Lid';
import type { ClaimState } from './starGifts';
import { Claim } from './starGifts';

/** A chest over the bar of the stars that open it, as `ChestBar` draws it. */
export abstract class StarChest<T = unknown> extends Box<T> {
  private readonly _lid = new Lid();

  /** `chest` tells it from those of other pages, which may need as many stars. */
  protected abstract chestOf(entry: T): { readonly need: number; readonly state: ClaimState; readonly chest?: unknown };

  override set dataSource(entry: T) {
    super.dataSource = entry;
    if (!entry) return;
    const { need, state, chest = need } = this.chestOf(entry);
    this.nodes.rwd.visible = state !== Claim.GOT;
    this.nodes.rwd1.visible = state === Claim.GOT;
    this._lid.show(this.nodes.rwd1, chest, state === Claim.GOT);
    this.nodes.tip.visible = state === Claim.DUE;
    this.nodes.cnt.text = `${need}星`;
  }
}
