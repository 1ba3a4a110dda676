/*
 * Turns the dash effect towards the target at once, then lets timers drop fading steps of the way
 * behind it. Place and angle are taken once at the start, so the images stay on one line even if
 * the caster moves meanwhile.
 */
import { timer } from '#engine';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { AvatarScene } from '../AvatarScene';
import type { ActorBase } from '../role/ActorBase';
import { IllusionRoleEffect } from './IllusionRoleEffect';
import { RoleBaseEffect } from './RoleBaseEffect';

/** A dash to the target: three images of the caster stay behind on the way. */
export function playDash(srcRole: ActorBase, tarRole: ActorBase | null, mainId: string, motionId: string): void {
  if (!tarRole) return;
  const scene = AvatarScene.getMe();
  const { x, y } = srcRole;
  const angle = MyMath.getRadianByTwoPoint(srcRole, tarRole);
  const effect = scene.addSkillEffect(new RoleBaseEffect(srcRole, mainId, motionId, false));
  effect.rotation = (angle * 180) / Math.PI;
  effect.y += srcRole.beatenAnchorY;
  for (const k of [0, 1, 2]) {
    const caller = {
      show(): void {
        if (!srcRole.parent) return;
        // For k = 0, 1, 2 this is 100, 200 and 300 pixels, shown after 5, 35 and 65 ms.
        const far = 100 * (k + 1);
        const image = scene.roleLayer.addChildAt(new IllusionRoleEffect(srcRole), 0);
        Object.assign(image, { x: x + far * Math.cos(angle), y: y + far * Math.sin(angle) });
      },
    };
    timer.once(30 * k + 5, caller, caller.show);
  }
}
