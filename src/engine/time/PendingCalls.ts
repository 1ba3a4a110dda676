import type { Method } from '../core/Method';
import { report } from '../core/report';

/** `Call` with its types left behind. */
export type AnyCall = [caller: object, method: Method<object, unknown[]>, args?: unknown[], coverBefore?: boolean];

type Kind = 'time' | 'frame' | 'draw';

interface PendingCall {
  readonly caller: { readonly destroyed?: boolean };
  readonly method: Method<object, unknown[]>;
  readonly args: unknown[];
  readonly kind: Kind;
  /** In ms or frames, as its kind counts. */
  at: number;
  /** 0 for a single call. */
  readonly every: number;
  dropped: boolean;
}

const noArgs: unknown[] = [];
/** Deferred calls that keep asking for more go on in the next frame, or the page would hang. */
const mostRounds = 100;

/** The calls that a timer still has to make. */
export class PendingCalls {
  private _timed: PendingCall[] = [];
  private _deferred: PendingCall[] = [];
  private readonly _byCaller = new Map<object, PendingCall[]>();
  private _frame = 0;

  get isEmpty(): boolean {
    return this._byCaller.size === 0;
  }

  /** In `wait` ms after `now`, then every `every` ms. */
  addTimed(call: AnyCall, now: number, wait: number, every: number): void {
    this._timed.push(this._add(call, 'time', now + wait, every));
  }

  addFramed(call: AnyCall, wait: number, every: number): void {
    this._timed.push(this._add(call, 'frame', this._frame + wait, every));
  }

  addDeferred(call: AnyCall): void {
    const [caller, method, args = noArgs, coverBefore = true] = call;
    const same =
      coverBefore && this._byCaller.get(caller)?.find((other) => other.method === method && isDeferred(other));
    // It keeps its turn, with the newer arguments.
    if (same) (same as { args: unknown[] }).args = args;
    else this._deferred.push(this._add([caller, method, args, false], 'draw', 0, 0));
  }

  drop(caller: object, method?: unknown): void {
    for (const call of this._byCaller.get(caller)?.slice() ?? [])
      if (!method || call.method === method) this._drop(call);
  }

  dropAll(): void {
    for (const calls of this._byCaller.values()) for (const call of calls) call.dropped = true;
    this._byCaller.clear();
    this._timed = [];
    this._deferred = [];
  }

  /** Yields after each: the frame may pause there. */
  *runDeferred(): Generator<undefined, void> {
    for (let round = 0; this._deferred.length && round < mostRounds; round++) {
      const calls = this._deferred;
      this._deferred = [];
      for (const call of calls) {
        if (call.dropped) continue;
        this._run(call);
        yield;
      }
    }
  }

  /** Makes the calls that are due, in the order of their times; calls that come up meanwhile wait for the next turn. */
  runTimed(now: number): void {
    const frame = ++this._frame;
    const due: PendingCall[] = [];
    let kept = 0;
    for (const call of this._timed) {
      if (call.dropped) continue;
      this._timed[kept++] = call;
      if (call.at <= (call.kind === 'frame' ? frame : now)) due.push(call);
    }
    this._timed.length = kept;
    const time = (call: PendingCall): number => (call.kind === 'frame' ? now : call.at);
    due.sort((a, b) => time(a) - time(b));
    for (const call of due) {
      if (call.dropped) continue;
      // Beats missed in a long frame are skipped, and the next keeps the measure.
      if (call.every)
        call.at += call.every * Math.floor(((call.kind === 'frame' ? frame : now) - call.at) / call.every + 1);
      this._run(call);
    }
    // The timer may rest now, and must not keep what it called.
    if (this.isEmpty) this._timed = [];
  }

  private _add(call: AnyCall, kind: Kind, at: number, every: number): PendingCall {
    const [caller, method, args = noArgs, coverBefore = true] = call;
    const others = this._byCaller.get(caller);
    if (others && coverBefore)
      for (const other of others.slice()) if (other.method === method && !isDeferred(other)) this._drop(other);
    const pending: PendingCall = { caller, method, args, kind, at, every, dropped: false };
    const left = this._byCaller.get(caller);
    if (left) left.push(pending);
    else this._byCaller.set(caller, [pending]);
    return pending;
  }

  private _drop(call: PendingCall): void {
    call.dropped = true;
    const calls = this._byCaller.get(call.caller)!;
    if (calls.length > 1) calls.splice(calls.indexOf(call), 1);
    else this._byCaller.delete(call.caller);
  }

  private _run(call: PendingCall): void {
    const { caller, method } = call;
    // First, so that the call can ask for itself again.
    if (!call.every || caller.destroyed) this._drop(call);
    if (caller.destroyed) return;
    try {
      Reflect.apply(method, caller, call.args);
    } catch (error) {
      report(`${caller.constructor.name}: its call of "${method.name}" by the timer failed`, error);
    }
  }
}

function isDeferred(call: PendingCall): boolean {
  return call.kind === 'draw';
}
