import { record, TplTable, VCus } from '#game';

/** A level of a guild's guardian. */
export class ClanGuardianTpl extends record(
  'mydb_ClanMonsterBase_tbl',
  {
    id: 'ID|d',
    lev: '等级|d',
    nextLev: '下一等级|d',
    /** Its model. */
    pic: '立绘|d',
    headPic: '头像|s',
    /** Items that lead to the next level. */
    cost: ['升级消耗|s', VCus.splitAsItems],
    needStar: '需要星级|d',
    /** What heroes have from it while it is awake, and while it sleeps. */
    attr: ['激活时属性|s', VCus.splitAsTypeValue],
    inattr: ['未激活时属性|s', VCus.splitAsTypeValue],
    condition: '激活条件|s', // Idle: the server wakes it, and `des` tells players when.
    des: '激活条件文本|s',
    /** Seconds that it stays awake. */
    time: '激活时长|d',
    name: '名字|s',
  },
  { force2Arr: true },
) {
  /** All levels of each, in the order of the table. */
  static get all(): readonly (readonly ClanGuardianTpl[])[] {
    return TplTable.getTbl(ClanGuardianTpl).getAll();
  }
}
