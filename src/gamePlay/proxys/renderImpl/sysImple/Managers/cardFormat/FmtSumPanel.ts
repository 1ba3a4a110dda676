import { TipsBase, TplTable } from '#game';
import { zhenyingjiachengUI } from '#views';
import { isEarned } from './campBonuses';
import { FmtTpl } from './FmtTpl';

/** The bonuses of all camps, those of a line-up first. */
export class FmtSumPanel extends TipsBase<zhenyingjiachengUI, readonly number[]> {
  constructor() {
    super(zhenyingjiachengUI);
  }

  /** `onCamps` has the camp of each hero. */
  showSum(onCamps: readonly number[]): void {
    this.open(onCamps);
  }

  protected override renderInfo(): void {
    const rows = Object.values(TplTable.getTbl(FmtTpl).getAll());
    const camps = [...new Set(rows.map(({ camp }) => camp))].map((camp) => {
      const own = rows.filter((row) => row.camp === camp);
      return { camp, actived: own.some((row) => isEarned(row, this._info)), fmts: own.map(({ desc }) => desc) };
    });
    this._ui.listCamp.array = camps.sort((a, b) => Number(b.actived) - Number(a.actived));
  }
}
