import { report } from '#engine';
import type { pbSingleCardAction } from '#netData';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { BattleStep } from '../combat/field/BattleStep';
import type { CombatFieldBase } from '../combat/field/CombatFieldBase';
import type { Proc, ProcOwner } from '../combat/field/ProcCap';
import { ProcCap } from '../combat/field/ProcCap';
import type { CombatStage } from './CombatStage';
import { SkillActType } from './SkillActType';

/** Heard by every step: what waits for nothing begins. */
const START = 0;

/**
 * One entry of a round. Its steps are planned ahead: each is told in how many ms the show that it waits for ends,
 * puts its own behind it, and gives the end of that.
 */
export class ActionBase implements BattleStep, ProcOwner {
  isPreRound = false;
  drivingAct: BattleStep | null = null;
  private _steps: ProcCap[] = [];
  private _lastSig = START;
  /** By the signals of steps, on the battle's clock. */
  private readonly _ends = new Map<number, number>();
  private readonly _toggleActs: ActionBase[] = [];
  /** Runs when all is over. */
  private _done: () => void = () => this._field.stepEnded(this);

  constructor(
    protected readonly _field: CombatFieldBase,
    readonly actInfo: pbSingleCardAction,
    readonly skillTpl: SkillTpl | null = null,
  ) {}

  get isToggle(): boolean {
    return this.actInfo.actiontype === SkillActType.AFTER_DEATH;
  }

  /** It plays after this one. */
  addToggleAct(action: BattleStep): void {
    if (action instanceof ActionBase) this._toggleActs.push(action);
  }

  getActor(): CombatStage | null {
    return this.getStage(this.actInfo.tmpid);
  }

  getStage(tmpid: number): CombatStage | null {
    return this._field.getCombatStage(tmpid) as CombatStage | null;
  }

  /** Plans the steps, and so begins them. */
  procDetail(): void {
    const before = this.dispatchProc(this.checkProcessBuffBeforeSkill, []);
    const after = this.dispatchProc(this.checkProcessBuffAfterSkill, [before]);
    this.dispatchProc(this.finish, this.hasToggleActs ? [this.dispatchToggleActs([after])] : [after]);
  }

  // --- Steps
  protected get hasToggleActs(): boolean {
    return this._toggleActs.length > 0;
  }

  protected checkProcessBuffBeforeSkill(offT: number): number {
    const changes = this.actInfo.selfstatuschange2?.changeInfo ?? [];
    return offT + this._field.processBuffs(this.getActor(), changes, offT);
  }

  protected checkProcessBuffAfterSkill(offT: number): number {
    const changes = this.actInfo.selfstatuschange?.changeInfo ?? [];
    return offT + this._field.processBuffs(this.getActor(), changes, offT);
  }

  protected checkMoveTo(offT: number, target: CombatStage | null): number {
    return offT + ((target && this.getActor()?.move2Target(target, this.skillTpl, offT)) ?? 0);
  }

  protected checkMoveBack(offT: number): number {
    return offT + (this.getActor()?.moveBack(offT) ?? 0);
  }

  protected finish(offT: number): number {
    this.tRun(offT, this, this._end, []);
    return offT;
  }

  // --- Planning
  /** Gives the signal that the step sends. One that fails leaves out its show alone. */
  protected dispatchProc<A extends unknown[]>(proc: Proc<A>, waits: readonly number[], ...args: A): number {
    const sig = this._nextSig();
    const safely = (offT: number, ...rest: A): number => {
      let costT = offT;
      try {
        costT = Reflect.apply(proc, this, [offT, ...rest]);
      } catch (error) {
        report(`A step of skill ${this.skillTpl?.id} failed`, error);
      }
      this._ends.set(sig, SimAPI.combatTimer.now + costT);
      return costT;
    };
    this._steps.push(new ProcCap(this, safely as unknown as Proc, sig, [...waits], args));
    if (!waits.length) this.fRun(1, this, this.receiveSig, [START, 0]);
    return sig;
  }

  /** Plays what this action set off, one after the other. The signal comes when all that is over. */
  protected dispatchToggleActs(waits: readonly number[]): number {
    const sig = this._nextSig();
    const acts = [...this._toggleActs];
    const next = (): void => {
      const act = acts.shift();
      if (act) act.playFor(next);
      else this.receiveSig(sig, 0);
    };
    const begin = (offT: number): number => {
      this.tRun(offT, this, next, []);
      return offT;
    };
    this.dispatchProc(begin, waits);
    return sig;
  }

  /** It comes a frame late, which is long at high speeds: the end stays where it was. */
  receiveSig(sigID: number, costT: number): void {
    const end = this._ends.get(sigID);
    const offT = end === undefined ? costT : end - SimAPI.combatTimer.now;
    this._steps = this._steps.filter((step) => !step.checkRunBySig(sigID, offT));
  }

  /** After so many frames. */
  fRun<A extends unknown[]>(_frames: number, caller: object, method: (...args: A) => void, args: A): void {
    this._field.timeRun(0, caller, method, args);
  }

  /** Also with 0 and less it comes with the next frame. */
  tRun<C extends object, A extends unknown[]>(
    offT: number,
    caller: C,
    method: (this: C, ...args: A) => void,
    args: A,
  ): void {
    this._field.timeRun(offT, caller, method, args);
  }

  /** Plays it as part of another. */
  protected playFor(done: () => void): void {
    this._done = done;
    this.procDetail();
  }

  private _end(): void {
    this._steps = [];
    this._done();
  }

  private _nextSig(): number {
    this._lastSig++;
    return this._lastSig;
  }
}
