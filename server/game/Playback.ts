import type { stBaseItemInfo } from '#netData';
import type { Settled } from '../battleTypes';

/** A request, as it came. */
export interface Wish {
  readonly cmd: string;
  readonly body: unknown;
}

export interface Result extends Settled {
  readonly insid: number;
  /** What has come besides. */
  readonly found?: readonly stBaseItemInfo[];
}

interface Battle {
  readonly insid: number;
  /** The request that began it. */
  readonly wish: Wish | null;
  /** Server seconds. */
  readonly began: number;
  readonly settle: (givesUp?: boolean) => Omit<Result, 'insid'>;
  /** Known before the client has asked for it. */
  settled?: Omit<Result, 'insid'>;
}

/** Seconds within which the same request is a second tap, not another wish. */
const SECOND_TAP = 3;

/** The battle that the client plays now. There is one at a time, so whoever asks for a result gets that of the right one. */
export class Playback {
  private _open: Battle | null = null;
  private _last: Result | null = null;
  /** It may have been lost with the connection. */
  private _lost: Result | null = null;

  /** The battle before it must have been taken. */
  begin(battle: Omit<Battle, 'settled'>): void {
    this._open = { ...battle };
    this._last = this._lost = null;
  }

  /** Whether this request has begun the battle that is still open. */
  isFrom({ body, cmd }: Wish): boolean {
    const { settled, wish } = this._open ?? {};
    return !settled && wish?.cmd === cmd && JSON.stringify(wish.body) === JSON.stringify(body);
  }

  /** Whether the open battle is so young that nobody can have left it. */
  isYoung(now: number): boolean {
    return !!this._open && now - this._open.began < SECOND_TAP;
  }

  /** Nobody watches any more: bosses and rankings don't wait until the player is back. */
  leave(): void {
    if (this._open) this._open.settled ??= this._open.settle();
  }

  /** The player comes in: whatever they fought for is theirs, even if their page is a new one. */
  comeIn(): void {
    this.leave();
    // The line may have broken again before they could ask anew.
    this._lost = this._last ?? this._lost;
    this._last = null;
  }

  /** The client asks for the result, maybe before the end. */
  take(givesUp = false): Result | null {
    const { _open: open } = this;
    this._last = open ? { insid: open.insid, ...(open.settled ?? open.settle(givesUp)) } : this._lost;
    this._open = this._lost = null;
    return this._last;
  }

  /** Another battle begins: gives what the client must hear of the one before. */
  overtake(): Result | null {
    const wasSettled = !!this._open?.settled;
    const result = this._open && this.take();
    // Their page may be a new one, which knows nothing of it: no panel shows there.
    return result && wasSettled ? { insid: result.insid, result: { thecode: WITHOUT_PANEL } } : result;
  }
}

/** A code of "7.13". */
const WITHOUT_PANEL = 4;
