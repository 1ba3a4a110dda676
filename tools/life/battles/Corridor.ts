import type { Keeper } from '../Keeper';

const FIGHT = 0;

/** 渊廊: a corridor a week, all that is open of it. */
export class Corridor {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    for (const row of this._keeper.role.table('mydb_shenyuanhuilang_tbl')) {
      const now = this._keeper.heard('7.35');
      const isOpen = now?.difficulty === row['难度|d'] && now.levelinfo.some(({ level }) => level === row['层数|d']);
      if (!isOpen || now.clearstage.includes(row['id|d'])) continue;
      if (this._keeper.fight('7.36', { operate: FIGHT, stageid: row['id|d'] }) === false) return;
    }
  }
}
