import type { Answer } from '#game';
import type { Person, Player, Row } from '#sample';
import { guildsOf, isPlayer, oneOf, takeOne } from '#sample';

type Goods = Row<'mydb_yunbiao_tbl'>;
/** Of a robbery. The other one is named as they are called when somebody reads it. */
type Report = Omit<NonNullable<Answer<'31.126'>['recinfos']>[number], 'targetname'> & { readonly other: Person };

/** Somebody's goods, on the road or waiting for their owner. */
export interface Convoy {
  readonly owner: Person;
  readonly goods: Goods;
  readonly helper?: Person;
  /** How often it brings its reward, and how much more or less than usual robbers take of it, in ten-thousandths. */
  readonly multiple: number;
  readonly loss: number;
  /** Server seconds. */
  ends: number;
  robbed: number;
  /** Who has lain in wait for it, by id: each does so once. */
  readonly robbers: Set<string>;
  /** When robots lie in wait for it. */
  raids: readonly number[];
}

/** Robots' convoys that a player finds on the road. */
const CROWD = 12;
/** From how many of their equals they come. */
const NEAR = 24;
const RECORDS = 20;
/** Of a hundred robots, how many bring no better goods than each grade. */
const GRADES = [30, 58, 80, 93, 100];
const HELPED = 0.4;
const ROBBED = 0.25;

/** The road that all convoys of the server take. */
export class ConvoyRoad {
  private readonly _convoys = new Map<string, Convoy>();
  private readonly _records = new Map<string, readonly Report[]>();
  /** Owners who haven't read yet what has befallen their convoys. */
  readonly unread = new Set<Person['id']>();

  static of(player: Player): ConvoyRoad {
    return player.shared('convoys', () => new ConvoyRoad());
  }

  find(id: Person['id']): Convoy | undefined {
    return this._convoys.get(`${id}`);
  }

  send(convoy: Convoy): void {
    this._convoys.set(`${convoy.owner.id}`, convoy);
  }

  /** Its owner has what it brought. */
  remove({ id }: Person): void {
    this._convoys.delete(`${id}`);
  }

  /** Those on their way, and the player's own until it is unloaded. Robots as strong as the player are always among them. */
  seenBy(player: Player): Convoy[] {
    this._goOn(player);
    return [...this._convoys.values()].filter(({ ends, owner }) => owner === player || ends > player.now);
  }

  note(person: Person, report: Report): void {
    // What robots did while their victim was away comes to light late.
    const reports = [...this.recordsOf(person), report].sort((a, b) => (a.rectime ?? 0) - (b.rectime ?? 0));
    this._records.set(`${person.id}`, reports.slice(-RECORDS));
  }

  /** The latest last. */
  recordsOf({ id }: Person): readonly Report[] {
    return this._records.get(`${id}`) ?? [];
  }

  private _goOn(player: Player): void {
    const { now, power, robots } = player;
    for (const [id, { ends, owner }] of this._convoys) if (!isPlayer(owner) && ends <= now) this._convoys.delete(id);
    const equals = [...robots].sort((a, b) => Math.abs(a.power - power) - Math.abs(b.power - power)).slice(0, NEAR);
    const waiting = equals.filter(({ id }) => !this.find(id));
    for (let missing = CROWD - (equals.length - waiting.length); missing > 0 && waiting.length; missing--) {
      const owner = takeOne(waiting);
      this.send(this._robotsConvoy(player, owner));
    }
  }

  private _robotsConvoy(player: Player, owner: Person): Convoy {
    const guilds = guildsOf(player);
    const rows = player.table('mydb_yunbiao_tbl');
    const luck = Math.random() * 100;
    const goods = rows.find((_, i) => luck < GRADES[i]) ?? rows[0];
    const mates = [...(guilds.of(owner)?.members.keys() ?? [])].filter((id) => id !== `${owner.id}`);
    const mate = Math.random() < HELPED ? oneOf(mates) : undefined;
    const helper = mate && guilds.isRobot(mate) ? guilds.person(mate) : undefined;
    // Some have been under way for a while.
    const ends = player.now + Math.ceil(goods['任务时间|d'] * (0.2 + 0.8 * Math.random()));
    const robbed = Number(Math.random() < ROBBED);
    return { owner, goods, helper, ends, robbed, multiple: 1, loss: 0, robbers: new Set(), raids: [] };
  }
}
