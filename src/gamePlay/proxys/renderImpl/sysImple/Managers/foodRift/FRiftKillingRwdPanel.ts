/*
 * Keeps the goals for woken foes, with their progress and claims, and lists them. The table is
 * read once on first use; after that updateKillingInfo() writes into the same entries, even while
 * the panel is closed. FRiftManager relies on this for its red dot and for the next goal shown on
 * the floor.
 */
import { claimPlace, ManagerBase, TplTable, UIStage } from '#game';
import { dreamland2UI } from '#views';
import { FRiftKillingRwdTpl } from './FRiftKillingRwdTpl';

export interface KillingRwd {
  killedNum: number;
  got: boolean;
  readonly tpl: FRiftKillingRwdTpl;
}

const isReached = ({ killedNum, tpl }: KillingRwd): boolean => killedNum >= tpl.reqNum;
const placeOf = (entry: KillingRwd): number => claimPlace({ canGet: isReached(entry), hasGet: entry.got });

/** What those who have been woken give. */
export class FRiftKillingRwdPanel extends ManagerBase<dreamland2UI> {
  private _dataArr: readonly KillingRwd[] | null = null;

  constructor() {
    super(dreamland2UI);
  }

  /** Bit i + 1 of the claims belongs to the entry at i. */
  updateKillingInfo(killedNum: number, claims: number): void {
    for (const [i, entry] of this._entries.entries()) {
      entry.killedNum = killedNum;
      // For the first entry the mask is 2, for the second 4. Claims of 6 therefore mark both as
      // taken, and bit 0 is not looked at.
      entry.got = (claims & (2 << i)) !== 0;
    }
    if (this.isOpen) this._render();
  }

  canGetRwd(): boolean {
    return this._entries.some((entry) => !entry.got && isReached(entry));
  }

  /** What comes next. */
  getCurShowReqNum(): number {
    // The first in display order, not in table order; 0 if the table has no rows.
    return this._shown[0]?.tpl.reqNum ?? 0;
  }

  checkGetRwdOrShowDetail(): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    this._ui.listRwds.scrollTo(0);
  }

  private get _entries(): readonly KillingRwd[] {
    // Sorted by id because the position of an entry decides which claim bit belongs to it.
    this._dataArr ??= [...TplTable.getTbl(FRiftKillingRwdTpl).getAll()]
      .sort((a, b) => a.id - b.id)
      .map((tpl) => ({ killedNum: 0, got: false, tpl }));
    return this._dataArr;
  }

  private get _shown(): KillingRwd[] {
    // A sorted copy, as sorting _entries itself would assign the claim bits to the wrong goals.
    // Within one place, claimed goals run from the highest id down and the others from the lowest
    // up.
    return this._entries.toSorted(
      (a, b) => placeOf(a) - placeOf(b) || (a.got ? b.tpl.id - a.tpl.id : a.tpl.id - b.tpl.id),
    );
  }

  private _render(): void {
    this._ui.listRwds.array = this._shown;
  }
}
