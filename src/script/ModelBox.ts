import { Component } from '#engine';
import { DollUnit } from '../gamePlay/proxys/avatarImpl/animation/DollUnit';

/** A figure that stands on its node's pivot. */
export class ModelBox extends Component {
  modelID = '';
  flip = false;
  private _unit: DollUnit | null = null;

  show(modelID: string | number, motion = 'idle'): void {
    const { owner } = this;
    this._unit ??= owner.addChild(new DollUnit());
    this._unit.x = owner.pivotX;
    this._unit.y = owner.pivotY;
    this._unit.scaleX = this.flip ? -1 : 1;
    this._unit.resID = `${modelID ?? ''}`;
    this._unit.changeMotion(motion, true, true);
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

  protected override onAwake(): void {
    // Whoever opened the scene may have chosen one already.
    if (!this._unit) this.show(this.modelID);
  }

  protected override onDestroy(): void {
    this._unit?.destroy();
  }
}
