/*
 * Fills the cell of one stored battle: both sides, its time, the counts behind its buttons, and
 * which of these show. It handles no clicks itself.
 */
import { Box } from '#engine';
import { StrTools, TimerServer } from '#game';
import type { pbFightBriefingPlayer } from '#netData';
import type { VideoEntry } from './VideoEntry';
import { hasWon } from './videoRules';

const TIME = '[mo]-[dd] [hh]:[mm]';

/** A stored battle in a list. Its panel follows what its buttons ask for. */
export class VideoCell extends Box<VideoEntry> {
  override set dataSource(record: VideoEntry) {
    super.dataSource = record;
    const { collect, hasLike, leftPlayer, replaycount, rightPlayer, sharecount, thumbupcount, timetick, tip } = record;
    // A missing player stays null, and the box for that side then hides itself.
    const side = (player: pbFightBriefingPlayer | null, left: boolean) =>
      player && { ...player, left, win: hasWon(record, left) };
    this.nodes.left.dataSource = side(leftPlayer, true);
    this.nodes.right.dataSource = side(rightPlayer, false);
    // `timetick` counts seconds, the formatter takes milliseconds.
    this.nodes.time.text = TimerServer.formatByMiniSec(TIME, timetick * 1000);
    // The word is read from `ui`, not from the text set here, so a cell filled again does not
    // gather a second count. A count of 0 leaves the word alone.
    const behind = (word: unknown, count: number): string =>
      `${word}${count ? ` ${StrTools.getCurrencyStr(count)}` : ''}`;
    const { btnLike, btnReplay, btnShare } = this.nodes;
    for (const [{ count }, done] of [[btnLike.nodes, thumbupcount] as const, [btnShare.nodes, sharecount] as const])
      count.text = behind(count.ui.text, done);
    btnReplay.label = behind(btnReplay.ui.label, replaycount);
    this.nodes.btnLike.gray = hasLike;
    this.nodes.btnLike.nodes.tip.visible = tip;
    this.nodes.btnCollect.visible = !collect;
    this.nodes.btnCancel.visible = collect;
  }
}
