import { record, TplTable } from '#game';

/** What members do for the guild's activity each day. */
export class ClanTaskTpl extends record('mydb_guildtask_tbl', {
  id: 'Index|d',
  /** Counted under this number. */
  type: '目标类型|d',
  num: '完成次数|d',
  desc: '目标名称|s',
  /** Points of activity. */
  rwd: '奖励活跃点数|d',
  /** The game action that leads there. */
  actID: '面板行为|d',
  order: '面板排序|d',
  icon: '图标|s',
}) {
  static queryByID(id: number): ClanTaskTpl | null {
    return TplTable.getTbl(ClanTaskTpl).getTplInfo(id);
  }
  static queryAll(): readonly ClanTaskTpl[] {
    return TplTable.getTbl(ClanTaskTpl).getFlattenList();
  }
}
