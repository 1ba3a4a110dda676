import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** An item that stands in for a hero where heroes are used up. */
export class CardStarItemTpl extends record('mydb_yingxiongka_tbl', {
  id: '道具id|d',
  star: '星级|d',
  camp: '阵营|d',
  name: '英雄名称|s',
  /** 1 for a named hero, 0 for any of the camp. */
  cardType: '类型|d',
}) {
  static queryByID(id: number): CardStarItemTpl | null {
    return TplTable.getTbl(CardStarItemTpl).getTplInfo(id);
  }

  static find(camp: number, star: number, cardType: number): CardStarItemTpl | null {
    return TplTable.getTbl(CardStarItemTpl).getFirstTplInfo({ camp, star, cardType });
  }
}
