import { record, TplTable, VCus } from '#game';

/** What turns of a wheel cost, up to a level of the player. */
export class TurnTableTpl extends record('mydb_zhuanpanwupin_tbl', {
  index: '索引|d',
  lev: '等级|d',
  type: '类型|d',
  items: '道具|s',
  pos: '位置|d',
  /** Of new slots, in premium currency. */
  cost: '刷新消耗元宝|d',
  src1: ['单次消耗|s', VCus.splitAsObj],
  src10: ['多次消耗|s', VCus.splitAsObj],
  vip: '多抽vip限制|d',
}) {
  /** "item_count" by place. */
  static prizesOf(type: number, level: number): readonly string[] {
    const { list } = TplTable.getTbl(TurnTableTpl).getTplInfo(0, { type });
    const band = (TurnTableTpl.queryByLevel(type, level) ?? list.at(-1))?.lev;
    return list
      .filter(({ lev }) => lev === band)
      .sort((a, b) => a.pos - b.pos)
      .map(({ items }) => items);
  }

  static queryByLevel(type: number, level: number): TurnTableTpl | null {
    const { list } = TplTable.getTbl(TurnTableTpl).getTplInfo(0, { type });
    return list.find(({ lev }) => lev >= level) ?? null;
  }
}
