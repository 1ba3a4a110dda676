/*
 * Starts at the actor's hit point and steps towards the goal with each move, turning to face it.
 * Subclasses give the speed and the goal, which is asked for anew each time and so may move or
 * vanish.
 */
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MapUtil } from '../../mapImpl/MapUtil';
import type { ActorBase } from '../role/ActorBase';
import { flyStep } from './flyStep';
import { MovableEffect } from './MovableEffect';

/** Flies from an actor to its goal, and ends there. */
export abstract class FlyingEffect extends MovableEffect {
  /** Cells in a second. */
  protected abstract readonly speed: number;
  protected readonly turned: number = 0;

  /**
   * Must not read speed or goal: fields of a subclass are set only after this returns.
   */
  constructor({ x, y, beatenAnchorX, beatenAnchorY }: ActorBase, mainId: string, motionId: string) {
    super();
    this.changeSkin(mainId, motionId);
    this.play(0, true);
    this.x = x + beatenAnchorX;
    this.y = y + beatenAnchorY;
  }

  /** Null when it is gone. */
  protected abstract get goal(): Place | null;

  override move(elapsed: number): void {
    const { goal } = this;
    const { gwidth, gheight } = MapUtil.curCfg;
    // At speed 10, 50 ms make half a cell, in width and height alike.
    const cells = (this.speed * elapsed) / 1000;
    const isThere = !goal || (goal.x === this.x && goal.y === this.y);
    if (!isThere) {
      this.rotation = MyMath.getAngleByTwoPoint(this, goal) + this.turned;
      Object.assign(this, flyStep(this, goal, gwidth * cells, gheight * cells));
    }
    // Looks again after the step, so it ends in the same move in which it arrives.
    if (isThere || (goal.x === this.x && goal.y === this.y)) this.dispose();
  }
}
