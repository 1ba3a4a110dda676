/*
 * Gives FlyingEffect a goal that stays put, at twice the speed of RoleToRoleEffect. A null point
 * ends the flight at its first move.
 */
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import type { ActorBase } from '../role/ActorBase';
import { FlyingEffect } from './FlyingEffect';

/** Flies from an actor to a place. */
export class RoleToPointEffect extends FlyingEffect {
  protected override readonly speed = 20;

  constructor(
    role: ActorBase,
    private readonly _point: Place | null,
    mainId: string,
    motionId: string,
  ) {
    super(role, mainId, motionId);
  }

  protected override get goal(): Place | null {
    return this._point;
  }
}
