import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A level of an entry that gear can carry. */
export class EquipMarkTpl extends record(
  'mydb_item_equipgm_tbl',
  {
    id: '词条编号|d',
    lev: '词条等级|d',
    quality: '词条品质|d',
    condition: '激活点数|d',
    name: '词条名称|s',
    attrs: ['词条属性|s', VCus.splitAsObjects()],
    desc: '词条描述|s',
    nextDesc: '下级条件描述|s',
  },
  { force2Arr: true },
) {
  static getAll(): readonly EquipMarkTpl[] {
    return TplTable.getTbl(EquipMarkTpl).getFlattenList();
  }

  /** The level that so many points reach; null below the first. */
  static getByCondition(id: number, points: number): EquipMarkTpl | null {
    return levelsOf(id).findLast(({ condition }) => condition <= points) ?? null;
  }

  /** The next level after so many points. */
  static getByNextLv(id: number, points: number): EquipMarkTpl | null {
    return levelsOf(id).find(({ condition }) => condition > points) ?? null;
  }

  static getByLevAndId(id: number, lev: number): EquipMarkTpl | null {
    return levelsOf(id).find((row) => row.lev === lev) ?? null;
  }

  static nameOf(id: number): string {
    return levelsOf(id)[0]?.name ?? '';
  }
}

const levelsOf = (id: number): readonly EquipMarkTpl[] => TplTable.getTbl(EquipMarkTpl).getTplInfo(id) ?? [];
