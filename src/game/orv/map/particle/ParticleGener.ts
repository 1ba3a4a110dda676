import type { Sprite } from '#engine';
import { Point, Rectangle, timer } from '#engine';
import { Particle } from './Particle';
import { ParticleEmitType } from './ParticleEmitType';

/** From and to, both included. */
type Range = readonly [low: number, high: number];
type Handler = (particle: Particle) => void;

/** Emits bursts of particles. Pixels and ms; angles in degrees. */
export class ParticleGener {
  /** Draws a new particle; without it nothing is emitted. */
  resGenMethod: ((particle: Particle) => Sprite) | null = null;
  emitMethod: Handler | null = null;
  dieMethod: Handler | null = null;

  emitType: ParticleEmitType = ParticleEmitType.POINT;
  /** Of `CUSTOM`, on the attach object. */
  emitRect: Rectangle | null = new Rectangle(0, 0, 50, 50);
  /** Of `CUSTOM_VISIBLE`. */
  emitArea: Sprite | null = null;

  emitNum = 20;
  /** Between bursts. */
  emitInterv: Range = [500, 1000];
  liveDura: Range = [1000, 5000];
  /** After its life. */
  dieDura: Range = [500, 1000];
  emitSpeed: Range = [0.01, 0.05];
  emitAngle: Range = [0, 360];
  /** Acceleration of all: strength and direction. */
  a: Range = [0, 0];
  /** What each particle gets of its own. */
  readonly combineA = new Point(0, 0.001);
  /** Gravity. */
  g = 0.001;
  /** Whether they fly on while they die. */
  dieMoving = false;
  /** What they turn into while they live, and while they die. */
  liveChangeArgs: Readonly<Record<string, number>> | null = null;
  dieChangeArgs: Readonly<Record<string, number>> | null = null;

  private readonly _pos = new Point();
  /** Places of the pixels that can be seen; null when all count. */
  private _visible: readonly number[] | null = null;

  constructor(
    private readonly _attachObj: Sprite,
    private readonly _attachX = 0,
    private readonly _attachY = 0,
    /** Holds the particles; the attach object when left out. */
    private readonly _emitObj: Sprite | null = null,
  ) {}

  /** Red, green, blue, alpha of each pixel of the area, row by row. */
  set emitPixels(pixels: Uint8ClampedArray | null) {
    const visible: number[] = [];
    for (let i = 0; pixels && i < pixels.length / 4; i++) if (pixels[4 * i + 3]) visible.push(i);
    this._visible = pixels && visible;
  }

  /** The first burst comes at once. */
  start(): void {
    timer.once(0, this, this._genParticles);
  }

  /** What flies already goes on. */
  stop(): void {
    timer.clear(this, this._genParticles);
  }

  private _genParticles(): void {
    timer.once(random(this.emitInterv), this, this._genParticles);
    for (let i = 0; this.resGenMethod && i < this.emitNum; i++) {
      if (!this._getRandomEmitPos()) return;
      const particle = Particle.genInstance();
      particle.mouseEnabled = false;
      particle.gener = this;
      particle.x = this._pos.x;
      particle.y = this._pos.y;
      this._getRandomEmitV(particle.v);
      particle.a.set(this.combineA.x, this.combineA.y);
      particle.liveDura = randomInt(this.liveDura);
      particle.dieDura = randomInt(this.dieDura);
      (this._emitObj ?? this._attachObj).addChild(particle);
      particle.res ??= this.resGenMethod(particle);
      particle.emitMe();
    }
  }

  private _getRandomEmitV(v: Point): void {
    const speed = random(this.emitSpeed);
    const angle = (random(this.emitAngle) * Math.PI) / 180;
    v.set(speed * Math.cos(angle), speed * Math.sin(angle));
  }

  /** False when there is no place: nothing of the area can be seen. */
  private _getRandomEmitPos(): boolean {
    const { emitType, emitRect, emitArea, _attachObj, _emitObj, _pos } = this;
    if (emitType === ParticleEmitType.POINT) {
      _pos.set(this._attachX, this._attachY);
    } else if (emitType === ParticleEmitType.CUSTOM && emitRect) {
      const { x, y, width, height } = emitRect;
      _pos.set(x + randomInt([0, width]), y + randomInt([0, height]));
    } else if (emitType === ParticleEmitType.CUSTOM_VISIBLE && emitArea && emitArea.width > 0 && emitArea.height > 0) {
      const { width, height } = emitArea;
      const pixels = this._visible;
      if (pixels?.length === 0) return false;
      const pixel = pixels?.[randomInt([0, pixels.length - 1])];
      if (pixel === undefined) _pos.set(randomInt([0, width]), randomInt([0, height]));
      else _pos.set(pixel % width, Math.floor(pixel / width));
      emitArea.localToLocal(_pos.x, _pos.y, _emitObj ?? _attachObj, _pos);
      return true;
    } else return true;
    if (_emitObj) _attachObj.localToLocal(_pos.x, _pos.y, _emitObj, _pos);
    return true;
  }
}

function random([low, high]: Range): number {
  return low + Math.random() * (high - low);
}

function randomInt([low, high]: Range): number {
  return Math.floor(Math.random() * (high - low + 1) + low);
}
