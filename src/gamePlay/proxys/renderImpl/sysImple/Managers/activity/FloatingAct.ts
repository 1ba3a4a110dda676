import { isWanted } from '../../Questions';
import { ActFrameManager } from './ActFrameManager';

/** An event without a window: its panel floats above the city, as soon as the server has listed it. */
export abstract class FloatingAct extends ActFrameManager {
  private _isAsked = false;

  override open(): void {
    this._isAsked = this.actIsOpen;
    super.open();
  }

  // The server also lists it when something waits there.
  protected override onSubActChange(): void {
    if (!this._isAsked) return;
    this._isAsked = false;
    for (const panel of Object.values(this.id2Open[this.MainID[0]])) if (isWanted('28.11', panel)) panel.openMe();
  }
}
