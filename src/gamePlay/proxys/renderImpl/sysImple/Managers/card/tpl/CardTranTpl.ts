import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { CardLibraTpl } from '../../cardLibrary/CardLibraTpl';

/** What it costs to pass a hero's growth on to another. */
export class CardTranTpl extends record('mydb_zhihuan_tbl', {
  index: '索引|d',
  star: '星级|d',
  /** Copies of the hero. */
  cardCnt: '消耗本体|d',
  item: '消耗道具|d',
  costLegend: '传说卡消耗道具|d',
  costMyth: '神话卡消耗道具|d',
}) {
  static getByStar(star: number): CardTranTpl | null {
    return TplTable.getTbl(CardTranTpl).getFirstTplInfo({ star });
  }

  /** Popular heroes cost more. */
  static getSuperCostByCard({ Sign, Star }: { readonly Sign: number; readonly Star: number }): number {
    const row = CardTranTpl.getByStar(Star);
    const shown = CardLibraTpl.getCardLibInfoBySign(Sign);
    if (!row || !shown) return 0;
    if (shown.isLegendary) return row.costLegend;
    return shown.isMythical ? row.costMyth : 0;
  }
}
