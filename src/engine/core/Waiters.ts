import type { Method } from './Method';
import { report } from './report';

interface Waiter {
  readonly caller: { readonly destroyed?: boolean };
  readonly method: unknown;
  readonly progress?: (done: number) => void;
}

/** Those who wait for one thing. Each wait ends with its caller: who is destroyed, or has been dropped, hears nothing. */
export class Waiters<A extends readonly unknown[] = []> {
  private _waiting: Waiter[] = [];

  constructor(
    /** What they wait for, as faults name it. */
    private readonly _what: string,
    private readonly _lastFirst = false,
  ) {}

  get size(): number {
    return this._waiting.length;
  }

  /** `progress` hears how much of it is there, 0 to 1. */
  add<C extends object>(caller: C, method: Method<C, A>, progress?: (done: number) => void): void {
    this._waiting.push({ caller, method, progress });
  }

  drop(caller: object): void {
    this._waiting = this._waiting.filter((waiter) => waiter.caller !== caller);
  }

  tellProgress(done: number): void {
    for (const { caller, progress } of this._waiting) if (!caller.destroyed) progress?.(done);
  }

  /** Each hears it once, also who comes meanwhile. One that fails keeps nobody from hearing. */
  tell(...args: A): void {
    const take = () => (this._lastFirst ? this._waiting.pop() : this._waiting.shift());
    for (let next = take(); next; next = take()) {
      const { caller, method } = next;
      if (caller.destroyed) continue;
      try {
        Reflect.apply(method as Method<object, A>, caller, args);
      } catch (error) {
        report(`${caller.constructor.name} failed with ${this._what}`, error);
      }
    }
  }
}
