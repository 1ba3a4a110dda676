import { record, TplTable } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';

/** A function that is open at certain times only. */
export class LimitFuncTpl extends record('mydb_xianshiwanfa_tbl', {
  index: '索引|d',
  name: '功能名称|s',
  res: '资源图片|s',
  id: '功能id|d',
  action: '选中行为|d',
}) {
  static getAll(): readonly LimitFuncTpl[] {
    return TplTable.getTbl(LimitFuncTpl).getFlattenList();
  }

  static pictureOf(funID: number): string {
    const row = TplTable.getTbl(LimitFuncTpl).getFirstTplInfo({ id: funID });
    return row ? (ResLoader.getFullResUrl('icon', `${row.res}.png`) ?? '') : '';
  }
}
