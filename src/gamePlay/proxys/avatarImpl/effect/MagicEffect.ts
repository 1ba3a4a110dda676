/*
 * Loops the "start" motion of a template at its point. When it ends, showDeadEffect adds a burst
 * of its own to the ground layer, which does not hang on this effect.
 */
import { AvatarScene } from '../AvatarScene';
import { EffectAnimation } from '../animation/EffectAnimation';
import type { RoleData } from '../role/ActorBase';
import { EffectManager } from './EffectManager';

/** Magic that lies on the ground, and may burst in the end. */
export class MagicEffect extends EffectAnimation {
  private _deadEffectId = 0;

  init({ templateInfo, point }: RoleData): void {
    this._deadEffectId = templateInfo?.deadEffectID ?? 0;
    this.changeSkin(`${templateInfo?.modelId ?? ''}`, 'start');
    this.play(0, true);
    if (point) Object.assign(this, { x: point.x, y: point.y });
  }

  /**
   * Call it while this effect still has its place, which the burst copies. An id of 0 means no
   * burst.
   */
  showDeadEffect(): void {
    if (!this._deadEffectId) return;
    const burst = AvatarScene.getMe().groundMagicLayer.addChild(
      EffectManager.getEffect(`${this._deadEffectId}`, 'bomb'),
    );
    Object.assign(burst, { x: this.x, y: this.y });
  }
}
