import { DollUnit } from './DollUnit';
import { EffectConfigTpl } from './EffectConfigTpl';

/** The aura of a figure: a part of it, but measured like an effect. */
export class WarbeamEff extends DollUnit {
  override set resID(value: string) {
    if (value === this.resID) return;
    super.resID = value;
    this.updateMotionCfg(this.motion);
  }

  override changeMotion(motion: string, loop: boolean, force = false): void {
    if (motion !== this.motion) this.updateMotionCfg(motion);
    super.changeMotion(motion, loop, force);
  }

  updateMotionCfg(motion: string): void {
    const row = EffectConfigTpl.find(this.resID, motion);
    if (!row) return;
    this.pivotX = row.pivotX;
    this.pivotY = row.pivotY;
    this.circleT = row.cycleTime;
  }
}
