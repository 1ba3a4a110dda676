import { record, TplTable, VCus } from '#game';

/** A suit of artifacts at each of its levels. */
export class LianQiTaoZhuangTpl extends record(
  'mydb_lianqitaozhuang_tbl',
  {
    id: 'ID|d',
    name: '套装名称|s',
    lv: '套装等级|d',
    /** The level that all its artifacts need. */
    needLv: '装备所需等级|d',
    attrArr: ['套装效果|s', VCus.splitAsTypeValue],
  },
  { viceKey: 'lv' },
) {
  static getlistByLvSign(lv: number, id: number): LianQiTaoZhuangTpl | null {
    return TplTable.getTbl(LianQiTaoZhuangTpl).getTplInfo(id)?.[lv] ?? null;
  }
  static getlistByNeedLvSign(needLv: number, id: number): LianQiTaoZhuangTpl | null {
    return LianQiTaoZhuangTpl.getlistBySign(id).find((row) => row.needLv === needLv) ?? null;
  }
  static getlistBySign(id: number): readonly LianQiTaoZhuangTpl[] {
    return Object.values(TplTable.getTbl(LianQiTaoZhuangTpl).getTplInfo(id) ?? {});
  }
}
