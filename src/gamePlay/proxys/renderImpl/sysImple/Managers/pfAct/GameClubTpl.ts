import type { ItemEntry } from '#game';
import { record, VCus } from '#game';

/** A task of the game club. */
export class GameClubTpl extends record('mydb_youxiquan_tbl', {
  id: '序号|d',
  taskType: '任务类型|d',
  condition: '任务条件|d',
  resetType: '重置类型|d',
  apiType: 'apitype|d',
  taskContent: '任务描述|s',
  award: '任务奖励|s',
  apiSubKey: 'apisubkey|s',
}) {
  get awardArr(): readonly ItemEntry[] {
    return VCus.splitAsItems(this, this.award);
  }
}
