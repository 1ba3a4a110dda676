import { inSlices, timer } from '#engine';
import type { LateTables } from '../../resource/loader/LateTables';

interface Held {
  readonly cmd: string;
  readonly body: unknown;
  readonly priority: number | null;
}

type Tell = (cmd: string, body: unknown, priority: number | null) => void;

/** The end of what a login brings. */
const loginEnd = '2.47';
/** The server's answer to a ping: held back, the line would seem lost. */
const pong = '2.49';
/** The server's own ping: the answer says that all before it was read. */
const ping = '2.48';

/** After these the server sends nothing more: account frozen, logged in elsewhere, kicked. */
const farewells = ['1.15', '1.16', '1.25'];

/** Ms of a frame in which features hear them: a login brings hundreds. */
const SLICE = 50;

/**
 * Keeps what the game server sends at login until the city stands and can show it. What comes after that, such as what was lost with
 * the last connection, waits for the late tables: any feature may need them to understand it.
 */
export class Hold {
  private _held: Held[] = [];
  /** So many of them are being delivered. */
  private _due = 0;
  private _isHolding = false;
  private _isLoggedIn = false;
  private _isReady = false;
  private _lacksTables = false;

  constructor(
    private readonly _tell: Tell,
    private readonly _tables: Pick<LateTables, 'areHere' | 'drop' | 'when'>,
  ) {}

  /** The city stands: once it does, every later login goes on by itself. */
  get isReady(): boolean {
    return this._isReady;
  }

  /** Features have yet to hear what has come. */
  get isDelivering(): boolean {
    return this._due > 0;
  }

  /** A new connection: what is left belongs to the old one. */
  reset(): void {
    this._held = [];
    this._due = 0;
    this._isHolding = false;
    this._isLoggedIn = false;
    this._lacksTables = false;
    this._tables.drop(this);
    timer.clear(this, this._goOn);
  }

  /** The role logs in to the game server. */
  start(): void {
    this.reset();
    this._isHolding = true;
    this._isLoggedIn = true;
  }

  /** The city stands. False when the game server doesn't know the player yet: it will ask. */
  finish(): boolean {
    this._isReady = true;
    return this._isLoggedIn;
  }

  /** Delivers all that the login has brought. */
  release(): void {
    this._isHolding = false;
    if (this._tables.areHere) {
      this._deliver(this._held.length);
      return;
    }
    this._lacksTables = true;
    // Not at once: features that wait with what the login has told hear of the tables in the same frame, and older news would come last.
    this._tables.when(this, () => timer.once(0, this, this._goOn));
    this._deliver(this._held.findIndex(({ cmd }) => cmd === loginEnd) + 1 || this._held.length);
  }

  private _goOn(): void {
    this._lacksTables = false;
    this._deliver(this._held.length);
  }

  take(cmd: string, body: unknown, priority: number | null): void {
    const isLast = isRefusal(cmd, body);
    // Nothing would come to end the wait.
    if (this._isHolding && isLast) this.reset();
    const isUrgent = isLast || cmd === pong || (cmd === ping && !this._held.length);
    const waits = this._isHolding || ((this._lacksTables || this.isDelivering) && !isUrgent);
    if (!waits) {
      this._tell(cmd, body, priority);
      return;
    }
    this._held.push({ cmd, body, priority });
    if (this.isDelivering && !this._lacksTables) this._due++;
  }

  /** The first ones, in the order of arrival. */
  private _deliver(count: number): void {
    const { isDelivering } = this;
    this._due = count;
    if (!isDelivering) inSlices(SLICE, this._deliveries());
  }

  private *_deliveries(): Generator {
    while (this._due > 0) {
      const { cmd, body, priority } = this._held.shift()!;
      this._due--;
      this._tell(cmd, body, priority);
      yield;
    }
  }
}

function isRefusal(cmd: string, body: unknown): boolean {
  if (cmd === '1.5') return !!(body as { nErrorCode?: number } | null)?.nErrorCode;
  return farewells.includes(cmd);
}
