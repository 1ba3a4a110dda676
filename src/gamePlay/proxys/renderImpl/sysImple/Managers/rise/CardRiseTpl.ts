import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';

/** A step of a hero's ascension. */
export class CardRiseTpl extends record('mydb_feishengjineng_tbl', {
  id: '主键|d',
  cardID: '卡牌id|d',
  buffID: 'BUFID|d',
}) {
  static queryFirstByCard(cardID: number): CardRiseTpl | null {
    return TplTable.getTbl(CardRiseTpl).getFirstTplInfo({ cardID });
  }
}
