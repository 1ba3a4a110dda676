import type { Sprite } from '#engine';
import { VBox } from '#engine';
import { ShownMembers } from './ShownMembers';

/** A column that closes the gaps of hidden children. Those named "backGround…" stay where they are. */
export class DisplayVBox extends VBox {
  /** Becomes as high as the column. */
  backGround: Sprite | null = null;
  private readonly _members = new ShownMembers('y');
  private _length = 0;

  /** Now, for code that measures the column right after a change; it also happens before the next drawing. */
  renderShow(): void {
    this.layout();
    this.contentChanged();
  }

  protected override layout(): void {
    this._length = this._members.lay(this.children, this.space);
    // The content alone decides, whatever was set.
    this.height = Number.NaN;
    if (this.backGround) this.backGround.height = this._length;
  }

  protected override contentHeight(): number {
    super.contentHeight();
    return this._length;
  }
}
