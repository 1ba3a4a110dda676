import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MapUtil } from '../../mapImpl/MapUtil';
import type { Moving } from '../MapMoves';
import { MapMoves } from '../MapMoves';
import type { ActorBase } from './ActorBase';
import { MotionCfg } from './MotionCfg';

/** Figures without a motion for walking hop along, so high. */
const HOP = 9;
/** Ms of a hop. */
const HOP_TIME = 260;
/** Ms for a cell, for those of whom it isn't known. */
const PACE = 300;

/** As far as the step goes, but never past the goal. */
const toward = (value: number, goal: number, step: number): number =>
  Math.abs(goal - value) <= step ? goal : value + Math.sign(goal - value) * step;

const isSame = (a: Place, b: Place | null): boolean => a.x === b?.x && a.y === b.y;

/** An actor's way, point by point. */
export class Walk implements Moving {
  /** Ms for a cell. */
  moveSpeed = 0;
  private _path: Place[] = [];
  private _endPoint: Place | null = null;
  /** Ms. */
  private _walked = 0;

  constructor(private readonly _actor: ActorBase) {}

  /** The point that it is walking to. */
  get endPoint(): Place | null {
    return this._endPoint;
  }

  /** Where it will stand in the end. */
  get goal(): Place | null {
    return this._path.at(-1) ?? this._endPoint;
  }

  addPath(points: readonly Place[]): void {
    this._path.push(...points);
    if (!this._endPoint && points.length) this.setEndPoint();
  }

  /** Leaves the old way after the step that it is taking. */
  changePath(points: readonly Place[]): void {
    this._path = [];
    this.addPath(points);
  }

  stopMove(): void {
    this._path = [];
    this._endPoint = null;
    this._rest();
  }

  /** Turns to the next point. With `rechoose` the player may name another way at the end of this one. */
  setEndPoint(rechoose = false): void {
    const next = this._path.shift();
    if (next) {
      if (isSame(next, this._endPoint)) return;
      this._endPoint = next;
      MapMoves.getMe().walk(this);
      this._actor.headFor(next);
      return;
    }
    this._endPoint = null;
    if (rechoose) this._actor.chooseWay();
    if (this._endPoint) return;
    this._rest();
    this._actor.endWay();
  }

  move(elapsed: number): void {
    const { _actor: actor, _endPoint: end } = this;
    if (!end || actor.motionLocking || actor.dead) return;
    if (!MotionCfg.checkCanMove(actor.doll.motion)) {
      actor.doll.y = 0;
      // What held it up is over.
      if (actor.doll.motionFinished) actor.toRun();
      return;
    }
    const { gwidth, gheight } = MapUtil.curCfg;
    const cells = elapsed / (this.moveSpeed || PACE);
    actor.x = toward(actor.x, end.x, gwidth * cells);
    actor.y = toward(actor.y, end.y, gheight * cells);
    this._walked += elapsed;
    const hops = !actor.doll.getMotionT(MotionCfg.RUN);
    actor.doll.y = hops ? -HOP * Math.abs(Math.sin((Math.PI * this._walked) / HOP_TIME)) : 0;
    if (isSame(actor, end)) this.setEndPoint(true);
  }

  private _rest(): void {
    MapMoves.getMe().end(this);
    this._walked = 0;
    this._actor.doll.y = 0;
  }
}
