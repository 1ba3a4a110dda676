/*
 * Gives typed access to the wave table, as a whole or by wave number; first and daily rewards are
 * kept as text for the callers to split.
 */
import { record, TplTable } from '#game';

/** A wave of the endless trial. */
export class EndlessTpl extends record('mydb_wujinshilian_tbl', {
  wave: '波数|d',
  insID: '副本id|d',
  firstRwd: '首通奖励|s',
  rwd: '每日奖励|s',
  buff1: '增益buff池1|s',
  buff2: '增益buff池2|s',
  buff3: '增益buff池3|s',
}) {
  static getAll(): readonly EndlessTpl[] {
    return TplTable.getTbl(EndlessTpl).getFlattenList();
  }

  static queryByWave(wave: number): EndlessTpl | null {
    return TplTable.getTbl(EndlessTpl).getTplInfo(wave);
  }
}
