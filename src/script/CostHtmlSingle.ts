import { RichText } from '#engine';
import type { CostLook } from './costMarkup';
import { CostShow, costMarkup } from './costMarkup';

/** What something costs, as a text alone. */
export class CostHtmlSingle extends RichText {
  static readonly SHOW = CostShow;
  /** See `costMarkup`. */
  _size1 = 24;
  _size2 = 24;
  _size3 = 24;
  _size4 = 24;
  _color1 = '#e0e0e0';
  _color2 = '#D52A29';
  _wordColor = '#ffffff';

  setCost(have: number, cost: number, look?: CostLook): void {
    this.innerHTML = costMarkup(this, have, cost, look);
  }
  showCost(have: number, cost: number, look?: CostLook): void {
    this.setCost(have, cost, look);
  }

  protected override get wraps(): boolean {
    return false;
  }
}
