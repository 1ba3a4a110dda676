import { stage } from '#engine';
import { kuanpingUI } from '#startViews';

/** Where the window is wider than the game, its mountains go on at both sides. */
export class WideSides {
  private _view: kuanpingUI | null = null;

  constructor() {
    stage.on('resize', this, this._fit);
    this._fit();
  }

  /** Narrow screens never load it. */
  private _fit(): void {
    const { designWidth, height, width } = stage;
    const isWide = width > designWidth;
    if (isWide) this._view ??= stage.addChildAt(new kuanpingUI(), 0);
    if (!this._view) return;
    this._view.visible = isWide;
    this._view.x = Math.round((width - this._view.width) / 2);
    this._view.scaleY = height / this._view.height;
  }
}
