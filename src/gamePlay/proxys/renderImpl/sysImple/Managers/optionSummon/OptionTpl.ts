import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A hero that can be wished for in a pool. */
export class OptionTpl extends record(
  'mydb_zixuanzhaomu_tbl',
  {
    /** The hero's item. */
    id: '英雄道具id|d',
    /** The hero comes at the latest with this draw. */
    reqCnt: '保底次数|d',
    bdMinCount: '保底下限次数|d', // Idle: the hero comes at the latest draw, and by the same odds before.
    zhaoHuanType: '抽卡类型|d',
    gaiLvAdd: '概率加成|d', // Idle: the hero comes at the latest draw, and by the same odds before.
  },
  { viceKey: 'zhaoHuanType' },
) {
  static queryByPool(zhaoHuanType: number): readonly OptionTpl[] {
    return TplTable.getTbl(OptionTpl)
      .getFlattenList()
      .filter((row) => row.zhaoHuanType === zhaoHuanType);
  }
}
