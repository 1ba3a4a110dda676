/*
 * Gives the table of tower floors typed fields, with skills and rewards already split, and picks
 * out the floors of one camp in one wave.
 */
import { record, TplTable, VCus } from '#game';

/** A floor of a camp's tower. */
export class RaceTowerTpl extends record('mydb_zhongzuta_tbl', {
  index: '主键|d',
  race: '种族|d',
  round: '轮数|d',
  order: '序号|d',
  insid: '关卡id|d',
  bossSign: 'BOSS标识|s',
  bossSkill: ['BOSS技能|s', VCus.splitAsInts()],
  rwd: ['通关奖励|s', VCus.splitAsItems],
  wipeRwd: ['扫荡奖励|s', VCus.splitAsItems],
  score: '积分|d',
  recCp: '推荐战力|d',
  reqCamp: '阵营要求|d',
}) {
  /**
   * Keeps the order of the table; a camp or wave without floors gives an empty list.
   */
  static floorsOf(camp: number, wave: number): readonly RaceTowerTpl[] {
    return TplTable.getTbl(RaceTowerTpl)
      .getFlattenList()
      .filter(({ race, round }) => race === camp && round === wave);
  }
}
