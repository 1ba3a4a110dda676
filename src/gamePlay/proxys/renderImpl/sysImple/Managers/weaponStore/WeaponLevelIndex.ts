/*
 * Sorts the flat level rows into one entry for each weapon, on the first lookup, and keeps the
 * result for later ones.
 */
import type { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';

/** The levels of one weapon. */
export interface WeaponLevels {
  readonly lev: Record<number, WeaponStoreUplvlTpl>;
  /**
   * The rows that share a star, in the order of the table.
   */
  readonly star: Record<number, WeaponStoreUplvlTpl[]>;
  maxLev: number;
  maxStar: number;
}

/** Over a thousand levels, by weapon. */
export class WeaponLevelIndex {
  private _weapons: Map<number, WeaponLevels> | null = null;

  /**
   * Calls rows only the first time; what later calls pass is ignored. An unknown id gives null.
   */
  of(id: number, rows: () => readonly WeaponStoreUplvlTpl[]): WeaponLevels | null {
    this._weapons ??= byWeapon(rows());
    return this._weapons.get(id) ?? null;
  }
}

function byWeapon(rows: readonly WeaponStoreUplvlTpl[]): Map<number, WeaponLevels> {
  const weapons = new Map<number, WeaponLevels>();
  for (const row of rows) {
    const levels = weapons.get(row.id) ?? { lev: {}, star: {}, maxLev: 0, maxStar: 0 };
    weapons.set(row.id, levels);
    levels.lev[row.lvl] = row;
    levels.star[row.star] ??= [];
    levels.star[row.star].push(row);
    // Both maxima start at 0 and grow with the rows, so the rows may come in any order.
    levels.maxLev = Math.max(levels.maxLev, row.lvl);
    levels.maxStar = Math.max(levels.maxStar, row.star);
  }
  return weapons;
}
