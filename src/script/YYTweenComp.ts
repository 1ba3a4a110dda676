import type { Sprite } from '#engine';
import { Component, Tween } from '#engine';
import { YYTween } from '../game/orv/render/sysTools/utils/YYTween';

type Place = Pick<Sprite, 'x' | 'y' | 'width' | 'height' | 'scaleX' | 'scaleY' | 'alpha'>;

/** Moves its node to these values and back, again and again. NaN leaves a value as it is. */
export class YYTweenComp extends Component {
  _x = Number.NaN;
  _y = Number.NaN;
  /** From where the scene has it: these count before `_x` and `_y`. */
  _offsetX = Number.NaN;
  _offsetY = Number.NaN;
  _width = Number.NaN;
  _height = Number.NaN;
  _scaleX = Number.NaN;
  _scaleY = Number.NaN;
  _alpha = Number.NaN;
  _autoPlay = true;
  /** Ms of each way. */
  _duration = 500;
  private _rest: Place | null = null;

  exe(): void {
    const { owner, _width: width, _height: height, _scaleX: scaleX, _scaleY: scaleY, _alpha: alpha } = this;
    this._rest ??= placeOf(owner);
    const rest = this._rest;
    const offset = { x: rest.x + this._offsetX, y: rest.y + this._offsetY };
    const goals = onlySet({ ...offset, width, height, scaleX, scaleY, alpha });
    Tween.clearAll(owner);
    for (const name of Object.keys(goals) as (keyof Place)[]) owner[name] = rest[name];
    YYTween.to(owner, { ...onlySet({ x: this._x, y: this._y }), ...goals }, this._duration);
  }

  protected override onAwake(): void {
    this._rest ??= placeOf(this.owner);
  }

  protected override onEnable(): void {
    if (this._autoPlay) this.exe();
  }

  protected override onDisable(): void {
    Tween.clearAll(this.owner);
  }
}

const placeOf = ({ x, y, width, height, scaleX, scaleY, alpha }: Sprite): Place => {
  return { x, y, width, height, scaleX, scaleY, alpha };
};

const onlySet = (values: Partial<Place>): Partial<Place> =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => !Number.isNaN(value)));
