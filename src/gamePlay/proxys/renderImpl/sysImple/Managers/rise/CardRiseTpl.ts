import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A step of a hero's ascension. All rows of a hero's form are the steps of the realm that the form stands for. */
export class CardRiseTpl extends record('mydb_feishengjineng_tbl', {
  id: '主键|d',
  cardID: '卡牌id|d',
  /** From 1 on. */
  taskLev: '任务等级|d',
  /** The art of its immortal self, and its level. */
  buffID: 'BUFID|d',
  buffLev: 'BUFLEV|d',
  /** The star task that is the step's price and gift. */
  task: '任务ID|d',
  name: '境界名称|s',
  icon: '境界图标|s',
  buff: '展示BUFF|s',
}) {
  static queryFirstByCard(cardID: number): CardRiseTpl | null {
    return TplTable.getTbl(CardRiseTpl).getFirstTplInfo({ cardID });
  }
}
