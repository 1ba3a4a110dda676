import type { pbBuildingInfo } from '#netData';
import type { Player, Row } from '../Player';
import { ofEach } from './ofEach';

/** A player's homeland: several features live in its buildings. */
export class Yard {
  static readonly of = ofEach((player) => new Yard(player));

  /** In the order of their types. */
  readonly buildings: readonly pbBuildingInfo[];
  private readonly _rows = new Map<string, Row<'mydb_jiayuan_tbl'>>();

  private constructor(player: Player) {
    const rows = player.table('mydb_jiayuan_tbl');
    for (const row of rows) this._rows.set(`${row['建筑类型|d']}_${row['等级|d']}`, row);
    const types = [...new Set(rows.map((row) => row['建筑类型|d']))].sort((a, b) => a - b);
    this.buildings = types.map((buildid) => ({ buildid, level: 1, time: 0, start: player.now, heroid: [], petid: [] }));
  }

  at(type: number): pbBuildingInfo | undefined {
    return this.buildings.find(({ buildid }) => buildid === type);
  }

  /** The building at its level, or at one above it. */
  rowOf({ buildid, level }: pbBuildingInfo, above = 0): Row<'mydb_jiayuan_tbl'> | undefined {
    return this._rows.get(`${buildid}_${level + above}`);
  }
}
