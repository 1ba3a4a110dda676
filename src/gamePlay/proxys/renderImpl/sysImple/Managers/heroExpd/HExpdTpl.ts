import { record, TplTable, VCus } from '#game';

/** A level of the way, of one difficulty. */
export class HExpdTpl extends record('mydb_Expedition_tbl', {
  id: '关卡id|d',
  insID: '副本id|d',
  floor: '层|d',
  lev: '级|d',
  /** The player's level that the difficulty needs. */
  heroLev: '等级|d',
  dif: '难度|d',
  infoStr: '关卡信息|s', // Idle: the server lays out the way.
  mobRwd: '普通奖励|s',
  eliteRwd: '精英奖励|s',
  mobRwdLoop: '循环活动普通奖励|s',
  eliteRwdLoop: '循环活动精英奖励|s',
  floorRes: ['地块资源|s', VCus.split('|')], // Idle: the road is drawn as a whole.
  wipeRwd: '扫荡奖励|s',
}) {
  static queryByID(dif: number): readonly HExpdTpl[] {
    return TplTable.getTbl(HExpdTpl)
      .getFlattenList()
      .filter((row) => row.dif === dif);
  }
}
