import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';

/** A level of a fairy artifact. */
export class FairyIntenTpl extends record('mydb_xianqiqianghua_tbl', {
  index: '索引|d',
  id: '仙器ID|d',
  /** The ascension skill that it strengthens. */
  con: '强化效果激活条件|d',
  cp: '评分|d',
  /** 1: heroes that the client makes up can wear it. */
  expd: '远征佩戴|d',
}) {
  static queryByCon(con: number): readonly FairyIntenTpl[] {
    return TplTable.getTbl(FairyIntenTpl).getTplInfo(0, { con }).list;
  }
}
