import type { Answer, Receives } from '#game';
import type { Sample } from '../Answers';
import type { Person } from '../Player';
import { Accounts } from './Accounts';
import type { Beginning } from './beginnings';
import { beginningAt } from './beginnings';
import { Company } from './Company';
import { beginOf, dayOf, mondayOf } from './calendar';
import { Everywhere } from './Everywhere';
import type { Wire } from './Line';
import { Line } from './Line';
import { loginAnswers } from './login';
import { playAnswers } from './play';
import type { Role } from './Role';
import type { Rules } from './Rules';
import { highestOn } from './robots';

export interface RealmOptions {
  readonly rules: Rules;
  readonly samples: readonly Sample[];
  /** Server seconds. */
  readonly now?: () => number;
  /**
   * What new roles begin with. The rest is what somebody of that level has. With `like` it is what lies in the bags of that
   * level, and heroes wear nothing yet: so tests know what there is.
   */
  readonly start?: Partial<Beginning> & { readonly like?: number };
  /** False lets events come and go by their calendar. */
  readonly allEvents?: boolean;
  /** It opens today; else it did on last week's Monday. */
  readonly opensToday?: boolean;
  readonly log?: Log;
}

const DAY = 86_400;
/** The second of a day at which others have come further: at midnight places are rewarded, and nobody leaps ahead. */
const MORNING = 6 * 3600;

/** A server, as players choose it. */
interface Zone {
  readonly id: number;
  readonly name: string;
}

interface Log {
  fault(what: string, error: unknown): void;
  unknown(cmd: string): void;
}

/**
 * The game's servers without any network: connections come from outside, as byte arrays.
 * All that players do stays in memory.
 */
export class Realm {
  rules: Rules;
  samples: readonly Sample[];
  readonly start: Beginning;
  /** Heroes of new roles wear what their level brings. */
  readonly dresses: boolean;
  readonly accounts: Accounts;
  readonly opened: number;
  /** The highest level that any robot here has by now. */
  furthest: number;
  readonly log: Log;
  readonly allEvents: boolean;

  // --- For tests
  /** Codes that it answers instead of success. */
  readonly refusals: { '1.3'?: number; '1.5'?: number; '1.7'?: number } = {};
  private readonly _held = new Map<keyof Receives, (() => void)[]>();
  private readonly _lines = new Set<Line>();
  private _ticked = 0;
  private readonly _company = new Company();
  private readonly _begun: number;
  private readonly _clock: () => number;
  private readonly _shared = new Map<string, unknown>();

  constructor(
    { allEvents = true, log, now, opensToday = false, rules, samples, start }: RealmOptions,
    readonly zone: Zone = { id: 1, name: '雾泽' },
    /** The servers that it belongs to. */
    readonly everywhere = new Everywhere(),
  ) {
    everywhere.realms.push(this);
    this.allEvents = allEvents;
    this.rules = rules;
    this.samples = samples;
    const beginning = beginningAt(start?.like ?? start?.level ?? 1, rules.book);
    // A level left open is no level 0, at which the first boss can't be fought.
    this.start = { ...beginning, ...start, level: start?.level ?? beginning.level };
    this.dresses = start?.like === undefined;
    this._clock = now ?? (() => Math.floor(Date.now() / 1000));
    const today = dayOf(this.now());
    // Its weeks are those of the calendar.
    this.opened = beginOf(opensToday ? today : mondayOf(today) - 7);
    this._begun = opensToday ? this.now() : this.opened;
    this.furthest = this._reckonFurthest();
    this.log = log ?? consoleLog();
    this.accounts = new Accounts(this);
  }

  /** Server seconds. */
  now(): number {
    return this._clock() + this.everywhere.ahead;
  }

  /** 1 on the day when it opened. */
  get serverDay(): number {
    return dayOf(this.now()) - dayOf(this.opened) + 1;
  }

  /** To be called when all requests that came together are answered. */
  settle(): void {
    for (const role of this.roles)
      try {
        role.settle();
      } catch (error) {
        this.log.fault(`The line-ups of ${role.name} can't be reckoned:`, error);
      }
  }

  /** To be called now and then: a new day may have begun, or something may be due. */
  tick(): void {
    this.settle();
    // Not when a day begins, if all slept until noon: the places of the night come first, on all servers.
    if (dayOf(this._ticked) === dayOf(this.now())) this.furthest = this._reckonFurthest();
    for (const role of this.roles) role.turnDay();
    if (this.now() === this._ticked) return;
    this._ticked = this.now();
    for (const role of this.roles) role.pass();
  }

  /** Goes to the next midnight. */
  skipDay(): void {
    this.skip(beginOf(dayOf(this.now()) + 1) - this.now());
  }

  /** All servers go on together: contests between them have one clock. */
  skip(seconds: number): void {
    const { everywhere } = this;
    everywhere.ahead += seconds;
    for (const { roles } of everywhere.realms) for (const role of roles) role.tellBase();
    for (const realm of everywhere.realms) realm.tick();
  }

  /** What all players have in common; whoever asks first makes it. */
  shared<T>(name: string, make: () => T): T {
    if (!this._shared.has(name)) this._shared.set(name, make());
    return this._shared.get(name) as T;
  }

  nextId(): number {
    return this.everywhere.nextId();
  }

  /** A client has connected to one of the two servers. */
  connect(server: 'login' | 'game', wire: Wire): Line {
    const line = new Line(this, wire);
    this._lines.add(line);
    line.onClose = () => this._lines.delete(line);
    line.answering = server === 'login' ? loginAnswers(this, line) : playAnswers(this, line);
    return line;
  }

  /** Players keep what they have; what the old samples knew of them is gone. */
  reload(rules: Rules, samples: readonly Sample[]): void {
    this.rules = rules;
    this.samples = samples;
    this._shared.clear();
    for (const role of this.roles) role.useSamples(samples);
  }

  /** To everyone who plays. */
  push<K extends keyof Receives>(cmd: K, body?: Answer<K>): void {
    for (const role of this.roles) role.send(cmd, body);
  }

  /** Whoever is too far for a young server comes later: nobody meets somebody of the third month on the first day. */
  get robots(): readonly Person[] {
    return this._company.of(this.rules.robotsOn(this.zone.id), [this.furthest], this);
  }

  hasCome({ level }: Pick<Person, 'level'>): boolean {
    return level <= this.furthest;
  }

  get roles(): readonly Role[] {
    return this.accounts.roles;
  }

  /** As far as players have come in the days since it opened, or as those who begin here. */
  private _reckonFurthest(): number {
    const now = this.now();
    const morning = beginOf(dayOf(now - MORNING)) + MORNING;
    // Who opens late in the evening has the first day on the morrow.
    return Math.max(this.start.level, highestOn(1 + Math.max(0, Math.round((morning - this._begun) / DAY))));
  }

  /** Ends all connections. */
  drop(): void {
    for (const line of [...this._lines]) line.close();
  }

  /** Keeps this command back until `release`. */
  hold(cmd: keyof Receives): void {
    this._held.set(cmd, []);
  }

  release(cmd: keyof Receives): void {
    const sends = this._held.get(cmd) ?? [];
    this._held.delete(cmd);
    for (const send of sends) send();
  }

  holdBack(cmd: keyof Receives, send: () => void): boolean {
    return !!this._held.get(cmd)?.push(send);
  }
}

function consoleLog(): Log {
  const known = new Set<string>();
  return {
    fault: (what, error) => console.error(what, error),
    unknown: (cmd) => {
      if (!known.has(cmd)) console.log(`Nobody answers ${cmd} yet.`);
      known.add(cmd);
    },
  };
}
