import { EffectAnimation } from '../animation/EffectAnimation';

interface EffectRecord {
  readonly mainId: string | number;
  readonly motionId: string | number;
  readonly cycleTime?: number;
  /** It loops. */
  readonly repeat?: boolean;
}

/** Makes effects of single pictures. */
export class EffectManager {
  /** Plays already. */
  static getEffect(mainId: string, motion: string, loop = false, cycleTime = 0): EffectAnimation {
    const effect = new EffectAnimation();
    effect.changeSkin(mainId, motion);
    if (cycleTime) effect.cycleTime = cycleTime;
    effect.play(0, loop);
    return effect;
  }

  /** The same for those who have it as one record. */
  static getEffectObj({ mainId, motionId, cycleTime, repeat }: EffectRecord): EffectAnimation {
    return EffectManager.getEffect(`${mainId}`, `${motionId}`, repeat, cycleTime);
  }
}
