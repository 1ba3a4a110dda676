/*
 * Draws the map it was opened with through `showSupremes`, as the tab does; `SupremeTopInfo`
 * decides when it opens.
 */
import { TipsBase } from '#game';
import { zhenyingzhizun7UI } from '#views';
import type { Supremes } from './showSupremes';
import { showSupremes } from './showSupremes';

/** Tells once who the new supremes are. */
export class SupremeTopInfoTip extends TipsBase<zhenyingzhizun7UI, Supremes> {
  constructor() {
    super(zhenyingzhizun7UI);
  }

  protected override renderInfo(): void {
    showSupremes(this._ui, this._info);
  }
}
