/*
 * Describes the tasks, told apart by taskType, and turns their award texts into items. It also
 * derives from the rows the list of data types to request from the host.
 */
import type { ItemEntry } from '#game';
import { record, TplTable, VCus } from '#game';

/** A task of the game club, or another one of the host. */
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
  static readonly TASK_TYPE = { Share: 0, isFromWx: 1, SiderBar: 2 } as const;
  static readonly RESET_TYPE = { NONE: 0, DAY: 1, WEEK: 2, MONTH: 3 } as const;

  static queryByTaskType(type: number): readonly GameClubTpl[] {
    return TplTable.getTbl(GameClubTpl)
      .getAll()
      .filter(({ taskType }) => taskType === type);
  }

  /** What to ask the host for. */
  static get dateTypeList(): readonly object[] {
    // Rows with apiType 0 have nothing to request. An empty apiSubKey is left out altogether, so a
    // row with apiType 3 and no key gives an object with type 3 alone.
    return TplTable.getTbl(GameClubTpl)
      .getAll()
      .filter(({ apiType }) => apiType !== 0)
      .map(({ apiType: type, apiSubKey: subKey }) => (subKey ? { type, subKey } : { type }));
  }

  get awardArr(): readonly ItemEntry[] {
    return VCus.splitAsItems(this, this.award);
  }
}
