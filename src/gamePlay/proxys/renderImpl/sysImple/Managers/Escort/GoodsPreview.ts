import type { PointerInput, Sprite } from '#engine';
import { Button } from '#engine';
import type { ClickPos } from '#game';
import type { junxuUI } from '#views';
import type { ShownGoods } from './EscortQualityBox';

/** Free room at the sides of the screen. */
const MARGIN = 10;
/** Between the arrow and the grade that it points at. */
const GAP = 4;

/** What a grade of goods would bring, above the one that was tapped. A tap elsewhere closes it. */
export class GoodsPreview {
  constructor(private readonly _ui: junxuUI) {
    _ui.on('click', this, this._tapped);
  }

  hide(): void {
    this._ui.imgPreview.visible = this._ui.imgPreviewJianTou.visible = false;
  }

  /** Above the grade that was tapped. */
  show({ data, x, y }: ClickPos): void {
    const { listarray, show, width } = data as ShownGoods;
    if (!show) return;
    const { imgPreview: bubble, imgPreviewJianTou: arrow, listShowItem } = this._ui;
    const grade = this._ui.globalToLocal(x, y);
    const middle = grade.x + width / 2;
    const rightmost = this._ui.width - bubble.width - MARGIN;
    listShowItem.array = [...listarray];
    bubble.x = Math.min(Math.max(MARGIN, middle - bubble.width / 2), rightmost);
    bubble.y = grade.y - bubble.height - arrow.height;
    arrow.x = middle - arrow.width / 2;
    arrow.y = grade.y - arrow.height - GAP;
    bubble.visible = arrow.visible = true;
  }

  private _tapped({ target }: PointerInput): void {
    const { imgPreview } = this._ui;
    for (let node: Sprite | null = target; node; node = node.parent)
      if (node === imgPreview || (node instanceof Button && node.name === 'btnQuality')) return;
    this.hide();
  }
}
