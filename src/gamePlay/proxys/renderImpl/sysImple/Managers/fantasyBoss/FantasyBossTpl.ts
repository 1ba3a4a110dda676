import { record, TplTable, VCus } from '#game';

/** A floor of the dream, and who waits there. */
export class FantasyBossTpl extends record('mydb_huanjingshouling_tbl', {
  index: '序号|d',
  /** The day of the event on which it opens, and for how many it stays. */
  day: '天数|d',
  floor: '层数|d',
  time: '持续时间|d',
  killRwds: ['击杀奖励|s', VCus.splitAsItems],
  /** On sale once its boss is beaten. */
  addRwds: ['追加奖励|s', VCus.splitAsItems],
  rechargeId: '充值id|d',
  insId: '副本id|d',
  modelId: '展示模型|d',
  fightNum: '战斗力|d',
}) {
  static all(): readonly FantasyBossTpl[] {
    return TplTable.getTbl(FantasyBossTpl).getFlattenList();
  }
}
