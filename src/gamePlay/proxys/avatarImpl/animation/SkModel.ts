/*
 * Plays a figure's skeleton like an effect, paced by the model's table row, and goes back to a
 * looping idle after a motion that plays once.
 */
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { SkEffect } from './SkEffect';

/** A figure that is used like an effect. It stands again after each motion. */
export class SkModel extends SkEffect {
  override onceEff = false;

  override get url(): string | null {
    const { resID, miniGameSign } = this;
    return resID ? ResUrls.getMe().getFullResUrl('avatar', resID, `${resID}.sk`, miniGameSign) : null;
  }

  override updateMotionCfg(motion = this.motion): void {
    const row = ModelConfigTpl.queryByID(Number(this.resID)) as Readonly<Record<string, number>> | null;
    // A motion without an entry gets 0, its own speed, so the pace of the one before doesn't
    // linger.
    if (row) this.circleT = row[motion] ?? 0;
  }

  protected override motionComplete(): void {
    super.motionComplete();
    if (!this.loop) this.changeMotion('idle', true);
  }
}
