import { record, TplTable, VCus } from '#game';

/** An immortal artifact at each of its levels. The first one is that of somebody who doesn't have it yet. */
export class LianQiTpl extends record(
  'mydb_lianqi_tbl',
  {
    sign: '标识ID|d',
    /** The same as its suit's id. */
    grade: '档次|d',
    name: '名称|s',
    lv: '等级|d',
    /** 0 at the top. */
    UpedLv: '升级后等级|d',
    lvCostArr: ['升级道具消耗|s', VCus.splitAsItems],
    icon: 'icon|s',
    /** The levels that all exotic treasures must have together. */
    unlcokLv: '解锁需要法宝总等级|d',
    attrArr: ['属性加成|s', VCus.splitAsTypeValue],
    quality: '道具品质|d',
    effectJob: ['属性生效职业|s', VCus.split2Int('|')],
  },
  { viceKey: 'lv' },
) {
  static getlistByLvSign(lv: number, sign: number): LianQiTpl | null {
    return TplTable.getTbl(LianQiTpl).getTplInfo(sign)?.[lv] ?? null;
  }
  static getlistBySign(sign: number): readonly LianQiTpl[] {
    return Object.values(TplTable.getTbl(LianQiTpl).getTplInfo(sign) ?? {});
  }
  static getlistByGrade(grade: number): readonly LianQiTpl[] {
    return TplTable.getTbl(LianQiTpl).getTplInfo(0, { grade }).list;
  }
}
