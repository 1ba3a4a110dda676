import { Component, restingSize } from '#engine';
import { DollUnit } from '../gamePlay/proxys/avatarImpl/animation/DollUnit';

/** A figure that stands on its node's pivot. */
export class ModelBox extends Component {
  modelID = '';
  flip = false;
  /** Room above its pivot that the figure fills, whoever it is; 0 keeps its own size. */
  wide = 0;
  high = 0;
  private _unit: DollUnit | null = null;

  show(modelID: string | number, motion = 'idle'): void {
    const { owner } = this;
    this._unit ??= this._addUnit();
    // Heroes that only newer clients know have none.
    this._unit.resID = `${modelID || ''}`;
    this._unit.y = owner.pivotY;
    if (!this.wide) {
      this._unit.x = owner.pivotX;
      this._unit.scaleX = this.flip ? -1 : 1;
    }
    // Whoever is shown again goes on moving.
    this._unit.changeMotion(motion, true);
  }

  get motion(): string {
    return this._unit?.motion ?? '';
  }

  /** Once, then it stands as before. */
  act(motion: string): void {
    const { _unit: unit } = this;
    if (!unit) return;
    unit.changeMotion(motion, false, true);
    unit.once('stopped', this, () => unit.motion === motion && unit.changeMotion('idle', true));
  }

  private _addUnit(): DollUnit {
    const unit = this.owner.addChild(new DollUnit());
    if (this.wide && this.high) unit.on('loaded', this, this._fill);
    return unit;
  }

  private _fill(): void {
    const { _unit: unit, flip, high, owner, wide } = this;
    const file = unit?.template?.file;
    if (!file) return;
    const own = restingSize(file);
    const size = Math.min(wide / (own.right - own.left), high / own.high);
    const turned = flip ? -size : size;
    unit.scaleX = turned;
    unit.scaleY = size;
    unit.x = owner.pivotX - (turned * (own.left + own.right)) / 2;
  }

  protected override onAwake(): void {
    // Whoever opened the scene may have chosen one already.
    if (!this._unit) this.show(this.modelID);
  }

  protected override onDestroy(): void {
    this._unit?.destroy();
  }
}
