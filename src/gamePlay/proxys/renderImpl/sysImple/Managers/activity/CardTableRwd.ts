import { dianjiang2UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import type { DrawTarget } from './CardTableRwdBox';

/** How many cells the bar fills: a half before the first target, then one from each to the next. */
export function filled(targets: readonly DrawTarget[], count: number): number {
  const next = targets.findIndex(({ canGet }) => !canGet);
  if (next < 0) return targets.length;
  const before = targets[next - 1]?.count ?? 0;
  const part = Math.min(1, Math.max(0, count - before) / (targets[next].count - before));
  return next === 0 ? part / 2 : next - 0.5 + part;
}

const isSameDraw = ([first]: readonly DrawTarget[], [other]: readonly DrawTarget[]): boolean =>
  first?.choukaType === other?.choukaType && first?.mainID === other?.mainID;

/** What is given for so many draws, along a bar. */
export class CardTableRwd extends ManagerBase<dianjiang2UI> {
  private _targets: readonly DrawTarget[] = [];
  private _words: readonly [caption: string, tip: string] = ['', ''];
  private _count = 0;
  private _showsCount = true;

  constructor() {
    super(dianjiang2UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** With `refresh` it shows them only if it is open. `curCount` counts in place of `count`, unless it is -1. */
  showPanel(
    targets: readonly DrawTarget[],
    count: number,
    caption: string,
    tip: string,
    refresh = false,
    curCount = -1,
    isShowRound = true,
  ): void {
    // Other draws show theirs here, too.
    if (refresh && !(this.isOpen && isSameDraw(targets, this._targets))) return;
    this._targets = targets;
    this._words = [caption, tip];
    this._count = curCount === -1 ? count : curCount;
    this._showsCount = isShowRound;
    if (refresh) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
    // Those before the next one are claimed: two of them stay in sight.
    const next = this._targets.findIndex(({ hasGet }) => !hasGet);
    this._ui.listRwd.scrollTo(Math.max(0, next - 2));
  }

  private _render(): void {
    const { labCount, labCountTip, labTip, listRwd } = this._ui;
    [labCountTip.text, labTip.text] = this._words;
    labCount.text = this._showsCount ? `${this._count}` : '';
    const cells = filled(this._targets, this._count);
    listRwd.array = this._targets.map((target, i) => ({ ...target, bar: Math.min(1, Math.max(0, cells - i)) }));
  }
}
