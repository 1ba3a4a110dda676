import type { ActorBase } from '../role/ActorBase';
import { RoleBaseEffect } from './RoleBaseEffect';

/** Plays where an actor is hit. */
export class RoleBeatenEffect extends RoleBaseEffect {
  protected override place({ x, y, beatenAnchorY }: ActorBase): void {
    this.x = x;
    this.y = y + beatenAnchorY;
  }
}
