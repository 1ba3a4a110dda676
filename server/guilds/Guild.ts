import type { Int64 } from '#netData';
import type { Person } from '../Player';

/** What a member may do grows with the number. */
export const Position = { MEMBER: 0, VICE: 1, MASTER: 2 } as const;
/** Those that the guild remembers. */
const EVENTS = 50;

export interface Member {
  readonly id: string;
  position: number;
  /** Server seconds. */
  readonly joined: number;
  /** Contribution, in all and on one day. */
  total: number;
  today: number;
  day: number;
  /** The level of the member's own activity. */
  activity: number;
}

/** Kinds of events. */
export const GuildNews = { JOINED: 1, LEFT: 2, DONATED: 3, RED_BAG: 4, BOSS: 5, REALM: 6 } as const;

export interface GuildEvent {
  readonly time: number;
  readonly type: number;
  readonly name: string;
  readonly level: number;
  readonly text: string;
}

/** What the guild asks of those who want to join. */
export interface JoinRule {
  readonly asks: boolean;
  readonly level: number;
  readonly power: number;
}

/** One guild. Whether a member may do something, `Guilds` decides. */
export class Guild {
  level = 1;
  funds = 0;
  /** Points of activity to spend, and those of this week. */
  activity = 0;
  weekActivity = 0;
  rule: JoinRule = { asks: false, level: 0, power: 0 };
  readonly members = new Map<string, Member>();
  /** With the second at which each applied. */
  readonly applicants = new Map<string, number>();
  /** The latest first. */
  events: readonly GuildEvent[] = [];
  /** Members that were sent away on one day. */
  expelled = { day: 0, count: 0 };
  /** Calls for members on one day. */
  recruited = { day: 0, count: 0 };
  private readonly _states = new Map<string, unknown>();

  constructor(
    readonly id: number,
    readonly name: string,
    public notice: string,
    readonly founded: number,
  ) {}

  /** What a feature keeps for the guild; whoever asks first makes it. */
  state<T>(name: string, make: () => T): T {
    if (!this._states.has(name)) this._states.set(name, make());
    return this._states.get(name) as T;
  }

  member(id: Int64): Member | undefined {
    return this.members.get(`${id}`);
  }

  get master(): Member | undefined {
    return this._of(Position.MASTER)[0];
  }

  get vices(): number {
    return this._of(Position.VICE).length;
  }

  join(id: Int64, now: number, position: number): Member {
    const member = { id: `${id}`, position, joined: now, total: 0, today: 0, day: 0, activity: 1 };
    this.members.set(member.id, member);
    this.applicants.delete(member.id);
    return member;
  }

  contribute(member: Member, amount: number, day: number): void {
    if (member.day !== day) Object.assign(member, { day, today: 0 });
    member.today += amount;
    member.total += amount;
  }

  tell(type: number, { level, name }: Person, text: string, time: number): void {
    this.events = [{ type, name, level, text, time }, ...this.events].slice(0, EVENTS);
  }

  private _of(position: number): Member[] {
    return [...this.members.values()].filter((member) => member.position === position);
  }
}
