/*
 * Fills one row of the red packet's log with a title, an amount and a date. Both logs use the same
 * type of entry, so the cell asks the panel which one is shown.
 */
import { Box } from '#engine';
import { StrTools, Texts, TimerServer, TplTable } from '#game';
import type { stBaseItemInfo } from '#netData';
import { QQHBLogPanel } from './QQHBLogPanel';
import { QQNewYearTpl } from './QQNewYearTpl';

/** Fen in a yuan. */
const FEN = 100;

/** When money was withdrawn, or earned by a task. */
export class QQHBLogCell extends Box<stBaseItemInfo> {
  override set dataSource(entry: stBaseItemInfo) {
    super.dataSource = entry;
    if (!entry) return;
    const { itemcount, itemid } = entry;
    // In the log of earnings itemcount is the id of a task; for a withdrawal it is an amount in
    // fen, so 250 reads as 2.5元.
    const task = QQHBLogPanel.getMe().rmbLog ? null : TplTable.getTbl(QQNewYearTpl).getTplInfo(Number(itemcount));
    this.nodes.labTitle.text = task?.name ?? '成功提现';
    this.nodes.labNum.text = task
      ? StrTools.getLocalText(Texts.YUAN, [task.rwdRMB / FEN])
      : `${Number(itemcount) / FEN}元`;
    this.nodes.labTime.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd]', itemid * 1000);
  }
}
