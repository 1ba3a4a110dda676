import type { PointerInput } from '#engine';
import { Box, create, Sprite, Tween } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { Marks } from './Marks';

/** How much of the cell lies around the picture, on each side. */
const RIM = 0.1;

/** A square cell: a picture with marks around it, and small texts above. `T` is what it shows. */
export abstract class GridBase<T extends object = object, Given extends object = T> extends Box<Given> {
  /** A tap explains what it shows. */
  canOperate = true;
  /** A tap runs `clickFunc` instead. */
  isFun = false;
  protected _info: T | null = null;
  protected readonly _model = create(ResImage, { name: 'icon' });
  /** The picture and the marks. */
  protected readonly _staticRoot = this.addChild(new Marks());
  /** Count, levels and other small texts. */
  readonly itemBox = this.addChild(new Marks());
  private _clickFunc: (() => void) | null = null;
  private readonly _lockers = new Set<object>();

  /** Scenes give the size afterwards. `aptIconId` is shown in place of the thing's own picture. */
  constructor(
    gridWidth: number,
    gridHeight: number,
    protected readonly _aptIconId: string | null = null,
  ) {
    super();
    this._staticRoot.addChild(this._model);
    this.setSize(gridWidth, gridHeight);
  }

  get info(): T | null {
    return this._info;
  }

  get model(): ResImage {
    return this._model;
  }

  get gridWidth(): number {
    return this.width;
  }

  get gridHeight(): number {
    return this.height;
  }

  /** Draws all of it again. */
  abstract infoUpdate(): void;

  clickFunc(fn: () => void): void {
    this._clickFunc = fn;
  }

  /** Greys it as long as one of its owners wants that. */
  setLockState(locked: boolean, owner: object = this): void {
    if (locked) this._lockers.add(owner);
    else this._lockers.delete(owner);
    this.gray = this._lockers.size > 0;
  }

  /** A shade over it that goes up for so many ms. */
  startColdMe(time: number): void {
    const shade = this._staticRoot.show('cold', time > 0, () => create(Sprite, { alpha: 0.6 }));
    if (!shade) return;
    shade.graphics.clear();
    shade.graphics.fillRect(0, 0, this.width, this.height, '#101425');
    shade.scaleY = 1;
    Tween.to(shade, { scaleY: 0 }, time, { coverBefore: true });
  }

  override onTap(event: PointerInput): void {
    if (this.isFun) this._clickFunc?.();
    else if (this.explains) this.clickHandler(event);
  }

  /** Whether a tap there was for an icon, which has answered it: the row around it did not ask for anything. */
  static answers(tapped: Sprite | null): boolean {
    for (let above = tapped; above; above = above.parent)
      if (above instanceof GridBase) return above.isFun || above.explains;
    return false;
  }

  /** Whether a tap explains what it shows now. */
  protected get explains(): boolean {
    return this.canOperate;
  }

  /** Explains it. */
  protected clickHandler(_event: PointerInput): void {}

  protected override defaultHit(): boolean {
    return this.isFun || this.explains;
  }

  /** The name of the thing's own picture. */
  protected abstract get iconName(): string;

  protected checkUpdateIcon(): void {
    const name = this._aptIconId ?? this.iconName;
    this._model.skin = (name && ResUrls.getMe().getFullResUrl('icon', withEnding(name))) || '';
  }

  protected override sizeChanged(): void {
    const { height, width } = this;
    const x = width * RIM;
    const y = height * RIM;
    Object.assign(this._model, { x, y, width: width - 2 * x, height: height - 2 * y });
  }
}

const withEnding = (name: string): string => (name.includes('.') ? name : `${name}.png`);
