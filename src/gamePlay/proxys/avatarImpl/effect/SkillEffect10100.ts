/*
 * Decides by a count for each caster whether a cast becomes a volley, and if so plans its waves by
 * timer. The counts and the time of the last volley are shared through one Volleys object.
 */
import { timer } from '#engine';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { single } from '#src/kelto/framework/single';
import { AvatarScene } from '../AvatarScene';
import type { ActorBase } from '../role/ActorBase';
import { EffectManager } from './EffectManager';

const RAYS = [-30, 0, 30];

class Volleys {
  /** Casts of each caster, in threes. */
  readonly casts = new Map<number, number>();
  /**
   * Lets the very first cast pass the test of 500 ms.
   */
  last = Number.NEGATIVE_INFINITY;
}

/** Each third cast of one skill is a volley. */
export class SkillEffect10100 {
  /** False when the ordinary effect is to be shown. */
  static play(skillId: number, mainId: string, motion: string, srcRole: ActorBase, tarRole: ActorBase | null): boolean {
    const volleys = single(Volleys);
    // The pause holds for all casters, and casts within it are not counted.
    if (skillId !== 10100 || mainId !== '43018' || motion !== 'start' || timer.now - volleys.last < 500) return false;
    // Starts from -1, so the first cast gives 0 and is a volley; the next two give 1 and 2, and
    // the fourth is a volley again.
    const cast = ((volleys.casts.get(srcRole.tmpID) ?? -1) + 1) % 3;
    volleys.casts.set(srcRole.tmpID, cast);
    if (cast) return false;
    volleys.last = timer.now;
    if (tarRole) shoot(srcRole, tarRole);
    return true;
  }
}

/** Three waves along three rays. */
function shoot(srcRole: ActorBase, tarRole: ActorBase): void {
  // Place and angle are fixed now; later waves ignore where the two have gone.
  const { x, y } = srcRole;
  const middle = MyMath.getAngleByTwoPoint(srcRole, tarRole);
  for (const wave of [0, 1, 2]) {
    const caller = {
      show(): void {
        // 130, 220 and 310 pixels from the caster, after 5, 155 and 305 ms.
        const far = 90 * (wave + 1) + 40;
        for (const ray of RAYS) {
          const angle = ((middle + ray) * Math.PI) / 180;
          const effect = AvatarScene.getMe().addSkillEffect(EffectManager.getEffect('215', 'start', false, 800));
          Object.assign(effect, { x: x + far * Math.cos(angle), y: y + far * Math.sin(angle) });
        }
      },
    };
    timer.once(150 * wave + 5, caller, caller.show);
  }
}
