import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** Contests that are held at fixed hours of the week. */
export class OnlineActTpl extends record('mydb_huodong_tbl', {
  id: '活动类型|d',
  name: '活动名称|s',
  sortID: '活动排序|d', // Idle: there is a page for each.
  icon: '活动图标|s',
  bgRes: '玩法面板底图|s',
  reqLev: '等级需求|d',
  /** Days since the server opened. */
  openDay: '开服几天|d',
  timeDesc: '活动时间说明|s',
  intro: '规则介绍|s',
  /** Each: weekday, then hour and minute of the beginning and of the end, joined by "_". */
  openTime: ['开放时间|s', VCus.split('|')],
  time: ['帮会战战斗时段|s', VCus.split('|')],
}) {
  static readonly TYPE = { jiaZuLianSai: 1, kuaFuGuanJunSai: 2 } as const;

  static queryById(id: number): OnlineActTpl | null {
    return TplTable.getTbl(OnlineActTpl).getTplInfo(id);
  }
}
