import type { Player, Row } from '#sample';
import { lookOf, personOf, toBytes } from '#sample';
import type { Progress } from './Progress';
import { HOUR } from './Progress';
import type { Rankings } from './Rankings';

interface Achiever {
  readonly id: Player['id'];
  readonly time: number;
}

const Refusal = { HAS: 1, NOT_YET: 2, NOTHING: 4 } as const;
/** The player's counter of rewards to claim. */
const AWARDS = 62;
/** Seconds between two counts while nobody does anything: robots take hours. */
const SLOW = 6 * HOUR;

/** What the first who get there open for all. */
export class Milestones {
  private readonly _achievers = this._player.shared('achievers', () => new Map<number, readonly Achiever[]>());
  private readonly _milestones = this._player.table('mydb_paihangbangchengjiu_tbl');
  private readonly _claimed = new Set<number>();
  /** When all were counted last, and whether one of them may have got further since then. */
  private readonly _counted = this._player.shared('achieversCounted', () => ({ time: 0, isDue: false }));
  /** What the client was told: 1 when there is something to claim. */
  private _awards = 0;
  /** The count that the player was told of. */
  private _told = 0;
  private _power = 0;

  constructor(
    private readonly _player: Player,
    private readonly _progress: Progress,
    private readonly _rankings: Rankings,
  ) {}

  login(): void {
    this._tellLog();
    this._awards = 0;
    this.look();
  }

  /** Counts anew, and tells whether there is something to claim. */
  look(): void {
    this._count();
    this._tellAwards();
  }

  /** Somebody may have got further. */
  expect(): void {
    this._counted.isDue = true;
  }

  claim(ids: readonly number[]): void {
    this._count();
    const open = this._claimable().filter((row) => ids.includes(row['索引|d']));
    const [first] = ids;
    if (!open.length) {
      const refusal = ids.length ? Refusal.NOT_YET : Refusal.NOTHING;
      this._player.result('28.1', this._claimed.has(first) ? Refusal.HAS : refusal);
      return;
    }
    for (const row of open) this._claimed.add(row['索引|d']);
    this._player.award(open.map((row) => row['达成奖励|s']).join('|'));
    this._tellLog();
    this._tellAwards();
  }

  /** Somebody may get there while the player is here. */
  follow(): void {
    if (this._player.power !== this._power) this._counted.isDue = true;
    this._power = this._player.power;
    if (this._counted.isDue || this._player.now - this._counted.time >= SLOW) this._count();
    if (this._counted.time !== this._told) this._tellAwards();
  }

  /** Rankings with something to claim. */
  tellOpen(types: readonly number[]): void {
    this._count();
    const open = new Set(this._claimable().map((row) => row['排行榜类型|d']));
    const asked = types.length ? types.filter((type) => open.has(type)) : [...open];
    this._player.send('28.8', { chartachtypes: [...new Set(asked)] });
  }

  /** Who was first at each milestone. */
  tellFirst(): void {
    this._count();
    const infos = this._milestones.flatMap((row) => {
      const [first] = this._achieversOf(row['索引|d']);
      return first ? [{ chartachindex: row['索引|d'], playerinfo: first }] : [];
    });
    this._player.send('28.2', { infos });
  }

  tellAchievers(chartachindex: number): void {
    this._count();
    this._player.send('28.3', { chartachindex, playerinfos: this._achieversOf(chartachindex) });
  }

  /** Counted once a minute, for all players: whoever has come so far since then came now. */
  private _count(): void {
    const { now } = this._player;
    if (now - this._counted.time < 60) return;
    Object.assign(this._counted, { time: now, isDue: false });
    for (const type of new Set(this._milestones.map((row) => row['排行榜类型|d']))) {
      const rows = this._rankings.rowsOf(type, true);
      for (const row of this._milestones) if (row['排行榜类型|d'] === type) this._add(row, rows);
    }
  }

  /** Notes who of a ranking has reached a milestone since the last count. */
  private _add(row: Row<'mydb_paihangbangchengjiu_tbl'>, ranking: ReturnType<Rankings['rowsOf']>): void {
    const { now } = this._player;
    const { opened } = this._progress;
    const known = this._achievers.get(row['索引|d']);
    const ids = new Set(known?.map(({ id }) => id));
    const fresh = ranking
      .filter(({ dwValue, guid }) => dwValue >= row['达成条件|d'] && !ids.has(guid))
      // Who was there before the first count came since the server opened, one after the other.
      .map(({ guid: id, rank = 0 }) => ({
        id,
        time: known ? now : opened + Math.floor(((now - opened) * rank) / (ranking.length + 1)),
      }));
    this._achievers.set(row['索引|d'], [...(known ?? []), ...fresh]);
  }

  private _tellAwards(): void {
    const finalValue = this._claimable().length ? 1 : 0;
    if (finalValue !== this._awards) this._player.send('2.2', { type: AWARDS, finalValue });
    this._awards = finalValue;
    this._told = this._counted.time;
  }

  private _tellLog(): void {
    this._player.send('28.7', { prizegetlog: [...this._claimed] });
  }

  private _claimable() {
    return this._milestones.filter(
      (row) => !this._claimed.has(row['索引|d']) && (this._achievers.get(row['索引|d'])?.length ?? 0) > 0,
    );
  }

  private _infoOf({ id, time }: Achiever) {
    const person = personOf(this._player, id);
    return {
      playeronlyid: id,
      timetick: time,
      playerlevel: person?.level ?? 1,
      headid: person ? lookOf(this._player, person) : 1,
      playername: toBytes(person?.name ?? ''),
    };
  }

  /** Who has deleted their account has no name any more. */
  private _achieversOf(index: number) {
    return (this._achievers.get(index) ?? [])
      .filter(({ id }) => !!personOf(this._player, id))
      .map((each) => this._infoOf(each));
  }
}
