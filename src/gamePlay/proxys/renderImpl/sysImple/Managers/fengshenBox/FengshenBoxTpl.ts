import { record, TplTable, VCus } from '#game';

/** A quality of the box. */
export class FengshenBoxTpl extends record(
  'mydb_fengshenbaoxiang_tbl',
  {
    mainID: '活动主条目|d',
    quality: '品质|d',
    rwd: ['奖励预览|s', VCus.splitAsItems],
    name: '宝箱名称|s',
    /** Stars that raise it from here. */
    star: '品质所需星星数量|d',
    /** 0 at the highest. */
    nextQua: '下一品质|d',
    /** Boxes that can be taken, and how often each can be drawn again. */
    count: '抽取次数限制|d',
    resetCount: '每档宝箱重置次数|d',
    /** "type_amount". */
    costStr: '重新抽奖道具|s',
    effs: '特效资源id|s',
  },
  { viceKey: 'quality' },
) {
  static getArrByMainID(mainID: number): readonly FengshenBoxTpl[] {
    return TplTable.getTbl(FengshenBoxTpl).getTplInfo(0, { mainID }).list;
  }

  get openEffId(): string {
    return this.effs.split('|')[0] ?? '';
  }
  get standEffId(): string {
    return this.effs.split('|')[1] ?? '';
  }
}
