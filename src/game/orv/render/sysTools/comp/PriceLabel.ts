import type { Sprite } from '#engine';
import { Label } from '#engine';
import { PriceFace } from './PriceFace';

/** A price, shown the way the channel wants it: as large as that. */
export class PriceLabel extends Label {
  private readonly _price = new PriceFace();
  private _box: Sprite | null = null;

  get priceLabel(): string {
    return this._price.text;
  }
  set priceLabel(value: string) {
    this._price.text = value;
  }

  override set text(value: string) {
    this.priceLabel = value;
  }

  override set color(value: string) {
    super.color = value;
    this._price.write({ color: value });
  }

  override set bold(value: boolean) {
    super.bold = value;
    this._price.write({ bold: value });
  }

  override set fontSize(value: number) {
    super.fontSize = value;
    this._price.write({ fontSize: value });
  }

  override set font(value: string) {
    super.font = value;
    this._price.write({ font: value });
  }

  protected override onAwake(): void {
    super.onAwake();
    this._box = this._price.find(this);
    this._box?.on('resize', this, this._fit);
    const { color, bold, fontSize } = this;
    this._price.write({ color, bold, fontSize });
    this._fit();
  }

  /** The box lays itself out once a frame. */
  private _fit(): void {
    if (this._box) this.setSize(this._box.width, this._box.height);
  }
}
