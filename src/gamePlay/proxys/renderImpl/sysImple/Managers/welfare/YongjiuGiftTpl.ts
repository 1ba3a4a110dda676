import { record, TplTable, VCus } from '#game';

/** A gift that is sold once, for as long as the game runs; a free one comes each day. */
export class YongjiuGiftTpl extends record('mydb_yongjiulibao_tbl', {
  id: '序号|d',
  award: ['礼包奖励|s', VCus.splitAsItems],
  title: '礼包名称|s',
  introl: '礼包描述|s',
  titleImg: '页签资源|s',
  topUpId: '充值档位|d',
  /** The gift that must be taken before this one is sold. */
  connectGift: '关联礼包|d',
}) {
  static queryAll(): readonly YongjiuGiftTpl[] {
    return TplTable.getTbl(YongjiuGiftTpl).getAll();
  }
}
