import type { Sprite } from '#engine';
import { Label } from '#engine';
import { PriceComp } from '#src/script/PriceComp';
import type { PriceStyle } from '../utils/UITools';
import { UITools } from '../utils/UITools';
import { priceStyleBox } from './priceStyleBox';

/** A price, shown the way the channel wants it: as large as that. */
export class PriceLabel extends Label {
  /** Null leaves the scene's. */
  private _priceLabel: string | null = null;
  private _box: Sprite | null = null;

  get priceLabel(): string {
    return this._priceLabel ?? '';
  }
  set priceLabel(value: string) {
    this._priceLabel = value;
    this._write({});
  }

  override set text(value: string) {
    this.priceLabel = value;
  }

  override set color(value: string) {
    super.color = value;
    this._write({ color: value });
  }

  override set bold(value: boolean) {
    super.bold = value;
    this._write({ bold: value });
  }

  override set fontSize(value: number) {
    super.fontSize = value;
    this._write({ fontSize: value });
  }

  override set font(value: string) {
    super.font = value;
    this._write({ font: value });
  }

  protected override onAwake(): void {
    super.onAwake();
    this._box = priceStyleBox(this);
    this._priceLabel ??= this._box?.getComponent(PriceComp)?.priceLabel ?? null;
    this._box?.on('resize', this, this._fit);
    const { color, bold, fontSize } = this;
    this._write({ color, bold, fontSize });
    this._fit();
  }

  private _write(style: PriceStyle): void {
    if (this._box) UITools.setPriceIconLabel(this._box, this.priceLabel, style);
  }

  /** The box lays itself out once a frame. */
  private _fit(): void {
    if (this._box) this.setSize(this._box.width, this._box.height);
  }
}
