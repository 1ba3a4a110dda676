import type { Answer } from '#game';
import type { Person, Player } from '#sample';
import { isPlayer, randomBelow, robotOf, seasonOf, toBytes } from '#sample';
import { SEASON } from '../ladderRules';

/** Seconds between two fights of robots. */
const PACE = 900;
/** Fights that are made up for at most. */
const MOST = 200;
export type Report = NonNullable<Answer<'31.25'>['records']>[number];

/** All players share it. */
interface Ladder {
  season: number;
  /** The best first. */
  order: Person[];
  /** Seasons' last ranks of players who have not come back since. */
  due: Map<string, number>;
  fought: number;
  /** The server's company when others last came to the ladder. */
  company: Player['robots'];
  readonly votes: Map<string, number>;
  readonly records: Map<string, readonly Report[]>;
}

export const same = (a: Person['id'], b: Person['id']): boolean => `${a}` === `${b}`;

/** Who stands where on the ladder of a server. */
export class Rungs {
  private readonly _rows = this._player.table('mydb_tiantijiqiren_tbl_utf8');
  readonly shared = this._player.shared<Ladder>('ladder', () => ({
    season: this.season.number,
    order: this._robots(),
    due: new Map(),
    fought: this._player.now,
    company: this._player.robots,
    votes: new Map(),
    records: new Map(),
  }));

  constructor(private readonly _player: Player) {}

  get season() {
    return seasonOf(this._player, SEASON, 0);
  }

  /** The list as it is now. */
  now(): Ladder {
    const { begin, number } = this.season;
    if (number !== this.shared.season) {
      for (const [i, person] of this.shared.order.entries())
        if (isPlayer(person)) this.shared.due.set(`${person.id}`, i);
      Object.assign(this.shared, { season: number, order: this._robots(), fought: begin });
    }
    // Whoever stood below somebody who is gone for good moves up.
    const gone = this.shared.order.filter((person) => isPlayer(person) && !this._player.players.includes(person));
    for (const person of gone) this.shared.order.splice(this.shared.order.indexOf(person), 1);
    if (this.shared.company !== this._player.robots) this._letIn();
    this._climbOn();
    return this.shared;
  }

  /** From 0; -1 for who doesn't take part. */
  rankOf(id: Person['id']): number {
    return this.now().order.findIndex((each) => same(each.id, id));
  }

  infoOf(person: Person, rank: number) {
    return {
      ...this.idsOf(person),
      name: toBytes(person.name),
      headid: this.lookOf(person),
      headframeid: person.frame,
      lev: person.level,
      fightscore: person.power,
      bodyid: person.body ?? this.lookOf(person),
      rank,
    };
  }

  lookOf(person: Person): number {
    return isPlayer(person)
      ? person.look
      : (this._rows.find((row) => row['机器人id|d'] === Number(person.id))?.['形象|d'] ?? 0);
  }

  idsOf(person: Person) {
    return isPlayer(person) ? { onlyid: person.id } : { botid: Number(person.id) };
  }

  private _robots() {
    const all = this._player.known('ladder robots', () =>
      this._rows.map((row) =>
        robotOf({
          id: row['机器人id|d'],
          name: row['名字|s'],
          level: row['等级|d'],
          power: row['战力|d'],
          team: row['阵容|s'],
        }),
      ),
    );
    return all.filter((robot) => this._player.hasCome(robot));
  }

  /** Who comes to a young server stands above the first who is weaker. */
  private _letIn(): void {
    const { order } = this.shared;
    this.shared.company = this._player.robots;
    for (const robot of this._robots()) {
      if (order.includes(robot)) continue;
      const at = order.findIndex(({ power }) => power < robot.power);
      order.splice(at < 0 ? order.length : at, 0, robot);
    }
  }

  /** What robots have done since somebody looked. */
  private _climbOn() {
    const { fought, order } = this.shared;
    const fights = Math.min(MOST, Math.floor((this._player.now - fought) / PACE));
    if (fights <= 0) return;
    this.shared.fought = this._player.now;
    for (let i = 0; i < fights; i++) {
      const at = 1 + randomBelow(order.length - 1);
      const above = order[at - 1];
      const below = order[at];
      const isTaken = Math.random() * (above.power + below.power) < below.power;
      if (isTaken && !isPlayer(above) && !isPlayer(below)) order.splice(at - 1, 2, below, above);
    }
  }
}
