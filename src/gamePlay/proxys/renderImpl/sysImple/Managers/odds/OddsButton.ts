import { Box } from '#engine';
import type { Odds } from './OddsPanel';
import { OddsPanel } from './OddsPanel';

/** Leads to the odds of the draws beside it. */
export class OddsButton extends Box {
  /** As they are now. */
  odds: () => Odds = () => ({ chances: [] });

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => OddsPanel.getMe().show(this.odds()));
  }
}
