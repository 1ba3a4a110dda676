import type { Button, List } from '#engine';
import { timer } from '#engine';
import { TimerServer } from '#game';
import type { ChatLine } from './ChatLine';
import type { ChatMsgItem, ShownLine } from './ChatMsgItem';

/** Seconds of silence after which the time is told. */
const SILENCE = 300;

/** Lines on the screen. They follow what is said, unless the player reads older ones: those stay where they are. */
export class ChatScroll {
  private _later: (() => readonly ChatLine[]) | null = null;

  /** The button leads to the latest line. */
  constructor(
    private readonly _list: List<ChatMsgItem>,
    private readonly _toLatest: Button | null = null,
  ) {
    _list.ownRowHeights = true;
    _list.scrollBar.on('change', this, this._scrolled);
    _toLatest?.on('click', this, this.toEnd);
  }

  /** From now on these, beginning with the latest. */
  show(lines: readonly ChatLine[]): void {
    this._later = null;
    this._list.array = timed(lines);
    this.toEnd();
  }

  /** Something was said, perhaps much at once. */
  changed(lines: () => readonly ChatLine[]): void {
    const { max, value } = this._list.scrollBar;
    const follows = value >= max;
    this._later = lines;
    if (follows) timer.callLater(this, this._catchUp);
    else if (this._toLatest) this._toLatest.visible = true;
  }

  toEnd(): void {
    if (this._later) {
      this._catchUp();
      return;
    }
    if (this._toLatest) this._toLatest.visible = false;
    const { scrollBar } = this._list;
    scrollBar.stopScroll();
    // Rows tell their height when they come into view.
    for (let end = -1; end !== scrollBar.max; ) {
      end = scrollBar.max;
      scrollBar.value = end;
      void this._list.cells;
    }
  }

  private _scrolled(): void {
    const { max, value } = this._list.scrollBar;
    if (value >= max && this._toLatest?.visible) timer.callLater(this, this._catchUp);
  }

  private _catchUp(): void {
    if (this._later) this.show(this._later());
  }
}

/** A line that is shown again stays in its cell. */
const known = new WeakMap<ChatLine, ShownLine>();

function timed(lines: readonly ChatLine[]): ShownLine[] {
  return lines.map((line, i) => {
    const isLater = line.dwSendTime - (lines[i - 1]?.dwSendTime ?? 0) > SILENCE;
    const time = isLater ? TimerServer.formatByMiniSec('[mo]-[dd] [hh]:[mm]', line.dwSendTime * 1000) : '';
    const before = known.get(line);
    if (before?.time === time) return before;
    const shown = { line, time };
    known.set(line, shown);
    return shown;
  });
}
