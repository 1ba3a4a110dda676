import type { Sprite } from '#engine';
import { captureScreen, Ease, loader, Picture, stage, Tween, timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { single } from '#src/kelto/framework/single';
import { Panels } from './Panels';

/** Ms in which the two cross. */
const CROSS = 350;
/** How near it comes while it waits. */
const NEARER = 1.05;
/** Ms in which it does. */
const APPROACH = 1600;
/** Whoever has come nearer goes through it: so large it becomes. */
const THROUGH = 1.5;
/** Ms in which it does. */
const PASS = 260;
/** Ms between two looks at what still loads. */
const LOOK = 50;
const LIMIT = 20_000;

/** The picture of what the player saw last. It covers a view that is not complete yet, and takes the taps. */
export class OldView {
  private readonly _picture = new Picture();
  /** What shows above it, with the place where that belongs. */
  private _carried: { readonly node: Sprite; readonly parent: Sprite; readonly index: number } | null = null;

  static getMe(): OldView {
    return single(OldView);
  }

  get shows(): boolean {
    return this._picture.parent !== null;
  }

  /**
   * Takes the picture, unless one is up already. After `limit` ms it goes by itself, once no panel is waited for. What lies
   * above all panels is only in it where that is about to go, too.
   */
  keep(limit = LIMIT, hasAll = false): void {
    const { _picture } = this;
    const isUp = this.shows && _picture.alpha === 1;
    if (!isUp) this.drop();
    timer.clear(this, this._look);
    timer.once(limit, this, this._expire);
    if (isUp) return;
    // What lies above it goes on by itself.
    const texture = captureScreen(hasAll ? undefined : OrvRender.myTips);
    if (!texture) return;
    // Where no frame comes before it goes, nobody else would free it.
    texture.retain();
    const { width, height } = stage;
    Object.assign(_picture, { texture, width, height, x: width / 2, y: height / 2, anchorX: 0.5, anchorY: 0.5 });
    Object.assign(_picture, { alpha: 1, scaleX: 1, scaleY: 1, mouseEnabled: true });
    stage.addChildAt(_picture, stage.children.indexOf(OrvRender.myTips));
  }

  /** Shows this above the picture until that is gone. */
  carry(node: Sprite): void {
    const { parent } = node;
    if (!this.shows || !parent || this._carried) return;
    this._carried = { node, parent, index: parent.children.indexOf(node) };
    OrvRender.myTips.addChildAt(node, 0);
  }

  /** Something is about to follow. */
  approach(): void {
    const { _picture } = this;
    if (this.shows) Tween.to(_picture, { scaleX: NEARER, scaleY: NEARER }, APPROACH, { ease: Ease.sineInOut });
  }

  /** As soon as nothing is missing on the screen. */
  crossWhenLoaded(): void {
    timer.loop(LOOK, this, this._look);
  }

  /** The new view is complete. */
  cross(): void {
    timer.clearAll(this);
    if (!this.shows) return;
    this._putBack();
    const { _picture } = this;
    const isNearer = _picture.scaleX > 1;
    const [scale, ms] = isNearer ? [THROUGH, PASS] : [1, CROSS];
    _picture.mouseEnabled = false;
    Tween.clearAll(_picture);
    Tween.to(_picture, { alpha: 0, scaleX: scale, scaleY: scale }, ms, { complete: () => this.drop() });
  }

  drop(): void {
    timer.clearAll(this);
    this._putBack();
    Tween.clearAll(this._picture);
    this._picture.removeSelf();
    this._picture.texture?.release();
    this._picture.texture = null;
  }

  /** Below it there is nothing until the panel has come. */
  private _expire(): void {
    if (single(Panels).awaited.size) timer.once(LOOK, this, this._expire);
    else this.cross();
  }

  private _look(): void {
    if (!loader.lacksPictures) this.cross();
  }

  private _putBack(): void {
    const carried = this._carried;
    this._carried = null;
    if (carried && !carried.node.destroyed) carried.parent.addChildAt(carried.node, carried.index);
  }
}
