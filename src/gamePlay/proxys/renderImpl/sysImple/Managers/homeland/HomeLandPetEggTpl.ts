import { chancesIn, record, TplTable, VCus } from '#game';

/** Eggs of one quality. */
export class HomeLandPetEggTpl extends record('mydb_jiayuanyishou_tbl', {
  id: '异兽蛋id|d',
  quality: '异兽蛋品质|d',
  /** What may be in one, all as likely. */
  showProbability: ['展示概率|s', (_: object, text: string) => chancesIn(text)],
  /** How many points the keeper's wish takes, and what it gives. */
  taskTotal: '任务进度|d',
  taskAward: ['任务奖励|s', VCus.splitAsItems],
}) {
  static getFirstByQuality(quality: number): HomeLandPetEggTpl | null {
    return TplTable.getTbl(HomeLandPetEggTpl).getFirstTplInfo({ quality });
  }
}
