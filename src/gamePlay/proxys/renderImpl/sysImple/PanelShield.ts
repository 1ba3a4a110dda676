import type { Sprite, View } from '#engine';
import { Picture, stage, Tween } from '#engine';
import { motion } from '#src/game/orv/render/motion';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { settle } from '#src/game/orv/render/settle';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { keepsBars } from './MainBars';
import { isFullScreen } from './panelFlight';

const HINT_GAP = 14;
const HINT = { width: 240, height: 46 };

/** What darkens. */
function makeShade(): Picture {
  const shade = new Picture();
  shade.skin = 'ui/kit/shield.png';
  shade.sizeGrid = '15,15,15,15';
  return shade;
}

/** Darkens what lies under the topmost panel and takes the taps; a hint below the panel says that one closes it. */
export class PanelShield {
  private readonly _uiShield = makeShade();
  /** Panels and their shield end where the game does: these darken the rest of a wide window. */
  private readonly _sides = [makeShade(), makeShade()];
  private readonly _closeTip = new Picture();
  private _hinted: Sprite | null = null;
  /** The panel that it lies under. */
  private _under: View | null = null;
  /** It shows also without a panel. */
  private _isForced = false;

  constructor(onClick: () => void) {
    for (const shade of [this._uiShield, ...this._sides]) shade.on('click', this, onClick);
    // What lies below may have words of its own.
    Object.assign(this._closeTip, { skin: 'ui/kit/pill.png', sizeGrid: '23,30,23,30', ...HINT });
    this._closeTip.centerX = 0;
    this._closeTip.visible = false;
    const words = new Picture();
    words.skin = ResLoader.getFullResUrl('uiOvBase', 'tx_close.png') ?? '';
    words.centerX = words.centerY = 0;
    this._closeTip.addChild(words);
    this._uiShield.addChild(this._closeTip);
    stage.on('resize', this, this._fit);
    this._fit();
  }

  get isForced(): boolean {
    return this._isForced;
  }

  /** On top of all panels until it is taken back. */
  force(on: boolean): void {
    this._isForced = on;
    if (on) this.cover();
    else this.remove();
  }

  /** On top of the panels that are open now. */
  cover(): void {
    this._show(1, 0);
    this._shadeSides(true);
    this._uiShield.zOrder = OrvRender.myFloat.children.at(-1)?.zOrder ?? 0;
    OrvRender.myFloat.addChild(this._uiShield);
  }

  /** Right below this panel. */
  putUnder(panel: View, alpha: number, y: number): void {
    const layer = panel.parent!;
    this._shadeSides(!isFullScreen(panel) || keepsBars(panel));
    if (panel !== this._under || !this._uiShield.onStage)
      for (const shade of [this._uiShield, ...this._sides]) settle(shade, 1, 0);
    this._under = panel;
    this._show(alpha < 0 ? 1 : alpha, y);
    this._uiShield.zOrder = panel.zOrder;
    this._uiShield.removeSelf();
    layer.addChildAt(this._uiShield, layer.children.indexOf(panel));
  }

  /** The topmost panel closes: what was dark lights up softly. */
  lift(panel: View): void {
    const { alpha, height, parent, visible, width, y } = this._uiShield;
    if (!visible || !parent || panel !== this._under || panel !== parent.children.at(-1)) return;
    const dark = makeShade();
    Object.assign(dark, { alpha, height, width, y });
    stage.addChildAt(dark, stage.children.indexOf(OrvRender.myTips));
    Tween.to(dark, { alpha: 0 }, motion.tip.closeTime, { complete: () => dark.destroy() });
  }

  remove(): void {
    this._uiShield.removeSelf();
    this._shadeSides(false);
  }

  /** Null hides the hint. A cross says the same. */
  hintBelow(panel: Sprite | null): void {
    const { _closeTip, _uiShield } = this;
    this._hinted?.off('resize', this, this._placeHint);
    this._hinted = null;
    // A cross may stand anywhere in the scene.
    const { btnClose } = (panel ?? {}) as { readonly btnClose?: Sprite };
    _closeTip.visible = panel !== null && _uiShield.onStage && !btnClose?.visible;
    if (!_closeTip.visible) return;
    // Dialogs that grow stand in a view as high as the stage, which lets taps through.
    this._hinted = panel!.mouseThrough ? panel!.children[0] : panel!;
    this._hinted.on('resize', this, this._placeHint);
    this._placeHint();
  }

  private _placeHint(): void {
    const { _hinted, _uiShield } = this;
    if (_hinted) this._closeTip.y = _hinted.localToLocal(0, _hinted.height, _uiShield).y + HINT_GAP;
  }

  private _show(alpha: number, y: number): void {
    for (const shade of [this._uiShield, ...this._sides]) Object.assign(shade, { alpha, y, visible: alpha > 0 });
  }

  /** Beside a window, but not beside a panel that fills the game. */
  private _shadeSides(on: boolean): void {
    for (const side of this._sides)
      if (!on) side.removeSelf();
      else if (!side.parent) stage.addChildAt(side, stage.children.indexOf(OrvRender.myFloat));
  }

  private _fit(): void {
    this._uiShield.width = stage.width;
    this._uiShield.height = stage.height;
    this._uiShield.centerX = 0;
    const { designWidth, height, width } = stage;
    const [left, right] = this._sides;
    const from = Math.ceil((width - designWidth) / 2);
    Object.assign(left, { height, width: from });
    Object.assign(right, { height, width: width - designWidth - from, x: from + designWidth });
    // The panel keeps its size on a screen that was turned, but not its place.
    this._placeHint();
  }
}
