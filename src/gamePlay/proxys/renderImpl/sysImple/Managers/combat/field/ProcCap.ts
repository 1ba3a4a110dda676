import { SimAPI } from '#src/simAPI/SimAPI';

/** What a step runs on. */
export interface ProcOwner {
  receiveSig(sigID: number, costT: number): void;
  /** Calls after so many frames. */
  fRun<A extends unknown[]>(frames: number, caller: object, method: (...args: A) => void, args: A): void;
}

/** Begins its show so many ms from now, and gives the ms from now at which that ends. */
export type Proc<A extends unknown[] = never[]> = (offT: number, ...args: A) => number;

/** A step of an action. It runs when all that it waits for is planned, and begins its show when all that is over. */
export class ProcCap {
  /** When the work behind each signal ends, on the battle's clock. */
  private readonly _sigToggleT = new Map<number, number>();

  constructor(
    private readonly _act: ProcOwner,
    private readonly _proc: Proc,
    private readonly _sendSigID: number,
    private readonly _waitingSigs: number[] | null = null,
    private readonly _args: readonly unknown[] | null = null,
  ) {}

  /** Takes a signal. True when the step ran. */
  checkRunBySig(sigID: number, sigOffT = 0): boolean {
    const { _act, _waitingSigs } = this;
    const index = _waitingSigs?.indexOf(sigID) ?? -1;
    if (index >= 0) {
      _waitingSigs!.splice(index, 1);
      this._sigToggleT.set(sigID, SimAPI.combatTimer.now + sigOffT);
    }
    if (_waitingSigs?.length) return false;
    const args = [this.getMaxSigOffT(), ...(this._args ?? [])] as Parameters<Proc>;
    const costT = this._proc.apply(_act, args);
    _act.fRun(1, _act, _act.receiveSig, [this._sendSigID, costT]);
    return true;
  }

  /** Below 0 when all of it has ended already. */
  getMaxSigOffT(): number {
    if (this._sigToggleT.size === 0) return 0;
    return Math.max(...this._sigToggleT.values()) - SimAPI.combatTimer.now;
  }
}
