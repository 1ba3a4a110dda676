import type { Person, Player } from '#sample';
import { contestField, isPlayer, randomBelow, robotOf, seasonOf, toBytes } from '#sample';
import { MapActType } from '../../Others/MapActType';
import { DEFENCE, SEASON } from '../ladderRules';
import { Reports } from './Reports';

export const FIELD = contestField(MapActType.LADDER);

/** Seconds between two fights of robots. */
const PACE = 900;
/** Fights that are made up for at most. */
const MOST = 200;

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
}

export const same = (a: Person['id'], b: Person['id']): boolean => `${a}` === `${b}`;

/** As it fights: ids above 0 are players', whose names show a server. */
export const asFoe = (person: Person): Person => (isPlayer(person) ? person : { ...person, id: -Number(person.id) });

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
  }));

  readonly reports = new Reports(this._player, this);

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

  /** Somebody has won this place and leaves theirs to who stood there. For who is new only robots move down: no other player sinks. */
  take(rank: number, person: Person): void {
    const { order } = this.shared;
    const from = order.indexOf(person);
    if (from >= 0) {
      if (from > rank) [order[rank], order[from]] = [person, order[rank]];
      return;
    }
    let moving = person;
    for (let i = rank; i < order.length; i++)
      if (i === rank || !isPlayer(order[i])) [order[i], moving] = [moving, order[i]];
    order.push(moving);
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

  /** Who comes to a young server stands above the first who is weaker. Players defend their places, each against one of them. */
  private _letIn(): void {
    const { order } = this.shared;
    this.shared.company = this._player.robots;
    const met = new Set<Person>();
    for (const robot of this._robots()) {
      if (order.includes(robot)) continue;
      const rank = order.findIndex((each) => each.power < robot.power && !met.has(each));
      const holder = order[rank];
      if (!holder || !isPlayer(holder)) this.take(rank < 0 ? order.length : rank, robot);
      else {
        met.add(holder);
        this._challenge(holder, rank, robot);
      }
    }
  }

  private _challenge(holder: Player, rank: number, robot: Person): void {
    const terms = { insid: FIELD, by: asFoe(robot), against: holder, theirTeam: DEFENCE, isPublic: true };
    const { id, win } = this._player.battle(terms);
    const next = this.shared.order.findIndex((each, i) => i > rank && !isPlayer(each));
    this.take(win ? rank : next < 0 ? this.shared.order.length : next, robot);
    this.reports.note({ person: robot, rankbefore: -1 }, { person: holder, rankbefore: rank }, { id, win });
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
