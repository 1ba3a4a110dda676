import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** What a hero needs to reach a level. */
export class CardLevTpl extends record('mydb_yingxiongshengji_tbl', {
  id: '英雄等级|d',
  insqua: '升级所需阶数|d',
  star: '升级所需星级|d',
  /** Currencies, as a list and by type. */
  rawCost: ['升级消耗资源|s', VCus.cusCompAttr('cost2', 'cost')],
  /** 1: a hero whose star tasks are done may be a star short. */
  task: '是否挂接任务|d',
  /** Of all levels up to this one. */
  totalCost: '消耗总计|s',
}) {
  static queryByID(level: number): CardLevTpl | null {
    return TplTable.getTbl(CardLevTpl).getTplInfo(level);
  }

  static queryByStar(star: number): readonly CardLevTpl[] {
    return TplTable.getTbl(CardLevTpl).getTplInfo(0, { star }).list;
  }
}
