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
    const side = (player: pbFightBriefingPlayer | null, left: boolean) =>
      player && { ...player, left, win: hasWon(record, left) };
    this.nodes.left.dataSource = side(leftPlayer, true);
    this.nodes.right.dataSource = side(rightPlayer, false);
    this.nodes.time.text = TimerServer.formatByMiniSec(TIME, timetick * 1000);
    const text = (count: number): string => (count ? StrTools.getCurrencyStr(count) : '');
    this.nodes.btnLike.nodes.count.text = text(thumbupcount);
    this.nodes.btnShare.nodes.count.text = text(sharecount);
    const replay = this.nodes.btnReplay;
    replay.label = `${replay.ui.label} ${text(replaycount)}`.trimEnd();
    this.nodes.btnLike.gray = hasLike;
    this.nodes.btnLike.nodes.tip.visible = tip;
    this.nodes.btnCollect.visible = !collect;
    this.nodes.btnCancel.visible = collect;
  }
}
