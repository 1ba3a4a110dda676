import type { Foes } from '#game';
import { TipsBase } from '#game';
import { shenzhuzhidi3UI } from '#views';

/** The line-up of those who bar the way. */
export class GodCastEnemyInfoTip extends TipsBase<shenzhuzhidi3UI, { readonly foes: Foes }> {
  constructor() {
    super(shenzhuzhidi3UI);
  }

  protected override renderInfo(): void {
    const { array, seats } = this._info.foes;
    this._ui.boxZhenfa.text = array;
    this._ui.listCard.array = seats;
  }
}
