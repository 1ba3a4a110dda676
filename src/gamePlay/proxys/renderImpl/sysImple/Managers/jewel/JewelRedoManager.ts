import { GamePlayTpl, ReturnsPanel, SendMsgTools, WealthType } from '#game';
import type { Treasure } from './Treasure';
import { backOf } from './Treasure';

const PRICE = 380; // 异宝重置的鸣玉
const WORDS = '异宝回到最初的样子，用过的材料都还给你：';

/** Sets a treasure back to its beginning, and gives back what it was raised with. */
export class JewelRedoManager extends ReturnsPanel {
  protected override initManager(): void {
    super.initManager();
    this.follow({ '3.138': ({ retCode }) => SendMsgTools.msgByOper('3.138', retCode) });
  }

  open(treasure: Treasure): void {
    const cost = { dwBaseId: WealthType.YB, dwCount: GamePlayTpl.queryValueByID(PRICE) };
    this.ask({ title: '异宝重置', act: '重置', words: WORDS, items: backOf(treasure), cost }, () =>
      this.sendRpcNotice('3.137', { cardonlyId: treasure.onlyId, itemonlyid: treasure.itemId }),
    );
  }
}
