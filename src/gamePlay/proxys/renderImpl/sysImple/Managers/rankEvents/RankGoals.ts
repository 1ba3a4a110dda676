import type { ActivitySubTpl } from '#game';
import { canClaim, ManagerBase, StrTools, UIStage } from '#game';
import type { pbRankGotSync } from '#netData';
import { paihang6UI } from '#views';
import type { RankGoal } from './RankRwdBox';

const REACH = 67402000; // 达到

/** What is given for reaching values in a ranking event, wherever the player stands. */
export class RankGoals extends ManagerBase<paihang6UI> {
  /** Goals that were claimed, by ranking. */
  private _got: readonly string[] = [];
  private _rows: readonly ActivitySubTpl[] = [];
  private _rankType = 0;
  private _count = 0;
  private _counted = '';

  constructor() {
    super(paihang6UI);
  }

  protected override initManager(): void {
    this.follow({ '28.224': this._claimed, '28.29': this.closeMe });
  }

  /** `counted` names what the ranking counts. */
  open(rows: readonly ActivitySubTpl[], rankType: number, count: number, counted: string): void {
    this._rows = rows;
    this._rankType = rankType;
    this._count = count;
    this._counted = counted;
    this.openMe();
  }

  /** The player has come further in a ranking. */
  refresh(rankType: number, count: number): void {
    if (!this.isOpen || rankType !== this._rankType) return;
    this._count = count;
    this._render();
  }

  /** Whether one of these can be claimed. */
  waits(rows: readonly ActivitySubTpl[], rankType: number, count: number): boolean {
    return this._goalsOf(rows, rankType, count).some(canClaim);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listRwd.array = this._goalsOf(this._rows, this._rankType, this._count);
  }

  /** Claimed ones come last. */
  private _goalsOf(rows: readonly ActivitySubTpl[], gemRankType: number, curCount: number): readonly RankGoal[] {
    return rows
      .filter(({ param1 }) => param1 > 0)
      .map(({ mainID, param1: count, rwd0 }) => ({
        mainID,
        gemRankType,
        rwd0,
        count,
        curCount,
        canGet: curCount >= count,
        hasGet: this._got.includes(`${gemRankType}_${count}`),
        intro: `${this._counted}${StrTools.getLocalText(REACH)}`,
      }))
      .sort((a, b) => Number(a.hasGet) - Number(b.hasGet));
  }

  private _claimed({ infos }: pbRankGotSync): void {
    this._got = infos.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`);
    if (this.isOpen) this._render();
  }
}
