import { TipsBase } from '#game';
import { tishi8UI } from '#views';
import type { Offering } from './SAChaosCell';

/** Chooses what the beast of no camp gets: it takes the offerings of all. */
export class SAChaosTip extends TipsBase<tishi8UI, readonly Offering[]> {
  constructor() {
    super(tishi8UI);
  }

  showPanel(list: readonly Offering[]): void {
    this.open(list);
  }
  renderPanel(): void {
    if (this.isOpen) this.renderInfo();
  }

  protected override renderInfo(): void {
    this._ui.listItem.array = this._info;
  }
}
