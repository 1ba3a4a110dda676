import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';
import type { CardTpl } from '../card/tpl/CardTpl';

/** A pack for a hero's stars. */
export class GrowthGiftTpl extends record('mydb_ChengZhangLiBao_tbl', {
  index: '序号|d',
  /** Of chosen heroes their sign; 0 for what shows before one is chosen. */
  serType: '类型|d',
  type: '多条目|d',
  subIdx: '子条目排序|d', // Idle: gifts stand in the table's order.
  contTime: '持续时间|d',
  heroId: '英雄id|d',
  nrechargeid: '充值档位id|d',
  /** One of the kinds below. */
  isCus: '成长礼包类型|d',
  limitNum: '限购次数|d',
  ziYeQian: '子页签|d',
  desc: '条件说明文本|s',
  img: '美宣图|s',
  option: '页签|s',
  freeReward: ['免费奖励|s', VCus.splitAsItems],
  payReward: ['付费奖励|s', VCus.splitAsItems],
  sPrice: '价格显示|s',
  remarks: '备注|s',
  ziYeQianName: '名字|s',
}) {
  static readonly PUTONG = 0;
  static readonly DINGZHI = 1;
  static readonly HUANGZUJIANGLIN = 2;

  /** The hero that the feature shows with it, and at which star. */
  cardTpl?: CardTpl | null;
  cardTplStar?: number;

  static queryByID(id: number): GrowthGiftTpl | null {
    return TplTable.getTbl(GrowthGiftTpl).getTplInfo(id);
  }
}
