/*
 * Draws one series as a row with both sides, the result and the time. Each side goes through
 * `_show`, which finds its nodes by the number at the end of their names; `win` is told from the
 * view of player 1, so side 2 gets its opposite.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, TimerServer, UITools } from '#game';
import type { pbLeiTaiFightRec } from '#netData';
import { RecTip } from './RecTip';
import { sideOf } from './sides';

const POINTS = 1477; // 积分 &0&

/** A series in the ring: who, how it ended, and the points since. */
export class RecordCell extends Box<pbLeiTaiFightRec> {
  protected override onAwake(): void {
    super.onAwake();
    // The row is read at the tap, so a cell that was given another one since opens the right
    // report.
    this.nodes.detail.on('click', this, () => RecTip.getMe().open(this.dataSource));
  }

  override set dataSource(row: pbLeiTaiFightRec) {
    super.dataSource = row;
    if (!row) return;
    this._show(1, row.player1, row.win);
    this._show(2, row.player2, !row.win);
    // `thetime` is in seconds, the formatter takes milliseconds.
    this.nodes.time.text = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', row.thetime * 1000);
  }

  private _show(side: 1 | 2, player: pbLeiTaiFightRec['player1'], won: boolean): void {
    if (!player) return;
    const { nodes } = this;
    const { frame, lev, look, name } = sideOf(player);
    nodes[`name${side}`].text = name;
    nodes[`lev${side}`].text = `${lev}级`;
    nodes[`pt${side}`].text = StrTools.getLocalText(POINTS, [player.finalpoint]);
    FeatureTool.setPortrait(nodes[`head${side}`], nodes[`border${side}`], look, frame);
    UITools.showViewSwitcherByName(nodes[`res${side}`], won ? 'win' : 'lose');
  }
}
