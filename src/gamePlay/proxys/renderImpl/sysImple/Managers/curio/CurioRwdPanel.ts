/*
 * Shows milestones on a track with a bar that follows the count of digs. showPanel stores what it
 * is given and then either opens the panel or redraws it; both ways end in `_render`, which reads
 * only the stored values.
 */
import { ManagerBase, UIStage } from '#game';
import { gudongmojin2UI } from '#views';
import type { Milestone } from './CurioRwdBox';

/** Rewards for many digs, on a track. */
export class CurioRwdPanel extends ManagerBase<gudongmojin2UI> {
  private _rows: readonly Milestone[] = [];
  private _shown = 0;
  private _texts: readonly [count: string, tip: string] = ['', ''];

  constructor() {
    super(gudongmojin2UI);
  }

  /** With `lapCount` that is shown in place of all digs. */
  showPanel(
    rows: readonly Milestone[],
    count: number,
    text1: string,
    text2: string,
    refresh = false,
    lapCount = -1,
  ): void {
    this._rows = rows;
    // -1 means that no lapCount was given; 0 is a real count and is shown.
    this._shown = lapCount === -1 ? count : lapCount;
    this._texts = [text1, text2];
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    // A refresh may come while the panel is closed: the values are kept, and afterOpen draws them
    // later.
    if (!this.isOpen) return;
    const { _rows: rows, _shown: shown, _ui } = this;
    _ui.labCountTip.text = this._texts[0];
    _ui.labTip.text = this._texts[1];
    _ui.labCount.text = `${shown}`;
    _ui.listItem.array = rows;
    const { cellWidth: step, spaceX } = _ui.listItem;
    // cellWidth includes the gap, so half of the rest is the middle of the first cell. The cap
    // holds the bar at full once the last milestone is reached.
    _ui.proVal.value = Math.min(1, progressOn(rows, shown, (step - spaceX) / 2, step) / _ui.proVal.width);
  }
}

/** How far the bar runs: straight between the middles of the cells. */
export function progressOn(rows: readonly Pick<Milestone, 'count'>[], shown: number, start: number, step: number) {
  // Expects rising counts. With counts 10 and 30, start 45 and step 100, 5 digs give 22.5 and 20
  // digs give 45 + 0 + 10 / 20 * 100 = 95.
  const j = rows.findIndex(({ count }) => shown < count);
  if (j < 0) return Number.POSITIVE_INFINITY;
  if (j === 0) return (shown / rows[0].count) * start;
  const before = rows[j - 1].count;
  return start + step * (j - 1) + ((shown - before) / (rows[j].count - before)) * step;
}
