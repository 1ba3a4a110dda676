import type { Timer } from '#engine';
import { Sprite, timer } from '#engine';
import type { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { DollUnit } from '../animation/DollUnit';
import { DollUnitDef } from '../animation/DollUnitDef';

declare module '#engine' {
  interface SpriteEvents {
    /** A figure was asked for a motion past its rules, or refused one. */
    animationchanged: [role: Sprite, motion: string, doll: Sprite];
  }
}

const BODY = 0;
/** Who only stands takes as many poses a second as were drawn. */
const IDLE_RATE = 30;

/** A figure made of units that move together. */
export class Doll extends Sprite {
  private readonly _units = new Map<number, DollUnit>();
  private _config: ModelConfigTpl | null = null;
  private _motion = 'idle';
  private _loop = true;
  private _dir = 0;

  /** `clock` is what it moves by. */
  constructor(private readonly _clock: Timer = timer) {
    super();
  }

  /** Measures and paces of its body. */
  get config(): ModelConfigTpl | null {
    return this._config;
  }
  changeConfig(row: ModelConfigTpl): void {
    this._config = row;
  }

  get clothsUnit(): DollUnit | null {
    return this._units.get(BODY) ?? null;
  }

  get motion(): string {
    return this._motion;
  }

  get motionFinished(): boolean {
    return this.clothsUnit?.motionFinished ?? true;
  }

  /** "0" takes the unit away. */
  changeUnitSkin(type: number, modelId: string, _combat = false): void {
    const old = this._units.get(type);
    if (!modelId || modelId === '0' || modelId === '0-0') {
      this._units.delete(type);
      old?.destroy();
      return;
    }
    const unit = old ?? this._addUnit(type);
    unit.resID = modelId;
    unit.unitName = modelId;
    this._play(unit, type, true);
  }

  /** What plays once begins again. */
  changeMotion(motion: string, loop: boolean): void {
    this._motion = motion;
    this._loop = loop;
    for (const [type, unit] of this._units) this._play(unit, type, !loop);
    // Who falls does so even while something holds it.
    if (motion === 'die') this.resume();
  }

  /** 0 to 7. */
  changeDir(dir: number): void {
    this._dir = dir;
    for (const unit of this._units.values()) this._turn(unit);
  }

  /** Ms that the motion takes as it is played; 0 when the figure lacks it, or its file. */
  getMotionT(motion: string): number {
    const own = this.clothsUnit?.getAniDurationByMotion(motion) ?? 0;
    return own && (this._paceOf(motion) || own);
  }

  pause(): void {
    if (this._motion !== 'die') for (const unit of this._units.values()) unit.setExtPause(true);
  }

  resume(): void {
    for (const unit of this._units.values()) unit.setExtPause(false);
  }

  private _addUnit(type: number): DollUnit {
    const unit = new DollUnit();
    unit.timer = this._clock;
    if (type === BODY) unit.on('stopped', this, this._stopped);
    this._units.set(type, unit);
    return this.addChild(unit);
  }

  private _play(unit: DollUnit, type: number, force: boolean): void {
    const own = DollUnitDef.getIndices(unit.unitName, this._motion);
    unit.zIndices = own === DollUnitDef.NULL_INDICES_ARR ? DollUnitDef.getIndicesByType(type) : own;
    this._turn(unit);
    unit.circleT = this._paceOf(this._motion);
    unit.poseRate = this._motion === 'idle' ? IDLE_RATE : 0;
    unit.changeMotion(this._motion, this._loop, force);
  }

  private _turn(unit: DollUnit): void {
    unit.changeDir(this._dir);
    unit.zOrder = unit.getZIndex(this._dir);
  }

  private _paceOf(motion: string): number {
    return (this._config as Readonly<Record<string, number>> | null)?.[motion] ?? 0;
  }

  private _stopped(): void {
    if (!this._loop) this.emit('motionComplete');
  }
}
