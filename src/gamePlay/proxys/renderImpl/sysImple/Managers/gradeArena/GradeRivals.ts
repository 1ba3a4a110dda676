import type { Answer } from '#game';
import type { Briefing, Person, Player } from '#sample';
import { displayOf, fightersAt, isPlayer, lookOfPerson, robotRow, robotsOf } from '#sample';
import { SIZES, TEAMS } from './gradeRules';

type Fighters = Person['fighters'];

interface Robot extends Person {
  readonly look: number;
  /** Its row in the arena's own table; 0 for those of the server arena, who come as players do. */
  readonly row: number;
  readonly points: number;
  /** Its three line-ups. */
  readonly hands: readonly Person[];
}

/** Ids begin with the number of somebody's server. */
const SERVER = 1_000_000;
const FIRST_SERVER = 3;
/** How many servers there are. */
const SERVERS = 7;
const ROBOT = 900_000;
/** What each line-up has of somebody's power. */
const SHARES = [0.3, 0.68, 0.5];
/** In all line-ups. */
const HEROES = SIZES.reduce((sum, size) => sum + size, 0);

/** All who take part besides players. */
export class GradeRivals {
  readonly robots: readonly Robot[];
  private readonly _byId: ReadonlyMap<string, Robot>;

  constructor(private readonly _player: Player) {
    this.robots = _player.known('robots of the grade arena', () => {
      const own = this._ownRobots();
      return [...own, ...this._guests(own)];
    });
    this._byId = new Map(this.robots.map((robot) => [`${robot.id}`, robot]));
  }

  /** Somebody with one of their line-ups. */
  handOf(person: Person, at: number): Person {
    return this._robot(person)?.hands[at] ?? person;
  }

  lookOf(person: Person): number {
    return this._robot(person)?.look ?? lookOfPerson(person);
  }

  figureOf(person: Person): number {
    return person.body ?? this.lookOf(person);
  }

  rowOf(person: Person): number {
    return this._robot(person)?.row ?? 0;
  }

  powersOf(person: Person): number[] {
    if (isPlayer(person)) return TEAMS.map((type) => Math.round(Number(person.teams[type].fightscore)));
    return TEAMS.map((_, i) => Math.round(this.handOf(person, i).power));
  }

  /** One of somebody's line-ups as others see it before the fight; hidden ones come without heroes. */
  planOf(person: Person, at: number): Briefing['leftPlayer'] {
    const { level, name } = person;
    const known = { onlyid: person.id, name, level, fightscore: this.powersOf(person)[at] };
    if (!isPlayer(person)) {
      const fighters = this.handOf(person, at).fighters;
      return {
        ...known,
        fightobjs: fighters.map(({ cardid, lev, postype }) => ({ cardid, cardlev: lev, fightpos: postype })),
      };
    }
    const { infos, ishide } = person.teams[TEAMS[at]];
    if (ishide) return { ...known, fightscore: 0 };
    const fightobjs = infos.flatMap(({ cardonlyid, postype: fightpos }) => {
      const hero = person.heroes.get(cardonlyid);
      return hero ? [{ cardid: hero.cardid, cardlev: hero.lev, fightpos }] : [];
    });
    return { ...known, fightobjs };
  }

  /** Somebody as a player whom one meets; guests hide their first line-up now and then. */
  displayOf(person: Person): Answer<'2.17'>['displayInfo'] {
    if (isPlayer(person)) return displayOf(person);
    const hands = TEAMS.map((type, i) => [type, this.handOf(person, i)] as const);
    const formationOnlyIds: { ishide?: boolean; scoreVal?: number; onlyId?: number[] }[] = [];
    for (let type = 0; type <= TEAMS[2]; type++) formationOnlyIds.push({});
    for (const [i, [type, { fighters, power }]] of hands.entries())
      formationOnlyIds[type] = {
        ishide: i === Number(person.id) % 4,
        scoreVal: Math.round(power),
        onlyId: fighters.map(({ cardonlyid }) => cardonlyid),
      };
    const look = this.lookOf(person);
    return {
      simpleinfo: {
        onlyId: person.id,
        myname: person.name,
        lev: person.level,
        headId: look,
        bodyId: this.figureOf(person),
      },
      formations: hands.flatMap(([, { fighters }]) =>
        fighters.map(({ cardid, cardonlyid, insqua, lev }) => ({
          cardid,
          cardonlyid,
          cardlev: lev,
          cardqualev: insqua,
        })),
      ),
      formationOnlyIds,
    };
  }

  private _robot({ id }: Person): Robot | undefined {
    return this._byId.get(`${id}`);
  }

  private _ownRobots(): Robot[] {
    return this._player.table('mydb_mijingjiqiren_tbl_utf8').map((row) => {
      const id = row['机器人ID|d'];
      const level = row['等级|d'];
      const who = { id: (FIRST_SERVER + (id % SERVERS)) * SERVER + ROBOT + id, name: row['名字|s'], level };
      const powers = [row['阵容1战力|d'], row['阵容2战力|d'], row['阵容3战力|d']];
      const hands = [row['阵容1|s'], row['阵容2|s'], row['阵容3|s']].map((text, i) => ({
        ...who,
        power: powers[i],
        fighters: fightersAt(text, level, 10 * i + 1),
      }));
      const power = powers.reduce((sum, each) => sum + each, 0);
      const { 形象ID: look, 积分: points } = { 形象ID: row['形象ID|d'], 积分: row['积分|d'] };
      return { ...who, power, fighters: hands[2].fighters, look, row: id, points, hands };
    });
  }

  /** The stronger ones of all server arenas come along, each when they have come that far. They borrow heroes of each other for the third line-up. */
  private _guests(own: readonly Robot[]): Robot[] {
    const robots = robotsOf(this._player);
    const least = this._player.row('mydb_FunctionOpen_tbl', 144)?.['开启等级|d'] ?? 0;
    return robots.flatMap((robot, at) => {
      if (robot.level < least) return [];
      const fighters = findDifferent([...robots.slice(at), ...robots], HEROES);
      let from = 0;
      const hands = SIZES.map((size, i): Person => {
        const chosen = fighters.slice(from, from + size);
        from += size;
        const placed = chosen.map((each, postype) => ({ ...each, postype, cardonlyid: 10 * i + postype + 1 }));
        return { ...robot, power: Math.round(robot.power * SHARES[i]), fighters: placed };
      });
      const power = hands.reduce((sum, each) => sum + each.power, 0);
      const points = own.find((each) => each.power > power)?.points ?? own.at(-1)!.points;
      const head = this._player.table('mydb_racebot_tbl_utf8')[robotRow(robot) - 1]?.['头像id|s'] ?? '';
      return [{ ...robot, power, look: Number(head.replace('hero_', '')) || 1, row: 0, points, hands }];
    });
  }
}

/** So many heroes of these people, each of another kind. */
function findDifferent(people: readonly Person[], count: number): Fighters {
  const byKind = new Map<number, Fighters[number]>();
  for (const { fighters } of people)
    for (const fighter of fighters) {
      const kind = Math.floor(fighter.cardid / 100);
      if (!byKind.has(kind)) byKind.set(kind, fighter);
      if (byKind.size === count) return [...byKind.values()];
    }
  return [...byKind.values()];
}
