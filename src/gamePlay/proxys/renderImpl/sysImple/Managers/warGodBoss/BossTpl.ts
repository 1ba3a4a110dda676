import { record, TplTable, VCus } from '#game';

/** A level of the demon below the war god's altar. */
export class BossTpl extends record('mydb_chiyoutiaozhan_tbl', {
  index: '主键|d',
  lev: '蚩尤等级|d',
  rawskill: ['展示技能|s', VCus.cusCompAttr('skill')],
  rwd: ['挑战奖励|s', VCus.splitAsItems],
  killRwd: ['击杀奖励|s', VCus.splitAsItems],
  chaseRwd: ['追击奖励预览|s', VCus.splitAsItems],
  cp: '蚩尤战力|d',
}) {
  static at(lev: number): BossTpl | null {
    return TplTable.getTbl(BossTpl).getFirstTplInfo({ lev });
  }
}
