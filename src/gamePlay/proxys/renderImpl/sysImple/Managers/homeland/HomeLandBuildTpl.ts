import { record, TplTable, VCus } from '#game';

/** A building at one of its levels. Cost and time are those of reaching it. */
export class HomeLandBuildTpl extends record(
  'mydb_jiayuan_tbl',
  {
    name: '建筑名|s',
    type: '建筑类型|d',
    /** An item or currency, and how many. */
    cost: ['升级消耗|s', VCus.split2Int('_')],
    spine: '建筑特效|d',
    /** In seconds, as `maxTime`. */
    time: '升级需要时间|d',
    level: '等级|d',
    /** Pairs of a kind and its value, which hold back the next level. */
    lockLevel: ['开放等级|s', VCus.splitAsInts()],
    /** Who works there: 0 nobody, 1 pets, 2 heroes. */
    appear: '上阵类型|d',
    appearNum: '上阵格子数量|d',
    /** The first one is what it makes in a minute. */
    output: ['基础固定产出|s', VCus.splitAsInts()],
    /** Pairs of an item and the level from which the building may find it. */
    specialOutPutShow: ['特殊展示产出|s', VCus.splitAsInts()],
    specialOutput: ['特殊产出库|s', VCus.splitAsInts()],
    prob: ['展示概率|s', VCus.splitAsInts()], // Idle: the odds are those that are rolled.
    /** In ten-thousandths. */
    buff: '建筑等级加成效率|d',
    maxTime: '资源存储时间上限|d',
    desc: '产出描述|s',
    icon: '展示icon|d',
    specialOutPutLimit: '特殊产出限制|d',
  },
  { viceKey: 'level' },
) {
  static queryBy(type: number, level: number): HomeLandBuildTpl | null {
    return TplTable.getTbl(HomeLandBuildTpl).getFirstTplInfo({ type, level });
  }

  static lastOf(type: number): HomeLandBuildTpl | null {
    return TplTable.getTbl(HomeLandBuildTpl).getLastTplInfo({ type });
  }

  /** The lowest level with so many places. */
  static firstWith(type: number, appearNum: number): HomeLandBuildTpl | null {
    return TplTable.getTbl(HomeLandBuildTpl).getFirstTplInfo({ type, appearNum });
  }
}
