/*
 * Moves and scales the hero's stage and decides which nodes of the wardrobe are seen. The state
 * behind it is the view, the choice between picture and figure, and the look last shown. A change
 * of view or figure ends in _render, which works out the visibilities anew, while buttons, slider,
 * pinch and portrait all pass through _setScale and so share one range. The portrait needs a look,
 * so show has to come before it. The way back from both other views is leave.
 */
import type { PointerInput } from '#engine';
import type { SkEffect } from '#game';
import { CardCamp, ModelBox, ResGetTools } from '#game';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import type { yingxiongpifuUI } from '#views';
import type { SkinEntry } from './Skins';

/** A finger within this moves the hero. */
const AREA = { left: 100, right: 600, top: 200, bottom: 700 };
/**
 * Scale 1 is the plain size, 6 gives 1 + 5 * 0.1 = 1.5 and the highest, 20, gives 2.9.
 */
const STEP = 0.1;
/** The portrait stands this much lower. */
const LOWER = 420;
/** Its size on the scale. */
const PORTRAIT = 6;

type View = 'plain' | 'portrait' | 'observed';

/** The chosen look before the moon: as a picture or as the figure that fights. It can be moved, enlarged and seen alone. */
export class SkinStage {
  static readonly SCALE_MAX = 20;
  /**
   * The place the scene gave the stage, kept because dragging and the portrait move it.
   */
  private readonly _x: number;
  private readonly _y: number;
  private _view: View = 'plain';
  private _showsModel = false;
  private _look: SkinEntry | null = null;
  private _effect: SkEffect | null = null;
  private _scale = 1;
  /**
   * From the finger to the stage's origin, not the finger's own place.
   */
  private _drag: { readonly x: number; readonly y: number } | null = null;
  private _pinch: { readonly distance: number; readonly scale: number } | null = null;

  constructor(private readonly _ui: yingxiongpifuUI) {
    const { boxStage, btnAdd, btnRed, sliderScale } = _ui;
    this._x = boxStage.x;
    this._y = boxStage.y;
    sliderScale.max = SkinStage.SCALE_MAX;
    btnAdd.on('click', this, () => this._setScale(this._scale + 1));
    btnRed.on('click', this, () => this._setScale(this._scale - 1));
    sliderScale.on('change', this, () => this._setScale(sliderScale.value));
    _ui.on('mousedown', this, this._hold);
    _ui.on('mousemove', this, this._follow);
    _ui.on('mouseup', this, this._release);
    // A finger that slides out ends the drag too, or the hero would stick to it on its return.
    _ui.on('mouseout', this, this._release);
  }

  show(look: SkinEntry): void {
    // Only tpl and card are compared, because entries are built anew on each update. A new level
    // or time must not throw away how the player has moved and sized the hero.
    if (look.tpl === this._look?.tpl && look.card === this._look?.card) return;
    this._look = look;
    const { _ui } = this;
    // One number names both the tall picture and the model, so the two are always set together.
    const model = look.tpl?.modelUI ?? look.card.Tpl.uiModel;
    _ui.imgHero.resID = `tall_${model}.webp`;
    _ui.boxFigure.getComponent(ModelBox).show(model);
    this._centre();
  }

  rest(): void {
    this.leave();
    // Forgetting the look makes the next show draw and centre again, even for the same skin.
    this._look = null;
    this._drag = this._pinch = null;
  }

  /** Between the picture and the figure. */
  toggleModel(): void {
    this._showsModel = !this._showsModel;
    this._render();
  }
  observe(): void {
    this._view = 'observed';
    this._render();
  }

