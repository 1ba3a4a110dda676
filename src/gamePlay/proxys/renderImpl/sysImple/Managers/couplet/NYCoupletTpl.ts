import { record, TplTable } from '#game';

/** What can be put into a couplet. The first option of each says what hangs there already. */
export class NYCoupletTpl extends record('mydb_duiwangzhiwang_tbl', {
  index: '序号|d',
  /** The couplet that it belongs to. */
  type: '类型|d',
  labLeft: '预设上联|s',
  labRight: '预设下联|s',
  labHorizontal: '预设横批|s',
  desc: '选项显示|s',
  correct: '是否正确|d',
}) {
  static queryByType(type: number): readonly NYCoupletTpl[] {
    return TplTable.getTbl(NYCoupletTpl).getTplInfo(0, { type }).list;
  }
}
