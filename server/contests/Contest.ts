import { takeOne } from '#src/game/orv/render/sysTools/utils/oneOf';
import type { StoredFight } from '../battleTypes';
import type { Person, Player } from '../Player';
import { archiveOf } from './Archive';
import { Score } from './Score';
import type { SeasonNow } from './Season';
import { seasonOf } from './Season';

export class Contestant extends Score {
  constructor(
    readonly person: Person,
    clock: Pick<Player, 'now'>,
    points = 0,
  ) {
    super(clock, points);
  }
}

interface ContestRules {
  /** Days of a season, and hours of rest at its end: a week with two hours if not given. */
  readonly days?: number;
  readonly rest?: number;
  /** Players of all servers take part. */
  readonly isBetweenServers?: boolean;
  /** The robots that take part, the strongest first: all of the arena's if not given. */
  readonly robots?: readonly Person[];
  /** How strong somebody is here, where it isn't their main line-up that fights. */
  strengthOf?(person: Person): number;
  /** Robots keep their points, as the client has them in their rows. */
  readonly isStill?: boolean;
  /** Points at the beginning of a season. It is told how far up robots stand, from 1 to 0; players begin with 0. */
  begin(share: number, person: Person): number;
}

/** Seconds between two fights of robots. */
const PACE = 600;
/** Fights that are made up for at most. */
const MOST = 300;
/** Rivals come from so many of those who are next weaker or stronger. */
const NEAR = 10;
/** Nobody much weaker or stronger is among them, while there are others. */
const EQUAL = 0.85;
/** What a fight between equals is worth. */
const STAKE = 20;
/** What any fight is worth at least. */
const LEAST = 6;
/** The loser gives this share of what the winner gains. */
const LOST = 0.6;

/**
 * Who stands where in a contest: all players who take part, and robots, who go on while players are away.
 * Seasons end by the clock; what somebody has reached is told to whoever asks for it.
 */
export class Contest<R = unknown> {
  private _members = new Map<string, Contestant>();
  private _season: SeasonNow;
  private _fought: number;
  /** The company of which some were last let in. */
  private _admitted: readonly Person[] | null = null;
  /** Places of the season before, from 1, that nobody has asked for. */
  private _due = new Map<string, number>();
  private readonly _records = new Map<string, R[]>();
  /** How all stood when the season before ended, the best first. */
  ended: readonly Contestant[] = [];

  /** One for all players, by its name. */
  static of<R = unknown>(player: Player, name: string, rules: ContestRules): Contest<R> {
    return (rules.isBetweenServers ? player.everywhere : player).shared(
      `contest ${name}`,
      () => new Contest<R>(player, rules),
    );
  }

  private constructor(
    private readonly _anyone: Player,
    private readonly _rules: ContestRules,
  ) {
    this._season = seasonOf(_anyone, _rules.days, _rules.rest);
    this._fought = _anyone.now;
    this._admitRobots();
  }

  get season(): SeasonNow {
    const { days, rest } = this._rules;
    const season = seasonOf(this._anyone, days, rest);
    if (season.number !== this._season.number) {
      this.ended = this._sorted();
      const players = this.ended.flatMap(({ person }, i) => (isPlayer(person) ? [[idOf(person), i + 1]] : []));
      this._due = new Map([...this._due, ...(players as [string, number][])]);
      this._members.clear();
      this._admitted = null;
      this._fought = season.begin;
    }
    this._season = season;
    if (this._admitted !== this._company.robots) this._admitRobots();
    return season;
  }

  /** The best first. */
  get list(): readonly Contestant[] {
    if (this.season.isOpen && !this._rules.isStill) this._fightOn();
    return this._sorted();
  }

  /** Somebody's place, from 1; -1 for who doesn't take part. */
  placeOf(person: Person): number {
    const index = this.list.findIndex((each) => idOf(each.person) === idOf(person));
    return index < 0 ? -1 : index + 1;
  }

  find(id: Person['id']): Contestant | undefined {
    return this._members.get(`${id}`);
  }

  /** Whoever fights takes part. */
  join(person: Person): Contestant {
    const member = this.find(person.id) ?? new Contestant(person, this._anyone, this._rules.begin(0, person));
    this._members.set(idOf(person), member);
    return member;
  }

  /** Moves the points of both: who beats somebody better gains more. Gives what the first one's have changed by. */
  settle(attacker: Contestant, defender: Contestant, win: boolean): number {
    const [winner, loser] = win ? [attacker, defender] : [defender, attacker];
    const gain = Math.min(2 * STAKE, Math.max(LEAST, Math.round(STAKE + (loser.points - winner.points) / 25)));
    const loss = Math.min(loser.points, Math.round(gain * LOST));
    winner.points += gain;
    loser.points -= loss;
    return win ? gain : -loss;
  }