  /** The portrait alone, with the art of its name. */
  openPortrait(): void {
    const { _look: look, _ui } = this;
    if (!look || GameArgs.args.lh) return;
    this._view = 'portrait';
    // Places 0, 1, 2 and 5 of iconEff are read: the effect, its x and y, and a mark that turns it
    // off.
    const [effect, x = 0, y = 0, , , isStill] = look.tpl?.iconEff ?? [];
    const [name = '', ground = CardCamp.getBgRes(look.card.Camp)] = look.tpl?.iconName ?? [];
    // The former effect has to go before its only reference is overwritten.
    this._effect?.destroy();
    // A hero's own look has no iconEff; effect is then undefined, Number gives NaN, and none is
    // played.
    this._effect =
      Number(effect) && !Number(isStill) ? ResGetTools.playSkEffect(_ui.boxModel, effect, 'texiao', true) : null;
    if (this._effect) Object.assign(this._effect, { x: Number(x), y: Number(y) });
    _ui.imgLhBg.skin = ResUrls.getMe().getFullResUrl('uiCommon', ground) ?? '';
    if (name) _ui.cardLhName.resID = `${name}.png`;
    // This sets the place outright, so an earlier drag does not shift the portrait.
    Object.assign(_ui.boxStage, { x: this._x, y: this._y + LOWER });
    this._setScale(PORTRAIT);
    this._render();
  }

  /** Back to the wardrobe; false when it is there. */
  leave(): boolean {
    if (this._view === 'plain') return false;
    // The view changes before _render, which reads it.
    this._view = 'plain';
    this._effect?.destroy();
    this._effect = null;
    this._centre();
    this._render();
    return true;
  }

  private _centre(): void {
    this._setScale(1);
    Object.assign(this._ui.boxStage, { x: this._x, y: this._y });
  }

  private _render(): void {
    const { _showsModel, _ui, _view } = this;
    const isPlain = _view === 'plain';
    for (const node of [_ui.boxOper, _ui.btnClose, _ui.bntSwitch]) node.visible = isPlain;
    _ui.boxModel.visible = _ui.lh.visible = _view === 'portrait';
    // Skins have their name as a picture.
    _ui.cardLhName.visible = _view === 'portrait' && !!this._look?.tpl;
    // A hero's own look has no picture of its name, so the plain label stays in the portrait.
    _ui.labNameSkin.visible = _view !== 'observed' && !_ui.cardLhName.visible;
    _ui.boxLook.visible = !isPlain;
    _ui.boxScale.visible = _view === 'observed';
    _ui.boxFigure.visible = _showsModel && _view !== 'portrait';
    // Picture and figure exclude each other. The portrait shows the picture even when the figure
    // is chosen, and the choice holds for the way back.
    _ui.imgHero.visible = !_ui.boxFigure.visible;
  }

  private _setScale(scale: number): void {
    const { boxStage, sliderScale } = this._ui;
    this._scale = Math.min(SkinStage.SCALE_MAX, Math.max(1, scale));
    // A pinch gives fractions, the slider gets whole numbers. It is written only when it differs,
    // so that a move of the slider itself does not write it again.
    if (sliderScale.value !== Math.round(this._scale)) sliderScale.value = Math.round(this._scale);
    boxStage.scaleX = boxStage.scaleY = 1 + (this._scale - 1) * STEP;
  }

  private _hold({ stageX: x, stageY: y, touches }: PointerInput): void {
    if (touches.length > 1) this._pinch = { distance: distanceOf(touches), scale: this._scale };
    else if (x > AREA.left && x < AREA.right && y > AREA.top && y < AREA.bottom) {
      const { boxStage } = this._ui;
      // With the stage at 375 and the finger at 300 the offset is 75; a move to 320 puts the stage
      // at 395, so it does not jump to the finger.
      this._drag = { x: boxStage.x - x, y: boxStage.y - y };
    }
  }

  private _follow({ stageX, stageY, touches }: PointerInput): void {
    const { _drag, _pinch } = this;
    // The fingers' ratio is turned into steps: from 100 apart to 150 is half as much again, 0.5 /
    // 0.1 = 5, so scale 1 becomes 6, drawn at 1.5. A drag begun by the first finger waits while
    // two are down.
    if (_pinch && touches.length > 1) this._setScale(_pinch.scale + (distanceOf(touches) / _pinch.distance - 1) / STEP);
    else if (_drag) Object.assign(this._ui.boxStage, { x: _drag.x + stageX, y: _drag.y + stageY });
  }

  private _release(): void {
    this._drag = this._pinch = null;
  }
}

/**
 * At least 1, since the first distance becomes a divisor.
 */
const distanceOf = ([a, b]: PointerInput['touches']): number =>
  Math.max(1, Math.hypot(a.stageX - b.stageX, a.stageY - b.stageY));
