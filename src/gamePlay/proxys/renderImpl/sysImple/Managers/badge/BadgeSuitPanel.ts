/*
 * Lists suits of badges with their stages and shows which of them the given badges reach. Opening
 * counts the suits once and stores the counts, the mode and the suit; the list is filled from
 * these after the panel has opened. Badges changed later don't alter it until it is opened again.
 */
import { ManagerBase, TplTable, UIStage } from '#game';
import { wenzhangtaozhuangUI } from '#views';
import type { Badge } from './Badge';
import { BadgeSuitTpl } from './BadgeSuitTpl';
import type { SuitCounts } from './badgeSuits';
import { countSuits, stagesOf } from './badgeSuits';

/** A suit with what each number of its badges gives. */
export interface SuitLine {
  readonly name: string;
  readonly stages: readonly { readonly row: BadgeSuitTpl; readonly active: boolean }[];
}

/** What suits of badges give, and which of it the hero has. */
export class BadgeSuitPanel extends ManagerBase<wenzhangtaozhuangUI> {
  private _counts: ReadonlyMap<number, SuitCounts> = new Map();
  private _isAll = true;
  private _suit = 1;

  constructor() {
    super(wenzhangtaozhuangUI);
  }

  openByIsShowAll(worn: readonly Badge[], isShowAll: boolean, suitId: number): void {
    this._counts = countSuits(worn);
    this._isAll = isShowAll;
    this._suit = suitId;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { listSuit } = this._ui;
    const suits = this._isAll ? this._all : [this._suit];
    listSuit.array = suits.map((id) => this._lineOf(id));
    // A suit that isn't listed has index -1, which becomes the first line.
    listSuit.scrollTo(Math.max(0, suits.indexOf(this._suit)));
  }

  /** Those that the hero wears come first. */
  private get _all(): number[] {
    const ids = new Set(
      TplTable.getTbl(BadgeSuitTpl)
        .getFlattenList()
        .map(({ suitId }) => suitId),
    );
    // With suits 1, 3, 5 and 7 in the table and 3 and 7 worn, the order is 3, 7, 1, 5.
    return [...ids].sort((a, b) => Number(this._counts.has(b)) - Number(this._counts.has(a)) || a - b);
  }

  private _lineOf(id: number): SuitLine {
    return { name: BadgeSuitTpl.of(id)[0]?.name ?? '', stages: stagesOf(id, this._counts.get(id) ?? {}) };
  }
}
