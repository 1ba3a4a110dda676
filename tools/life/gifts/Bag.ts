import type { Keeper } from '../Keeper';

/** What comes out of a chest may be another one. */
const ROUNDS = 3;

/** Whatever can be opened is opened, and pieces become what they are pieces of. */
export class Bag {
  constructor(private readonly _keeper: Keeper) {}

  open(): void {
    const { heroes, role } = this._keeper;
    for (let round = 0; round < ROUNDS; round++)
      for (const { dwBaseID, dwCount, i64ItemID } of [...role.belongings.bag.items.values()])
        if (!role.row('mydb_item_equip_tbl', dwBaseID))
          this._keeper.ask('3.26', { nItemID: i64ItemID, nItemNum: dwCount });
    for (const row of role.table('mydb_suipian_tbl')) {
      const count = Math.floor(role.count(row['碎片ID|d']) / row['消耗数量|d']);
      if (count && heroes.room) this._keeper.ask('3.43', { pieceid: row['碎片ID|d'], count });
    }
  }
}
