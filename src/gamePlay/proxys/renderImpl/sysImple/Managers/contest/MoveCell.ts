import { Box, Tween } from '#engine';

/** Something that a fight has moved, such as a rank. */
export interface Move {
  readonly label: string;
  /** Null for none before, as of who had no rank. */
  readonly from: number | null;
  readonly to: number;
  /** Less is better. */
  readonly isRank?: boolean;
  /** Shows it on a bar that is full here. */
  readonly full?: number;
}

const ROLL = 700;
const GAIN = '#3BBF98';
const LACK = '#FF8080';
const SAME = '#B8B9BA';

/** A number that rolls from old to new. */
export class MoveCell extends Box<Move> {
  private readonly _rolling = { now: 0 };

  override set dataSource(move: Move) {
    super.dataSource = move;
    Tween.clearAll(this._rolling);
    if (!move) return;
    const { from, isRank, label, to } = move;
    const change = from === null ? 0 : isRank ? from - to : to - from;
    this.nodes.labName.text = label;
    const gain = this.nodes.labGain;
    gain.text = change ? `${isRank ? (change > 0 ? '升' : '降') : change > 0 ? '+' : '-'}${Math.abs(change)}` : '未变';
    gain.color = change ? (change > 0 ? GAIN : LACK) : SAME;
    if (from === null) gain.text = '初登榜';
    this._rolling.now = from ?? to;
    this._show(this._rolling.now);
    const update = (): void => this._show(this._rolling.now);
    Tween.to(this._rolling, { now: to }, ROLL, { delay: 400, update });
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (!this.onStage) Tween.clearAll(this._rolling);
  }

  private _show(value: number): void {
    const { full, isRank } = this.dataSource;
    const number = Math.round(value);
    this.nodes.labNow.text = isRank ? `第${number}名` : full ? `${number}/${full}` : `${number}`;
    const bar = this.nodes.bar;
    if (!bar) return;
    bar.visible = !!full;
    if (full) bar.value = Math.min(1, value / full);
  }
}
