/*
 * Takes the actor's own x and y, without its parent's shift by beatenAnchorY.
 */
import type { ActorBase } from '../role/ActorBase';
import { RoleBeatenEffect } from './RoleBeatenEffect';

/** Bursts at an actor's feet. */
export class ExplodeEffect extends RoleBeatenEffect {
  protected override place({ x, y }: ActorBase): void {
    this.x = x;
    this.y = y;
  }
}
