import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';

/** A hero in the gallery. */
export class CardLibraTpl extends record('mydb_HeroMap_tbl', {
  sign: '标识id|d',
  isSupreme: '是否为至尊卡|d',
  /** The hero that this one is another form of; 0 for most. */
  spBaseSign: 'sp本体英雄ID|d',
}) {
  static getCardLibInfoBySign(sign: number): CardLibraTpl | null {
    return TplTable.getTbl(CardLibraTpl).getTplInfo(sign);
  }
}
