/*
 * Folds and unfolds a column of buttons in 300 ms. DoAnimation flips the state and starts the
 * tweens; the arrow's tween ends in refreshBoxEscort, which stops what still runs and puts every
 * node exactly at its end. That method also works alone, to jump to the present state without
 * movement.
 */
import type { Picture, Sprite } from '#engine';
import { Ease, Tween } from '#engine';

const MS = 300;

/** A column of buttons that folds away below its arrow. */
export class EscortColumn {
  private _isUnfolded = false;
  private _isBusy = false;
  private readonly _places: readonly { readonly node: Sprite; readonly y: number }[];

  constructor(
    private readonly _box: Sprite,
    private readonly _arrow: Picture,
  ) {
    // The places as laid out are the unfolded ones, so they have to be read before anything moves.
    this._places = _box.children.map((node) => ({ node, y: node.y }));
  }

  DoAnimation(): void {
    if (this._isBusy) return;
    this._isBusy = true;
    this._isUnfolded = !this._isUnfolded;
    const ease = this._isUnfolded ? Ease.backOut : Ease.linear;
    this._box.visible = true;
    Tween.to(this._arrow, this._arrowEnd, MS, { ease, complete: () => this.refreshBoxEscort() });
    for (const place of this._places) {
      place.node.visible = true;
      Tween.to(place.node, this._endOf(place), MS, { ease });
    }
  }

  /** At once as it is to be. */
  refreshBoxEscort(): void {
    this._isBusy = false;
    Tween.clearAll(this._arrow);
    Object.assign(this._arrow, this._arrowEnd);
    for (const place of this._places) {
      Tween.clearAll(place.node);
      Object.assign(place.node, this._endOf(place), { visible: this._isUnfolded });
    }
  }

  private get _arrowEnd() {
    const { height, y } = this._box;
    const top = y - this._arrow.height;
    // With a box at y 500 that is 200 high and an arrow 40 high, top is 460: the arrow rests there
    // when folded and at 260 when unfolded.
    return this._isUnfolded ? { rotation: 0, y: top - height } : { rotation: 180, y: top };
  }

  private _endOf({ node, y }: { readonly node: Sprite; readonly y: number }) {
    // Folding takes alpha from 1 to -1 at an even pace, so a button is out of sight after half the
    // time.
    return this._isUnfolded ? { y, alpha: 1 } : { y: this._box.height - node.height / 1.8, alpha: -1 };
  }
}
