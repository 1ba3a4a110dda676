import type { Player, Row, SeasonNow } from '#sample';
import { seasonOf, serverOfClimber } from '#sample';

export interface Climber {
  readonly id: Player['id'];
  readonly name: string;
  readonly level: number;
  readonly look: number;
  /** Around their portrait; robots have none. */
  readonly frame?: number;
  readonly floor: number;
  readonly points: number;
}

const DAYS = 14;
const REST = 2;
/** How much earlier the best robot has reached the top than the season ends. */
const HASTE = 1.4;
const TOP = 100;
/** Their ids begin here: no player has such. */
const FIRST_ROBOT = 990_000;

/** Everybody who climbs the tower in a season, on all servers: players as they tell, robots by the clock. */
export class Climbers {
  /** They may take another name or look. */
  private readonly _players = new Map<string, { readonly who: Player } & Pick<Climber, 'floor' | 'points'>>();
  private readonly _robots: readonly { readonly row: Row<'mydb_bazhezhitajiqiren_tbl'>; readonly at: number }[];
  /** Those of each season: who comes to a young server later begins with the next one. */
  private readonly _casts = new Map<number, Climbers['_robots']>();

  static of(player: Player): Climbers {
    return player.everywhere.shared('overlord climbers', () => new Climbers(player));
  }

  static season(player: Player): SeasonNow {
    return seasonOf(player, DAYS, REST);
  }

  private constructor(private readonly _anyone: Player) {
    this._robots = _anyone.table('mydb_bazhezhitajiqiren_tbl').map((row, at) => ({ row, at }));
  }

  /** How far a player has come in a season. */
  note(season: number, who: Player, floor: number, points: number): void {
    const key = `${season} ${who.id}`;
    // Of equals the first to have come so far stands ahead.
    this._players.delete(key);
    this._players.set(key, { who, floor, points });
  }

  /** They are gone for good. */
  drop(player: Player): void {
    for (const [key, { who }] of this._players) if (who === player) this._players.delete(key);
  }

  /** How far a player is in a season. */
  floorOf({ id }: Pick<Player, 'id'>, season: number): number {
    return this._players.get(`${season} ${id}`)?.floor ?? 0;
  }

  /** Robots at a moment of the season, 0 to 1. */
  robots(moment: number, season = Climbers.season(this._anyone).number): readonly Climber[] {
    return this._castOf(season).map(({ at, row }, i, { length }) => {
      const floor = Math.floor(TOP * (1 - i / length) ** 1.3 * Math.min(1, moment * HASTE));
      // Role ids begin with the number of their server.
      const id = serverOfClimber(at) * 1_000_000 + FIRST_ROBOT + at;
      const sign = Number(row['头像ID|s'].split('_')[1]);
      const look = this._anyone.row('mydb_changeappearance_tbl', sign) ? sign : (at % 2) + 1;
      // Each floor gives ten points more than the one below.
      return { id, name: row['名字_utf8|s'], level: row['等级|d'], look, floor, points: 5 * floor * (floor + 1) };
    });
  }

  private _castOf(season: number): Climbers['_robots'] {
    const { everywhere } = this._anyone;
    const known = this._casts.get(season);
    const cast =
      known ?? this._robots.filter(({ at, row }) => everywhere.hasCome({ id: -at - 1, level: row['等级|d'] }));
    this._casts.set(season, cast);
    return cast;
  }

  /** The best first. */
  ranked(season: number, moment: number): readonly Climber[] {
    const players = [...this._players].flatMap(([key, { floor, points, who }]) => {
      const { frame, id, level, look, name } = who;
      return key.startsWith(`${season} `) ? { id, name, level, look, frame, floor, points } : [];
    });
    return [...players, ...this.robots(moment, season)]
      .filter(({ points }) => points > 0)
      .sort((a, b) => b.points - a.points);
  }

  /** From 1; 0 is none. */
  placeOf({ id }: Pick<Player, 'id'>, season: number): number {
    return this.ranked(season, 1).findIndex((climber) => `${climber.id}` === `${id}`) + 1;
  }
}

export const momentOf = ({ begin, end }: SeasonNow, now: number): number => Math.min(1, (now - begin) / (end - begin));
