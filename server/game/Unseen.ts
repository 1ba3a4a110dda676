import type { Answer, Receives } from '#game';
import type { Role } from './Role';

/** Seconds for which it is told again, also on the next day. */
const REMEMBERED = 600;

/** What the player has: a login tells it whole. */
const BELONGINGS = ['2.2', '3.1', '3.2', '3.21', '3.42', '3.46'];

/** Shows what the player was given. */
const GIVEN = '28.43';

interface Message {
  readonly cmd: keyof Receives;
  readonly body: unknown;
}

interface Told {
  readonly mark: number;
  readonly time: number;
  readonly messages: readonly Message[];
}

/** What requests have brought, until the client has seen it: who lost the connection after paying hears it at the next login. */
export class Unseen {
  private _told: readonly Told[] = [];
  /** Of the request that is being answered. */
  private _messages: Message[] | null = null;
  private _isWorthIt = false;
  /** A login tells how things stand: that needs no telling again. */
  private readonly _states = new Set<string>(BELONGINGS);
  private _isLogin = false;
  private _lastMark = 0;

  constructor(private readonly _role: Role) {}

  /** While a request is answered, or something that was paid for comes. */
  during<T>(answer: () => T): T {
    // A request may sell something itself.
    if (this._messages) return answer();
    this._messages = [];
    this._isWorthIt = false;
    try {
      return answer();
    } finally {
      const messages = this._messages ?? [];
      this._messages = null;
      if (this._isWorthIt) this._await(messages);
    }
  }

  login(welcome: () => void): void {
    this._isLogin = true;
    try {
      welcome();
    } finally {
      this._isLogin = false;
    }
    const since = this._since;
    // What somebody was given stays theirs, whatever day it is by now.
    const lost = this._told.flatMap(({ messages, time }) =>
      messages.filter(({ cmd }) => time >= since || cmd === GIVEN),
    );
    this._told = [];
    for (const { body, cmd } of lost)
      if (cmd === '2.6' || !this._states.has(cmd)) this._role.send(cmd, body as Answer<typeof cmd>);
    this._await(lost);
  }

  sent(cmd: keyof Receives, body: unknown): void {
    if (this._isLogin) this._states.add(cmd);
    this._messages?.push({ cmd, body });
  }

  /** The player was given something. */
  gained(): void {
    this._isWorthIt = true;
  }

  /** Who hasn't seen a battle begin sees it after the login. */
  fought(): void {
    this._isWorthIt = true;
  }

  /** The client has read all up to there. */
  seen(mark: number): void {
    this._told = this._told.filter((told) => told.mark > mark);
  }

  /** Whether the client may not know what came then. */
  misses(time: number): boolean {
    return time >= this._since && this._told.some((told) => told.time >= time);
  }

  /** A call may take long. What yesterday has brought would tell of limits and events that are over. */
  private get _since(): number {
    const { now, today } = this._role;
    return Math.min(now - REMEMBERED, this._role.beginOf(today));
  }

  private _await(messages: readonly Message[]): void {
    if (!messages.length) return;
    const mark = ++this._lastMark;
    this._told = [...this._told, { mark, time: this._role.now, messages }];
    this._role.send('2.48', { sendtime: mark });
  }
}
