import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** Room for more heroes, by how often the player has bought some. */
export class CardBagTpl extends record('mydb_yingxiongbeibao_tbl', {
  id: '元宝开启次数|d',
  grid: '开启格子|d',
  cost: '元宝消耗|d',
}) {
  /** Null when there is no more. */
  static queryByID(count: number): CardBagTpl | null {
    return TplTable.getTbl(CardBagTpl).getTplInfo(count);
  }
}
