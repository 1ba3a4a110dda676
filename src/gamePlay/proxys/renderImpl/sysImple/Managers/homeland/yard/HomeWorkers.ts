/*
 * Keeps who works in which building, and works out what they add there. The lists `heroid` and
 * `petid` of the buildings are the only record: `itemid` is the worker and `itemcount` the place,
 * counted from 0. A worker's kind and star lead to a table row, which says whether they may work
 * and what they bring.
 */
import type { pbBuildingInfo } from '#netData';
import type { Player, Row } from '#sample';
import { numbers, Pets, Yard } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import type { Pace } from './Store';

/** Kinds of them, as the tables have them. */
export const Worker = { PETS: 1, HEROES: 2 } as const;

/** Heroes and beasts who work in the buildings. */
export class HomeWorkers {
  private readonly _yard = Yard.of(this._player);
  private readonly _stars = this._player.table('mydb_jiayuanshangzhen_tb');

  constructor(private readonly _player: Player) {}

  canWork(kind: number, id: number): boolean {
    return !!this._rateOf(kind, id)?.['是否可上阵|d'];
  }

  placesOf(building: pbBuildingInfo): number {
    return (this._yard.rowOf(building)?.['上阵格子数量|d'] ?? 0) + this._player.privilege(eTeQuanType.JIAYUAN_ZHUSHOU);
  }

  /** Somebody takes a place, whose ever it was. */
  place(building: pbBuildingInfo, kind: number, id: number, place: number): void {
    // First out of all buildings, so that nobody works twice. If hero 7 moves to place 1 where
    // hero 9 is, 7 leaves the old building and 9 is dropped. Callers check the place and the
    // worker beforehand.
    this.dismiss(kind, id);
    const list = kind === Worker.PETS ? 'petid' : 'heroid';
    const others = building[list].filter(({ itemcount }) => Number(itemcount) !== place);
    building[list] = [...others, { itemid: id, itemcount: place }];
  }

  dismiss(kind: number, id: number): void {
    const list = kind === Worker.PETS ? 'petid' : 'heroid';
    for (const building of this._yard.buildings) building[list] = building[list].filter(({ itemid }) => itemid !== id);
  }

  /** What they add to a building. Some places are open only for as long as the privilege lasts. */
  ratesOf(building: pbBuildingInfo): Pick<Pace, 'finds' | 'output'> {
    const { buildid, heroid, petid } = building;
    // Whoever is beyond the open places stays listed but adds nothing. With two places and one
    // more by privilege, places 0 to 2 count; once the privilege ends, place 2 doesn't, until it
    // is back.
    const isOpen = ({ itemcount }: { itemcount: unknown }): boolean => Number(itemcount) < this.placesOf(building);
    const rows = [
      ...heroid.filter(isOpen).map(({ itemid }) => this._rateOf(Worker.HEROES, itemid)),
      ...petid.filter(isOpen).map(({ itemid }) => this._rateOf(Worker.PETS, itemid)),
    ];
    // The pairs hold a building type and a rate, so a worker helps the finds only in buildings
    // named there; elsewhere it is 0.
    const findsOf = (row: Row<'mydb_jiayuanshangzhen_tb'> | undefined): number =>
      numbers(row?.['单英雄建筑特殊效率|s']).find(([type]) => type === buildid)?.[1] ?? 0;
    return {
      output: rows.reduce((sum, row) => sum + (row?.['单英雄效率|d'] ?? 0), 0),
      finds: rows.reduce((sum, row) => sum + findsOf(row), 0),
    };
  }

  /** Whether a hero works here. */
  holds(id: number): boolean {
    return this._yard.buildings.some(({ heroid }) => heroid.some(({ itemid }) => itemid === id));
  }

  private _rateOf(kind: number, id: number): Row<'mydb_jiayuanshangzhen_tb'> | undefined {
    const star = this._starOf(kind, id);
    return this._stars.find((row) => row['上阵类型|d'] === kind && row['星级|d'] === star);
  }

  /**
   * Looked up anew each time, so a new star counts at the next reckoning. Who isn't owned has star
   * 0.
   */
  private _starOf(kind: number, id: number): number {
    const player = this._player;
    if (kind === Worker.PETS) return Pets.of(player).owned.get(id)?.nstar ?? 0;
    const hero = player.heroes.get(id);
    return (hero && player.row('mydb_cardobj_tbl', player.lifted(hero).cardid)?.['星级|d']) ?? 0;
  }
}
