/*
 * Lists the seats that the caller hands over on opening; ChlgBookManager passes those of the
 * selected boss.
 */
import type { FoeSeat } from '#game';
import { TipsBase } from '#game';
import { guoguanzhanjiang2UI } from '#views';

/** Who stands beside the boss. */
export class ChlgBookFmtTip extends TipsBase<guoguanzhanjiang2UI, { readonly cards: readonly FoeSeat[] }> {
  constructor() {
    super(guoguanzhanjiang2UI);
  }

  protected override renderInfo(): void {
    this._ui.listCards.array = this._info.cards;
  }
}
