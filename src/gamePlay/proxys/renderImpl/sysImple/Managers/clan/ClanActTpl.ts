import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** When a guild's activities are held. */
export class ClanActTpl extends record('mydb_guildhuodong_tbl', {
  id: '功能ID|d',
  name: '功能名称|s',
  /** Weekdays from Sunday on, joined by "|". */
  openDay: '周几开启|s',
  /** Seconds of the day, from and until. */
  openTime: '活动时间|s',
  /** Seconds before that. */
  previewTime: '活动提前预告时间|d', // Idle: before the opening nothing is to be seen.
}) {
  static queryByID(id: number): ClanActTpl | null {
    return TplTable.getTbl(ClanActTpl).getTplInfo(id);
  }

  get times(): readonly number[] {
    return this.openTime.split('|').map(Number);
  }
}