  /** So many to choose from, weaker, alike and stronger than somebody, the weakest first. */
  rivalsOf(person: Person, count = 5): Contestant[] {
    const strengthOf = (who: Person): number => this._rules.strengthOf?.(who) ?? who.power;
    const byStrength = (a: Contestant, b: Contestant): number => strengthOf(a.person) - strengthOf(b.person);
    const others = this.list.filter((each) => idOf(each.person) !== idOf(person)).sort(byStrength);
    const weaker = others.filter((each) => strengthOf(each.person) < strengthOf(person));
    const stronger = others.slice(weaker.length);
    const below = Math.max(count - Math.min(stronger.length, Math.floor(count / 2)), 0);
    const own = strengthOf(person);
    const equalsIn = (some: readonly Contestant[]): number =>
      some.filter((each) => strengthOf(each.person) >= EQUAL * own && strengthOf(each.person) <= own / EQUAL).length;
    const near = pick(weaker.slice(-Math.min(NEAR, Math.max(below, equalsIn(weaker)))), below);
    const above = count - near.length;
    const far = pick(stronger.slice(0, Math.min(NEAR, Math.max(above, equalsIn(stronger)))), above);
    return [...near, ...far].sort(byStrength);
  }

  /**
   * So many of those whom somebody with these points is matched with. Who is stronger than others there meets some who stand higher,
   * by up to `reach` points: nobody needs weeks to come to their equals.
   */
  matchesFor(person: Person, points: number, reach: number, count: number): Contestant[] {
    const strengthOf = (who: Person): number => this._rules.strengthOf?.(who) ?? who.power;
    const others = this.list.filter((each) => idOf(each.person) !== idOf(person));
    const stronger = others.filter((each) => strengthOf(each.person) > strengthOf(person)).length;
    const deserved = others[Math.min(stronger, others.length - 1)]?.points ?? points;
    const aim = points + Math.min(reach, Math.max(0, (deserved - points) / 2));
    return others.sort((a, b) => Math.abs(a.points - aim) - Math.abs(b.points - aim)).slice(0, count);
  }

  /** The place that somebody had at the end of a season, told once; 0 for none. */
  takeDue(person: Person): number {
    void this.season;
    const place = this._due.get(idOf(person)) ?? 0;
    this._due.delete(idOf(person));
    return place;
  }

  /** Keeps a record for each of them, the latest first. */
  note(record: R, ...people: readonly Person[]): void {
    for (const person of people) this._records.set(idOf(person), [record, ...this.recordsOf(person)].slice(0, 20));
  }

  recordsOf(person: Person): readonly R[] {
    return this._records.get(idOf(person)) ?? [];
  }

  private get _company(): Player['everywhere'] {
    return this._rules.isBetweenServers ? this._anyone.everywhere : this._anyone;
  }

  /** Players who have deleted their account are out. */
  private _sorted(): Contestant[] {
    const { players } = this._anyone.everywhere;
    for (const [id, { person }] of this._members)
      if (isPlayer(person) && !players.includes(person)) this._members.delete(id);
    return [...this._members.values()].sort(Score.compare);
  }

  /** A young server's robots are joined by stronger ones from day to day. */
  private _admitRobots(): void {
    const company = this._company;
    const robots = this._rules.robots?.filter((robot) => company.hasCome(robot)) ?? company.robots;
    this._admitted = company.robots;
    for (const [i, person] of robots.entries())
      if (!this.find(person.id))
        this._members.set(
          idOf(person),
          new Contestant(person, this._anyone, this._rules.begin(1 - i / robots.length, person)),
        );
  }

  /** What robots have done since somebody looked. */
  private _fightOn(): void {
    const { now } = this._anyone;
    const fights = Math.min(MOST, Math.floor((now - this._fought) / PACE));
    if (fights <= 0) return;
    this._fought = now;
    const robots = this._sorted().filter(({ person }) => !isPlayer(person));
    for (let i = 0; i < fights && robots.length > 1; i++) {
      const at = Math.floor(Math.random() * (robots.length - 1));
      const a = robots[at];
      const b = robots[at + 1];
      this.settle(a, b, Math.random() * (a.person.power + b.person.power) < a.person.power);
    }
  }
}

const idOf = ({ id }: Person): string => `${id}`;

export const isPlayer = (person: Person): person is Player => 'heroes' in person;

/** Where contests are fought, by `MapActType`. */
export const contestField = (act: number): number => 65_502_000 + act;

/** A battle that anybody has fought lately. */
export const storedFight = (player: Player, id: Person['id']): StoredFight | undefined =>
  archiveOf(player).find(id) ??
  player.everywhere.players.flatMap(({ lastFights }) => lastFights).find((fight) => `${fight.id}` === `${id}`);

/** So many of them, each once. */
export function pick<T>(from: readonly T[], count: number): T[] {
  const left = [...from];
  return Array.from({ length: Math.min(count, left.length) }, () => {
    const one = takeOne(left);
    return one;
  });
}
