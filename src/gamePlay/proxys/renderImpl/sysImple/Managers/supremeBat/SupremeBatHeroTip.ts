import type { AnyCard } from '#game';
import { TipsBase } from '#game';
import { zhenyingzhizun4UI } from '#views';

/** The heroes that decide for which camp the player fights. */
export class SupremeBatHeroTip extends TipsBase<zhenyingzhizun4UI, readonly AnyCard[]> {
  constructor() {
    super(zhenyingzhizun4UI);
  }

  protected override renderInfo(): void {
    this._ui.listCards.array = [...this._info];
  }
}
