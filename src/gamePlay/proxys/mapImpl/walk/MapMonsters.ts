import type { Player } from '#sample';
import type { MapPlace } from './MapPlace';
import { distance } from './MapPlace';

/** A kind of creatures. */
const MONSTER = 3;
/** Ids on the map. Those of scenes are lower. */
const FIRST = 100;
/** Ms for a cell. */
const SPEED = 520;
const DEAD = 1;
/** Seconds until the beaten are back. */
const BACK = 20;
/** Cells within which they strike back. */
const NEAR = 2;
const FULL = 1000;
/** What lives where. */
const monsters = [
  [1, 1000001, 44, 33],
  [1, 1000002, 52, 32],
  [1, 1000001, 64, 30],
  [2, 1000011, 14, 19],
  [2, 1000012, 30, 18],
  [2, 1000013, 48, 16],
  [3, 1000021, 20, 20],
  [3, 1000022, 36, 18],
  [3, 1000023, 44, 21],
] as const;

export interface Prey extends MapPlace {
  readonly id: number;
  readonly baseid: number;
  life: number;
  /** The second at which it is back; 0 while it stands. */
  back: number;
}

/** The monsters beside a player's way. */
export class MapMonsters {
  private readonly _all = monsters.map(
    ([map, baseid, x, y], i): Prey => ({ id: FIRST + i, map, baseid, x, y, life: FULL, back: 0 }),
  );

  constructor(private readonly _player: Player) {}

  /** One that stands on this map. */
  find(id: number, map: number): Prey | undefined {
    return this._on(map).find((prey) => prey.id === id);
  }

  /** All in a cell or beside it. */
  around(cell: Pick<MapPlace, 'x' | 'y'>, map: number): readonly Prey[] {
    return this._on(map).filter((prey) => distance(prey, cell) <= 1);
  }

  showOn(map: number): void {
    for (const prey of this._on(map)) this._show(prey);
  }

  /** `power` is that of the skill, in hundredths. */
  strike(prey: Prey, power: number): void {
    const player = this._player;
    const share = Math.min(0.5, Math.max(0.05, player.power / this._strengthOf(prey) / 4));
    prey.life = Math.max(0, prey.life - Math.ceil((FULL * share * power) / 100));
    const life = { nNowHP: prey.life, nMaxHp: FULL, nNowMp: 0, nMaxMp: 0, balancetype: 1 };
    player.send('121.4', { dwtmpid: prey.id, ...life });
    if (prey.life) return;
    prey.back = player.now + BACK;
    player.send('121.5', { dwTmpId: prey.id, curLifeState: DEAD });
  }

  /** The blows of those who have been hurt, as shares of a life. */
  blowsAt(place: MapPlace): number[] {
    return this._on(place.map)
      .filter((prey) => prey.life < FULL && distance(prey, place) <= NEAR)
      .map((prey) => Math.min(0.2, this._strengthOf(prey) / Math.max(1, this._player.power) / 10));
  }

  /** The beaten come back, seen by who is on their map. */
  comeBack(map: number): void {
    for (const prey of this._all) {
      if (!prey.back || this._player.now < prey.back) continue;
      Object.assign(prey, { back: 0, life: FULL });
      if (prey.map === map) this._show(prey);
    }
  }

  private _on(map: number): readonly Prey[] {
    return this._all.filter((prey) => prey.map === map && !prey.back);
  }

  private _rowOf({ baseid }: Prey) {
    return this._player.row('mydb_monster_tbl', baseid)!;
  }

  private _strengthOf(prey: Prey): number {
    return Math.max(1, Number(this._rowOf(prey)['展示战力|d']));
  }

  private _show(prey: Prey): void {
    const row = this._rowOf(prey);
    const { baseid, id: dwTmpId, map: mapid, x, y } = prey;
    const strength = { dwOnlyID: 0, nowhp: prey.life, maxhp: FULL, nowMP: 0, maxMP: 0 };
    const feature = { ...strength, btCretType: MONSTER, level: row['等级|d'], resfeature: [row['战斗模型|d']] };
    this._player.send('121.2', {
      dwTmpId,
      name: row['怪物名称|s'],
      baseid,
      mapid,
      x,
      y,
      dir: 4,
      speed: SPEED,
      feature,
    });
  }
}
