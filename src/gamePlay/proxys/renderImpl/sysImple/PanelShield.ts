import type { Sprite, View } from '#engine';
import { Picture, stage, Tween } from '#engine';
import { motion } from '#src/game/orv/render/motion';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { settle } from '#src/game/orv/render/settle';
import { ResLoader } from '#src/game/resource/loader/ResLoader';

const HINT_GAP = 14;
const HINT = { width: 240, height: 46 };

/** Darkens what lies under the topmost panel and takes the taps; a hint below the panel says that one closes it. */
export class PanelShield {
  private readonly _uiShield = new Picture();
  private readonly _closeTip = new Picture();
  private _hinted: Sprite | null = null;
  /** The panel that it lies under. */
  private _under: View | null = null;
  /** It shows also without a panel. */
  private _isForced = false;

  constructor(onClick: () => void) {
    this._uiShield.skin = 'ui/kit/shield.png';
    this._uiShield.sizeGrid = '15,15,15,15';
    this._uiShield.on('click', this, onClick);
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
    this._uiShield.zOrder = OrvRender.myFloat.children.at(-1)?.zOrder ?? 0;
    OrvRender.myFloat.addChild(this._uiShield);
  }

  /** Right below this panel. */
  putUnder(panel: View, alpha: number, y: number): void {
    const layer = panel.parent!;
    if (panel !== this._under || !this._uiShield.onStage) settle(this._uiShield, 1, 0);
    this._under = panel;
    this._show(alpha < 0 ? 1 : alpha, y);
    this._uiShield.zOrder = panel.zOrder;
    this._uiShield.removeSelf();
    layer.addChildAt(this._uiShield, layer.children.indexOf(panel));
  }

  /** The topmost panel closes: what was dark lights up softly. */
  lift(panel: View): void {
    const { alpha, parent, sizeGrid, skin, visible, width, x, y, height } = this._uiShield;
    if (!visible || !parent || panel !== this._under || panel !== parent.children.at(-1)) return;
    const dark = new Picture();
    Object.assign(dark, { alpha, sizeGrid, skin, width, x, y, height });
    stage.addChildAt(dark, stage.children.indexOf(OrvRender.myTips));
    Tween.to(dark, { alpha: 0 }, motion.tip.closeTime, { complete: () => dark.destroy() });
  }

  remove(): void {
    this._uiShield.removeSelf();
  }

  /** Null hides the hint. A cross says the same. */
  hintBelow(panel: Sprite | null): void {
    const { _closeTip, _uiShield } = this;
    this._hinted?.off('resize', this, this._placeHint);
    this._hinted = null;
    const { btnClose }: { readonly btnClose?: Sprite } = panel?.nodes ?? {};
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
    Object.assign(this._uiShield, { alpha, y, visible: alpha > 0 });
  }

  private _fit(): void {
    this._uiShield.width = stage.width;
    this._uiShield.height = stage.height;
    this._uiShield.centerX = 0;
  }
}
