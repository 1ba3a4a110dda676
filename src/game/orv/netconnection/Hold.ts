interface Held {
  readonly cmd: string;
  readonly body: unknown;
  readonly priority: number | null;
}

type Deliver = (cmd: string, body: unknown, priority: number | null) => void;

/** After these the server sends nothing more: account frozen, logged in elsewhere, kicked. */
const farewells = ['1.15', '1.16', '1.25'];

/** Keeps what the game server sends at login until the city stands and can show it. */
export class Hold {
  private _held: Held[] = [];
  private _isHolding = false;
  private _isLoggedIn = false;
  private _isReady = false;

  constructor(private readonly _deliver: Deliver) {}

  /** The city stands: once it does, every later login goes on by itself. */
  get isReady(): boolean {
    return this._isReady;
  }

  /** A new connection: what is left belongs to the old one. */
  reset(): void {
    this._held = [];
    this._isHolding = false;
    this._isLoggedIn = false;
  }

  /** The role logs in to the game server. */
  start(): void {
    this._held = [];
    this._isHolding = true;
    this._isLoggedIn = true;
  }

  /** The city stands. False when the game server doesn't know the player yet: it will ask. */
  finish(): boolean {
    this._isReady = true;
    return this._isLoggedIn;
  }

  /** Delivers all, in the order of arrival. */
  release(): void {
    this._isHolding = false;
    const held = this._held;
    this._held = [];
    for (const { cmd, body, priority } of held) this._deliver(cmd, body, priority);
  }

  take(cmd: string, body: unknown, priority: number | null): void {
    // Nothing would come to end the wait.
    if (this._isHolding && isRefusal(cmd, body)) this.reset();
    if (this._isHolding) this._held.push({ cmd, body, priority });
    else this._deliver(cmd, body, priority);
  }
}

function isRefusal(cmd: string, body: unknown): boolean {
  if (cmd === '1.5') return !!(body as { nErrorCode?: number } | null)?.nErrorCode;
  return farewells.includes(cmd);
}
