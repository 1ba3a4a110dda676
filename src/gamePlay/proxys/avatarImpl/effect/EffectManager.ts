import { EffectAnimation } from '../animation/EffectAnimation';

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
}
