/*
 * Keeps orbs by slot and turns them around a centre that trails the actor. It joins MapMoves when
 * it is made, and each move first checks that it still shares a parent with the actor, then shifts
 * the centre and spreads the orbs. It must therefore be added to the actor's parent before the
 * next move, or it disposes of itself.
 */
import { Sprite } from '#engine';
import type { EffectAnimation } from '../animation/EffectAnimation';
import type { Moving } from '../MapMoves';
import { MapMoves } from '../MapMoves';
import { CatchUp } from '../publics/CatchUp';
import type { ActorBase } from '../role/ActorBase';
import { EffectManager } from './EffectManager';

const RADIUS = 30;
/** Degrees in a second. */
const SPEED = 300;

/** Orbs that circle an actor. */
export class BallsEffect extends Sprite implements Moving {
  private readonly _orbs = new Map<number, EffectAnimation>();
  private readonly _way = new CatchUp();
  private _angle = 0;

  constructor(private readonly _role: ActorBase) {
    super();
    Object.assign(this, { x: _role.x, y: _role.y, scaleX: 0.35, scaleY: 0.35 });
    MapMoves.getMe().follow(this);
  }

  /** "0" takes the orb of that slot away. Answers how many there are. */
  updateBall(effectId: string, motion: string, slot: number): number {
    const orb = this._orbs.get(slot);
    if (effectId === '0') {
      orb?.dispose();
      this._orbs.delete(slot);
    } else if (orb) orb.changeSkin(effectId, motion);
    else this._orbs.set(slot, this.addChild(EffectManager.getEffect(effectId, motion, true)));
    return this._orbs.size;
  }

  move(elapsed: number): void {
    const { _role: role } = this;
    if (!role.parent || role.parent !== this.parent) {
      this.dispose();
      return;
    }
    this._way.step(this, { x: role.x - 40, y: role.y - role.bodyHeight + 30 }, elapsed);
    // 100 ms turn it by 30 degrees.
    this._angle = (this._angle % 360) + (SPEED * elapsed) / 1000;
    [...this._orbs.values()].forEach((orb, i, { length }) => {
      // Spread by their order, not by slot number: three orbs stand 120 degrees apart, and the
      // gaps close when one leaves.
      const angle = ((this._angle + (360 / length) * i) * Math.PI) / 180;
      Object.assign(orb, { x: RADIUS * Math.cos(angle), y: RADIUS * Math.sin(angle) });
    });
  }

  dispose(): void {
    // Leaves MapMoves first, so that no move reaches a destroyed sprite.
    MapMoves.getMe().end(this);
    this.destroy();
  }
}
