import type { Tweened, TweenProps } from '#engine';
import { Ease, Sprite, stage, Tween, timer } from '#engine';
import { IconApe, UITools } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { single } from '#src/kelto/framework/single';
import { BeautySpeakPanel } from './BeautySpeakPanel';

/** Ms: the flight and each movement of the hand. */
const MOVE = 500;
/** Of the hand while it is lifted. */
const LIFTED = 1.1;
/** How far it then lies from the target, and with it how far it reaches, in its own sizes. */
const AWAY = 0.5;
const REACH = AWAY + LIFTED;
const RING_SMALL = 0.3;
const RING_GROWN = 1.25;
const RING_LARGEST = 2;

/** Flies to a control and taps it, again and again, wherever the control goes. */
export class LittleFairy extends Sprite {
  private readonly _ring = this.addChild(new IconApe('img_guangquan.png', true));
  private readonly _hand = this.addChild(new IconApe('img_finger.png', true));
  private _target: Sprite | null = null;
  private _offset = { x: 0, y: 0 };
  private _grown = RING_GROWN;
  private _rests = false;

  constructor() {
    super();
    Object.assign(this._ring, { anchorX: 0.5, anchorY: 0.5 });
    this.mouseEnabled = false;
  }

  static getMe(): LittleFairy {
    return single(LittleFairy);
  }

  /** It has waited long. */
  get rests(): boolean {
    return this._rests;
  }
  takeRest(): void {
    this._rests = true;
  }

  /** Points at the target's centre plus the offset. Whoever knows what to tap needn't wait for it. */
  hilightTarget(attachObj: Sprite, target: Sprite, offX: number, offY: number): void {
    this._grown = RING_GROWN;
    this._flyTo(attachObj, target, offX, offY);
  }

  /** The same with a ring as large as the target, while the player can go on. */
  hilightTarget2(attachObj: Sprite, target: Sprite, offX: number, offY: number): void {
    this._grown = Math.min(RING_LARGEST, target.width / (this._ring.width || target.width));
    this._flyTo(attachObj, target, offX, offY);
  }

  fly2NSpeak(attachObj: Sprite & { readonly rootBox?: Sprite }, target: Sprite): void {
    if (!target.onStage) return;
    this._rests = false;
    this.hilightTarget(attachObj.rootBox ?? attachObj, target, 0, 0);
  }

  fly2CenterNSpeak(words: string): void {
    this._rests = false;
    BeautySpeakPanel.getMe().speak(words);
  }

  hide(): void {
    this.stopHilightTarget();
  }

  stopHilightTarget(): void {
    timer.clear(this, this._follow);
    this._target = null;
    this.removeSelf();
    this._stop();
  }

  private _flyTo(attachObj: Sprite, target: Sprite, x: number, y: number): void {
    if (!target.onStage) return;
    this._rests = false;
    if (this.onStage) UITools.changeLayer(this, attachObj);
    else {
      const { myStage } = OrvRender;
      UITools.localToLocal(myStage, attachObj, this, myStage.width / 2, myStage.height / 2);
      attachObj.addChild(this);
    }
    this._target = target;
    this._offset = { x, y };
    timer.clear(this, this._follow);
    this._stop();
    this._ring.alpha = 0;
    this._ring.scaleX = this._ring.scaleY = 1;
    Object.assign(this._hand, this._released);
    const { x: toX, y: toY } = this._place;
    Tween.to(this, { x: toX, y: toY }, MOVE, { ease: Ease.circOut, complete: () => this._arrived() });
  }

  private _arrived(): void {
    timer.frameLoop(1, this, this._follow);
    this._press();
  }

  private _follow(): void {
    if (this._target?.onStage) Object.assign(this, this._place);
  }

  /** Where it points, in its parent. */
  private get _place(): { x: number; y: number } {
    const { width, height } = this._target!;
    const { x, y } = this._offset;
    return this._target!.localToLocal(Math.floor(width / 2) + x, Math.floor(height / 2) + y, this.parent!);
  }

  private _press(): void {
    const { x: scaleX, y: scaleY } = this._side;
    tween(this._hand, { x: 0, y: 0, scaleX, scaleY }, MOVE, { complete: () => this._release() });
  }

  private _release(): void {
    const { _grown: scale, _ring } = this;
    Object.assign(_ring, { alpha: 1, scaleX: RING_SMALL, scaleY: RING_SMALL });
    tween(_ring, { scaleX: scale, scaleY: scale }, 300, { ease: Ease.circInOut });
    tween(_ring, { alpha: 0 }, 200, { ease: Ease.circInOut, delay: 300 });
    tween(this._hand, this._released, MOVE, { complete: () => this._press() });
  }

  /** The fingertip is the picture's upper left corner. */
  private get _released() {
    const { width, height } = this._hand;
    const { x, y } = this._side;
    return { x: x * width * AWAY, y: y * height * AWAY, scaleX: x * LIFTED, scaleY: y * LIFTED };
  }

  /** How much the hand takes above a target whose middle is there: at the foot of the screen it comes from above. */
  above(y: number): number {
    const { height } = this._hand;
    return y + REACH * height > stage.height ? REACH * height : 0;
  }

  /** The hand comes from the right and from below, at those edges of the game from the other side: 1 or -1. */
  private get _side(): { x: number; y: number } {
    const { width, height } = this._hand;
    const target = this._target!;
    const { x, y } = target.localToGlobal(target.width / 2 + this._offset.x, target.height / 2 + this._offset.y);
    const right = (stage.width + stage.designWidth) / 2;
    return { x: x + REACH * width > right ? -1 : 1, y: y + REACH * height > stage.height ? -1 : 1 };
  }

  private _stop(): void {
    for (const part of [this, this._ring, this._hand]) Tween.clearAll(part);
  }
}

const tween: <K extends string>(
  target: Tweened<K>,
  props: TweenProps<K>,
  ms: number,
  options: Parameters<typeof Tween.to>[3],
) => void = (target, props, ms, options) => void Tween.to(target, props, ms, options);
