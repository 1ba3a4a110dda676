/*
 * Plays a skeleton effect whose pivot, pace and blending come from the table row for its id and
 * motion. A new id or motion looks the row up again, while the base class loads and plays. The id
 * has to come first, as motions asked for without one are dropped.
 */
import { timer } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { EffectConfigTpl } from './EffectConfigTpl';
import { SkAnimation } from './SkAnimation';

/** An effect. One that plays once takes itself away when it ends. */
export class SkEffect extends SkAnimation {
  onceEff = true;
  private _cfgTpl: EffectConfigTpl | null = null;

  get url(): string | null {
    const { resID, miniGameSign } = this;
    return resID ? ResUrls.getMe().getFullResUrl('effect', resID, `${resID}.sk`, miniGameSign) : null;
  }

  override set resID(value: string) {
    const before = this.resID;
    super.resID = value;
    if (this.resID === before) return;
    // updateMotionCfg only ever switches to 'add', so without this an additive effect would pass
    // its blending on to the next id.
    this.blendMode = 'normal';
    this.updateMotionCfg();
  }

  /** What the tables say of its motion. */
  get cfgTpl(): EffectConfigTpl | null {
    return this._cfgTpl;
  }

  override changeMotion(motion: string, loop: boolean, force = false): void {
    if (!this.resID) return;
    // Before super, which may play at once and takes its rate from circleT.
    this.updateMotionCfg(motion);
    super.changeMotion(motion, loop, force);
  }

  updateMotionCfg(motion = this.motion): void {
    this._cfgTpl = EffectConfigTpl.find(this.resID, motion);
    if (!this._cfgTpl) return;
    const { pivotX, pivotY, cycleTime, addBlend } = this._cfgTpl;
    this.pivotX = pivotX;
    this.pivotY = pivotY;
    this.circleT = cycleTime;
    if (addBlend) this.blendMode = 'add';
  }

  protected override motionComplete(): void {
    super.motionComplete();
    // Later, as who hears of the end may still want it.
    if (!this.loop && this.onceEff) timer.callLater(this, this._disposeOnce);
  }

  private _disposeOnce(): void {
    // A listener may have started another motion by now; playing it clears motionFinished, and the
    // effect stays.
    if (this.motionFinished && this.onceEff) this.dispose();
  }
}
