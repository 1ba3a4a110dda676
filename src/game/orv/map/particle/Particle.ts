/*
 * Moves particles frame by frame and keeps them for reuse. One comes from `genInstance`, is set up
 * by its generator and joins the running set in `emitMe`; from there `_update` lets it fly, die
 * and go back to the idle list. One shared frame loop serves them: it starts with the first that
 * runs and stops with the last.
 */
import { Point, Sprite, Tween, timer } from '#engine';
import { single } from '#src/kelto/framework/single';
import type { ParticleGener } from './ParticleGener';

type Changes = Readonly<Record<string, number>>;

/** All particles: those that fly, and those that wait to be used again. */
class Instances {
  readonly running = new Set<Particle>();
  readonly idle: Particle[] = [];

  update(): void {
    Particle.updateInstances(timer.now);
  }
}

/** Flies for its life, then dies away. Pixels and ms. */
export class Particle extends Sprite {
  readonly v = new Point();
  readonly a = new Point();
  liveDura = 0;
  dieDura = 0;
  private _gener: ParticleGener | null = null;
  private _res: Sprite | null = null;
  private _dying = false;
  private _emitT = 0;
  private _updateT = 0;
  /** What the tweened properties were before its first flight. */
  private _reset: Changes = {};

  /**
   * One that has flown still has its old place, speed and durations, so the caller must set them
   * anew.
   */
  static genInstance(): Particle {
    return single(Instances).idle.shift() ?? new Particle();
  }

  static updateInstances(now: number): void {
    for (const particle of single(Instances).running) particle._update(now);
  }

  get gener(): ParticleGener | null {
    return this._gener;
  }
  /**
   * Notes the values as they are now, so it must be set while nothing is tweened, with the change
   * args already in place. For `{ alpha: 0 }` a new particle notes an alpha of 1.
   */
  set gener(value: ParticleGener | null) {
    if (this._gener === value) return;
    this._gener = value;
    const names = Object.keys({ ...value?.dieChangeArgs, ...value?.liveChangeArgs });
    this._reset = Object.fromEntries(names.map((name) => [name, Reflect.get(this, name) as number]));
  }

  /** What is seen of it. It keeps that for its next flight. */
  get res(): Sprite | null {
    return this._res;
  }
  set res(value: Sprite | null) {
    this._res?.removeSelf();
    this._res = value;
    if (value) this.addChild(value);
  }

  emitMe(): void {
    const { running } = single(Instances);
    // Asked before adding: afterwards the set is not empty and the loop would not start.
    if (!running.size) timer.frameLoop(1, single(Instances), single(Instances).update);
    running.add(this);
    this._emitT = timer.now;
    this._updateT = timer.now;
    this._gener?.emitMethod?.(this);
    this._change(this._gener?.liveChangeArgs, this.liveDura);
  }

  private _update(now: number): void {
    const gener = this._gener!;
    const past = now - this._emitT;
    const dt = now - this._updateT;
    this._updateT = now;
    // Flies before it may die, so the last stretch of its life counts. After a long frame it can
    // die and rest in one call.
    if (!this._dying || gener.dieMoving) this._fly(gener, dt);
    if (past >= this.liveDura && !this._dying) this._die(gener);
    if (past >= this.liveDura + this.dieDura) this._rest();
  }

  private _fly({ a: [strength, angle], g }: ParticleGener, dt: number): void {
    const { v, a } = this;
    const radians = (angle * Math.PI) / 180;
    const x = strength * Math.cos(radians) + a.x;
    const y = strength * Math.sin(radians) + a.y + g;
    // Place first, with the old speed, then speed. From rest, 0.002 over 100 ms gives 10 pixels
    // and a speed of 0.2.
    this.x += (v.x + 0.5 * x * dt) * dt;
    this.y += (v.y + 0.5 * y * dt) * dt;
    v.set(v.x + x * dt, v.y + y * dt);
  }

  private _die(gener: ParticleGener): void {
    this._dying = true;
    gener.dieMethod?.(this);
    this._change(gener.dieChangeArgs, this.dieDura);
  }

  private _rest(): void {
    const { running, idle } = single(Instances);
    this._dying = false;
    running.delete(this);
    if (!running.size) timer.clear(single(Instances), single(Instances).update);
    // Tweens end before the reset, or they could write over the restored values.
    Tween.clearAll(this);
    Object.assign(this, this._reset);
    this.removeSelf();
    idle.push(this);
  }

  private _change(changes: Changes | null | undefined, duration: number): void {
    if (changes) Tween.to(this as unknown as Record<string, number>, changes, duration, { coverBefore: true });
  }
}
