import type { Guild, Person } from '#sample';
import type { Team } from './Team';

/** Somebody who takes part in a race, and what they have done in it. */
export class Member {
  teams: readonly Team[] = [];
  /** What they chose for this season; 0 is nothing. */
  option = 0;
  kills = 0;
  deaths = 0;
  revives = 0;
  bestCombo = 0;
  killScore = 0;
  occupationScore = 0;
  maintainScore = 0;
  /** Forts that their teams took. */
  taken = 0;
  /** Revivals of their teams, which grow dearer. */
  revived = 0;
  /** `manned` as the player knows it. */
  shownManned = '';
  /** When they joined the guild, in server seconds: they may have left it since. */
  readonly joined: number;

  constructor(
    readonly person: Person,
    readonly sect: Sect,
  ) {
    this.joined = sect.guild?.member(person.id)?.joined ?? 0;
  }

  /** How many heroes each of their teams has now. */
  get manned(): string {
    return this.teams.map(({ fighters }) => fighters.length).join();
  }

  get score(): number {
    return this.killScore + this.occupationScore + this.maintainScore;
  }
}

/** A guild in a race. */
export class Sect {
  readonly members = new Map<string, Member>();
  /** Where its teams begin and come back to; 0 once it has no fort. */
  birth = 0;
  readonly marks = new Map<number, { readonly type: number; readonly time: number }>();
  /** Orders that the master has given, with their seconds. */
  readonly orders = new Map<number, number>();
  /** How much faster it marches, and how much harder it strikes, in ten-thousandths. */
  haste = 0;
  force = 0;
  /** The second at which an order wears off. */
  hasteUntil = 0;
  forceUntil = 0;

  constructor(
    readonly id: number,
    readonly name: string,
    /** Those of other servers are only known by name. */
    readonly guild?: Guild,
  ) {}

  member(person: Person): Member {
    const known = this.members.get(`${person.id}`);
    if (known) return known;
    const member = new Member(person, this);
    this.members.set(`${person.id}`, member);
    return member;
  }

  get hasTeams(): boolean {
    return [...this.members.values()].some(({ teams }) => teams.length > 0);
  }

  sum(of: 'deaths' | 'kills' | 'revives'): number {
    return [...this.members.values()].reduce((sum, member) => sum + member[of], 0);
  }

  /** Who has the most of something. */
  best(of: (member: Member) => number): { readonly member: Member; readonly value: number } | null {
    const [first] = [...this.members.values()].map((member) => ({ member, value: of(member) })).sort(byValue);
    return first?.value ? first : null;
  }
}

const byValue = (a: { readonly value: number }, b: { readonly value: number }): number => b.value - a.value;
