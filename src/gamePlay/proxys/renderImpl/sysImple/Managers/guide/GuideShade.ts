import type { PointerInput } from '#engine';
import { create, Picture, Sprite, timer } from '#engine';
import { ScaleButton, StrTools } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { single } from '#src/kelto/framework/single';
import { giftAt } from './giftAt';

/** What lies around the target: taps there are the step's. */
export interface Rect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Who hears of taps beside the target, and of the end that the player or the time asks for. */
interface ShadeOwner {
  shieldClick(): void;
  /** Without `asked` the player did nothing for a while. */
  quit(asked: boolean): void;
}

const SKIP = 1930; // 跳过
/** As in stories, below what the player owns. */
const SKIP_PLACE = { width: 104, height: 48, top: 72, right: 18 };
const GAP = 16;
/** Ms that the skip button waits before the guide skips itself. */
const autoSkinTimes = 60_000;

/** Darkens all but a target, keeps taps from the rest, and offers to skip. All steps share it. */
export class GuideShade {
  private _owner: ShadeOwner | null = null;
  private _mask: Picture | null = null;
  private _parts: readonly Sprite[] = [];
  private _skip: ScaleButton | null = null;
  /** What the step explains or asks for. */
  private _target: Rect | null = null;

  static getMe(): GuideShade {
    return single(GuideShade);
  }

  /** Leaves the target's place free; `skipAfter` 0 offers no skipping. */
  cover(owner: ShadeOwner, { x, y, width, height }: Rect, skipAfter: number): void {
    const { myTips: layer } = OrvRender;
    this._owner = owner;
    this._mask ??= makeMask();
    if (!this._parts.length) this._parts = Array.from({ length: 4 }, () => this._makePart());
    const [top, bottom, left, right] = this._parts;
    this.renderShieldPart(top, 0, 0, layer.width, y);
    this.renderShieldPart(bottom, 0, y + height, layer.width, layer.height - y - height);
    this.renderShieldPart(left, 0, y, x, height);
    this.renderShieldPart(right, x + width, y, layer.width - x - width, height);
    const side = 2 * Math.max(layer.width, layer.height);
    Object.assign(this._mask, { x: x + width / 2, y: y + height / 2, width: side, height: side });
    if (top.parent) return;
    for (const part of [this._mask, ...this._parts]) layer.addChild(part);
    this.offerSkip(owner, skipAfter);
  }

  /** The skip button stands below the row of this control, never on it or its neighbours. */
  spare(target: Rect): void {
    this._target = target;
    this._placeSkip();
  }

  /** After that many ms. */
  offerSkip(owner: ShadeOwner, delay: number): void {
    this._owner = owner;
    timer.clear(this, this.showSkipBtn);
    if (delay > 0) timer.once(delay, this, this.showSkipBtn);
  }

  showSkipBtn(): void {
    this._skip ??= this._makeSkip();
    OrvRender.myTips.addChild(this._skip);
    this._placeSkip();
    timer.once(autoSkinTimes, this, this._quitByTime);
  }

  /** Takes all of it away. */
  checkRemoveShield(): void {
    this._owner = null;
    this._target = null;
    for (const part of [this._mask, ...this._parts, this._skip]) part?.removeSelf();
    timer.clearAll(this);
  }

  private _placeSkip(): void {
    if (!this._skip?.parent) return;
    const { height, top } = SKIP_PLACE;
    const { y = 0, height: high = 0 } = this._target ?? {};
    const isFree = y + high <= top || y >= top + height;
    this._skip.top = isFree ? top : y + high + GAP;
  }

  /** Whether it is only the skip button that lies there. */
  isSkip(node: Sprite | null): boolean {
    return node !== null && node === this._skip;
  }

  quitClick(): void {
    this._owner?.quit(true);
  }

  /** A gift that shines below is taken; other taps are the step's. */
  shieldClick({ stageX, stageY }: PointerInput): void {
    this._letThrough(true);
    const gift = giftAt(stageX, stageY);
    this._letThrough(false);
    if (gift) gift.click();
    else this._owner?.shieldClick();
  }

  private _letThrough(on: boolean): void {
    for (const part of this._parts) part.mouseEnabled = !on;
  }

  private _quitByTime(): void {
    this._owner?.quit(false);
  }

  private renderShieldPart(part: Sprite, x: number, y: number, width: number, height: number): void {
    Object.assign(part, { x, y, width: Math.max(0, width), height: Math.max(0, height) });
  }

  private _makePart(): Sprite {
    const part = new Sprite();
    Object.assign(part, { mouseEnabled: true, alpha: 0 });
    part.on('click', this, this.shieldClick);
    return part;
  }

  private _makeSkip(): ScaleButton {
    const look = { ...SKIP_PLACE, skin: codeSkin('sbtn_tiaoguo.png'), anchorX: 0.5, anchorY: 0.5 };
    const words = { label: StrTools.getLocalText(SKIP), labelSize: 22, labelColors: '#EDEEF0' };
    const button = create(ScaleButton, { ...look, ...words });
    button.on('click', this, this.quitClick);
    return button;
  }
}

const codeSkin = (file: string): string => ResUrls.getMe().getFullResUrl('uiOvCode', file) ?? '';

/** Night with a round light in its middle. Taps go through: the parts of the shield take them. */
function makeMask(): Picture {
  const skin = codeSkin('img_zhezhao.png');
  const look = { skin, sizeGrid: '66,69,81,81', inverseSizeGrid: true, anchorX: 0.5, anchorY: 0.5, alpha: 0.7 };
  return Object.assign(new Picture(), { ...look, mouseEnabled: false });
}
