/*
 * Reads the target's place at each move, so the flight bends after an actor that walks. When the
 * target has lost its parent the goal is null, and FlyingEffect ends.
 */
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import type { ActorBase } from '../role/ActorBase';
import { FlyingEffect } from './FlyingEffect';

/** Flies from one actor to another, wherever that goes. */
export class RoleToRoleEffect extends FlyingEffect {
  protected override readonly speed = 10;

  constructor(
    role: ActorBase,
    private readonly _target: ActorBase,
    mainId: string,
    motionId: string,
  ) {
    super(role, mainId, motionId);
  }

  protected override get goal(): Place | null {
    const { x, y, parent, beatenAnchorX, beatenAnchorY } = this._target;
    return parent && { x: x + beatenAnchorX, y: y + beatenAnchorY };
  }
}
