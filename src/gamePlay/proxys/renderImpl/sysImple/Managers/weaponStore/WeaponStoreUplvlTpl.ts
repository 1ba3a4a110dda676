import { record, TplTable, VCus } from '#game';
import { single } from '#src/kelto/framework/single';
import type { WeaponLevels } from './WeaponLevelIndex';
import { WeaponLevelIndex } from './WeaponLevelIndex';

/** A level of a divine weapon. */
export class WeaponStoreUplvlTpl extends record('mydb_shenbinshengji_tbl', {
  index: '索引|d',
  id: '神兵ID|d',
  lvl: '神兵等级|d',
  star: '升级所需星级|d',
  /** All that the weapon gives at this level. */
  attrArr: ['属性|s', VCus.splitAsPairTypeValue()],
  /** From the level below: item and count. */
  upCost: ['升级消耗资源|s', VCus.split2Int('_')],
}) {
  static queryByID(id: number): WeaponLevels | null {
    return single(WeaponLevelIndex).of(id, () => TplTable.getTbl(WeaponStoreUplvlTpl).getFlattenList());
  }

  static queryByIDNLev(id: number, lev: number): WeaponStoreUplvlTpl | null {
    return WeaponStoreUplvlTpl.queryByID(id)?.lev[lev] ?? null;
  }

  /** Levels that need this star. */
  static queryByIDNStar(id: number, star: number): readonly WeaponStoreUplvlTpl[] {
    return WeaponStoreUplvlTpl.queryByID(id)?.star[star] ?? [];
  }
}
