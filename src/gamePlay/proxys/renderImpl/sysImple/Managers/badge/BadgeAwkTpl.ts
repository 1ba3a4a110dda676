import { record, TplTable, VCus } from '#game';

/** A star of an awakened badge, and what it takes. */
export class BadgeAwkTpl extends record(
  'mydb_wenzhangjuexing_tbl',
  {
    id: '纹章id|d',
    star: '星级|d',
    attr: ['觉醒附加提供属性|s', VCus.splitAsTypeValue],
    suitId: '套装id|d',
    canAwk: '是否可觉醒|d',
    /** Copies of the same badge. */
    awkCost: '觉醒消耗本体数量|d',
    expValue: '被吞提供经验|d',
    randomAttr: '觉醒附加随机属性|s',
    costRes: ['觉醒消耗资源|s', VCus.splitAsTypeValue],
    costProp: ['觉醒消耗道具|s', VCus.splitAsItems],
  },
  { viceKey: 'star' },
) {
  static of(id: number, star: number): BadgeAwkTpl | null {
    return TplTable.getTbl(BadgeAwkTpl).getTplInfo(id)?.[star] ?? null;
  }
}
