import { GemOper } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/gem/GemOper';
import type { Keeper } from '../Keeper';
import type { Track } from './Track';

/** So many become one of the next level. */
const MERGED = 3;

/** 宝石: merged as far as they go, then the best into each piece of gear. */
export class Gems implements Track {
  constructor(private readonly _keeper: Keeper) {}

  grow(): void {
    while (this._all.some(({ dwCount, i64ItemID }) => dwCount >= MERGED && this._merge(i64ItemID)));
    const { role, team } = this._keeper;
    for (const { cardonlyid } of team.fighters)
      for (const { dwBaseID, gemstoneID = 0, i64ItemID: itemOnlyId } of role.wornBy(cardonlyid)) {
        const slot = role.row('mydb_item_equip_tbl', dwBaseID);
        const [best] = this._all
          .flatMap((pile) => this._rowOf(pile.dwBaseID) ?? [])
          .filter((row) => slot?.['inlayGem|d'] && row['装备部位|d'] === slot['index|d'])
          .sort((a, b) => b['评分|d'] - a['评分|d']);
        if (best && best['评分|d'] > (this._rowOf(gemstoneID)?.['评分|d'] ?? 0))
          this._keeper.ask('3.90', { stoneId: best['宝石ID|d'], itemOnlyId, cardonlyid });
      }
  }

  private get _all() {
    return [...this._keeper.role.belongings.bag.items.values()].filter(({ dwBaseID }) => this._rowOf(dwBaseID));
  }

  private _merge(id: number | string): boolean {
    return this._keeper.ask('3.89', { opertype: GemOper.MERGE, gems: [id, id, id] });
  }

  private _rowOf(id: number) {
    return this._keeper.role.row('mydb_baoshishuxing_tbl', id);
  }
}
