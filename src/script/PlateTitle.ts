import { Label } from '#engine';

/** Between the text and the plate's ends, which are adorned. */
const MARGIN = 44;
/** As wide as a scroll has room for. */
const MOST = 500;

/** A title whose plate grows with a long text. */
export class PlateTitle extends Label {
  /** The plate's own width. */
  private _least = 0;

  protected override onAwake(): void {
    super.onAwake();
    this._fit();
  }

  override fontChanged(): void {
    super.fontChanged();
    this._fit();
  }

  override set text(value: string) {
    super.text = value;
    this._fit();
  }
  override get text(): string {
    return super.text;
  }

  private _fit(): void {
    const { parent } = this;
    if (!parent) return;
    this._least ||= parent.width;
    const width = Math.min(MOST, Math.max(this._least, this.textWidth + 2 * MARGIN));
    if (width !== parent.width) parent.width = width;
  }
}
