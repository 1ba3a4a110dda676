/*
 * Prepares the gains and the duration of a hunt for the inherited showPanel.
 */
import type { ItemEntry } from '#game';
import { CoinType, ItemGetPanel, StrTools, TimerServer, WealthType } from '#game';

const HUNTED_FOR = 62826000; // 巡泽&0&

/** What a hunt has brought. */
export class HuntRstPanel extends ItemGetPanel {
  /** `totaltime` are seconds. */
  showRst(totaltime: number, addexp: number, items: readonly ItemEntry[]): void {
    // Experience is put in front as an item of its own, unless it is 0 or the items already
    // contain it, which would list it twice.
    const exp = CoinType.getCoinItem(WealthType.CUR_EXP);
    const isTold = !addexp || items.some(({ dwBaseId }) => dwBaseId === exp);
    const gains = isTold ? items : [{ dwBaseId: exp, dwCount: addexp }, ...items];
    const time = TimerServer.getActivityShowText(1000 * totaltime);
    this.showPanel(gains, { desc: StrTools.getLocalText(HUNTED_FOR, [time]) });
  }
}
