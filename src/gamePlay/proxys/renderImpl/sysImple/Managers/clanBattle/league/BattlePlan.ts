import type { Guild, Person, Player, Row } from '#sample';
import { fightersAt, guildsOf, weekOf } from '#sample';
import { PLACES } from '../battleRules';
import type { BattleDays } from './BattleDays';

interface Place {
  readonly person: Person;
  /** Of the table, when nobody of the guild stands there. */
  readonly robotId: number;
}

export interface Challenge {
  readonly attacker: Person;
  readonly target: Person;
  readonly guild: Guild;
  readonly win: boolean;
  readonly time: number;
  readonly id: number;
  readonly star: number;
}

/** What one guild does in a battle. */
export interface Side {
  readonly guild: Guild;
  readonly foe: Guild;
  readonly places: readonly Place[];
  /** Most stars won at each place of the other guild, from 1. */
  readonly stars: Map<number, number>;
}

type Met = ReadonlyMap<number, readonly number[]>;

export interface Battle {
  readonly day: number;
  readonly sides: Map<number, Side>;
  readonly merits: Map<string, { readonly person: Person; readonly guild: Guild; merit: number; count: number }>;
  /** Whom each guild has met in the last battles, this one first. */
  readonly met: Met;
  records: readonly Challenge[];
  /** Until when robots have fought. */
  robots: number;
  isPaid: boolean;
}

/** Battles in which a guild doesn't meet the same one again. */
const REMEMBERED = 2;
const GROUP = 4;

export const total = ({ stars }: Side): number => [...stars.values()].reduce((sum, star) => sum + star, 0);

/** Which guilds meet, and who stands where. */
export class BattlePlan {
  private readonly _guilds = guildsOf(this._player);
  readonly robots = this._player.table('mydb_guildWar_tbl_utf8');
  private readonly _forms = this._player.table('mydb_cardobj_tbl');

  constructor(
    private readonly _player: Player,
    private readonly _days: BattleDays,
  ) {}

  /** `before` is whom guilds have met until now. */
  stage(day: number, before: Met = new Map()): Battle {
    const sides = new Map<number, Side>();
    const met = new Map(before);
    const { from } = this._days.session(day) ?? {};
    if (from !== undefined)
      for (const [guild, foe] of this._foesOn(day, before)) {
        sides.set(guild.id, { guild, foe, places: this._placesOf(guild), stars: new Map() });
        met.set(guild.id, [foe.id, ...(before.get(guild.id) ?? [])].slice(0, REMEMBERED));
      }
    const robots = this._player.beginOf(day) + (from ?? 0);
    return { day, sides, merits: new Map(), met, records: [], robots, isPaid: false };
  }

  rowAt(guild: Guild, place: number) {
    return this.robots.find((row) => row['公会等级|s'] === `${guild.level}` && row['位置编号|d'] === place);
  }

  /** Neighbours in the ranking meet in turn. If their number is odd, each of the last ones waits once. */
  private _foesOn(day: number, met: Met): ReadonlyMap<Guild, Guild> {
    const { ranking } = this._guilds;
    const rest = ranking.length % GROUP;
    const odd = rest % 2 ? Math.min(ranking.length, rest === 1 ? 5 : 3) : 0;
    const even = ranking.slice(0, ranking.length - odd);
    const last = ranking.slice(ranking.length - odd);
    const foes = new Map<Guild, Guild>();
    while (even.length) {
      // Two who are left over would always meet each other.
      const group = even.splice(0, even.length === GROUP + 2 ? GROUP + 2 : GROUP);
      for (const [one, other] of freshest(pairings(group), met)) foes.set(one, other).set(other, one);
    }
    const evening = this._days.sessions.indexOf(this._days.session(day)!);
    const turn = this._days.sessions.length * weekOf(day) + evening;
    for (const [i, guild] of last.entries()) {
      const against = last[(turn + odd - i) % odd];
      if (against !== guild) foes.set(guild, against);
    }
    return foes;
  }

  /** All members and the best of the table, who fill up, the strongest first. */
  private _placesOf(guild: Guild): Place[] {
    const members = [...guild.members.keys()].flatMap((id) => this._guilds.person(id) ?? []);
    const free = Math.max(0, PLACES - members.length);
    const others = this.robots.filter((row) => row['公会等级|s'] === `${guild.level}`).slice(0, free);
    return [
      ...members.map((person) => ({ person, robotId: 0 })),
      ...others.map((row) => ({ robotId: row['主键|d'], person: this._robotOf(row) })),
    ]
      .sort((a, b) => b.person.power - a.person.power)
      .slice(0, Math.max(PLACES, members.length));
  }

  private _robotOf(row: Row<'mydb_guildWar_tbl_utf8'>): Person {
    return {
      id: row['主键|d'],
      name: row['机器人名字|s'],
      power: row['机器人战斗力|d'],
      level: this._player.level,
      fighters: fightersAt(row['机器人阵容|s'], this._player.level).map((fighter) => ({
        ...fighter,
        cardid: this._formOf(fighter.cardid),
      })),
    };
  }

  /** The table names them as opponents: they fight as the heroes who they are. */
  private _formOf(opponent: number): number {
    const sign = this._player.row('mydb_monster_tbl', opponent)?.['战斗模型|d'];
    return this._forms.find((row) => row['英雄标识|d'] === sign)?.['英雄ID|d'] ?? opponent;
  }
}

type Pairs = readonly (readonly [Guild, Guild])[];

/** All ways in which an even number of guilds can meet, neighbours first. */
function pairings([first, ...others]: readonly Guild[]): Pairs[] {
  if (!first) return [[]];
  return others.flatMap((other) =>
    pairings(others.filter((each) => each !== other)).map((rest): Pairs => [[first, other], ...rest]),
  );
}

/** The first one in which the fewest meet again, and those not at once. */
function freshest(ways: readonly Pairs[], met: Met): Pairs {
  const staleness = (way: Pairs): number =>
    way.reduce((sum, [one, other]) => {
      const ago = met.get(one.id)?.indexOf(other.id) ?? -1;
      return sum + (ago < 0 ? 0 : 2 ** (REMEMBERED - ago));
    }, 0);
  return ways.reduce((best, way) => (staleness(way) < staleness(best) ? way : best));
}
