import { record, TplTable, VCus } from '#game';

/** A stage of the corridor, at one of its difficulties. */
export class AbysmTpl extends record('mydb_shenyuanhuilang_tbl', {
  id: 'id|d',
  name: '关卡名|s',
  icon: ['展示图标|s', VCus.addPngExt],
  floor: '层数|d',
  dif: '难度|d',
  /** 1 stands left, 2 right, 3 is the boss. */
  type: '关卡类型|d',
  /** It opens with any of these; 0 is open from the start. */
  con: ['开启条件|s', VCus.split2Int('_')],
  /** Jobs that may come. */
  job: ['英雄职业限制|s', VCus.split2Int('|')],
  insid: '副本id|d',
  model: '展示模型|d',
  rwdArr: ['通关奖励|s', VCus.splitAsItems],
  rwdArr2: ['星级奖励|s', VCus.splitAsItems],
  rwdArr3: ['星级奖励难度加成|s', VCus.splitAsItems],
  recommandCP: '推荐战力|d',
  unlockDay: '解锁天数|d',
}) {
  static queryByID(id: number): AbysmTpl | null {
    return TplTable.getTbl(AbysmTpl).getTplInfo(id);
  }

  static ofDifficulty(dif: number): readonly AbysmTpl[] {
    return TplTable.getTbl(AbysmTpl)
      .getFlattenList()
      .filter((row) => row.dif === dif);
  }
}
