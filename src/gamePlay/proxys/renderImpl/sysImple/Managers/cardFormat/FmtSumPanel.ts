import { CardCamp, TipsBase, TplTable } from '#game';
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
      // "2位仙族英雄：仙族攻击+3%": the table's head and its first column say the rest.
      const wordsOf = (desc: string): string =>
        desc.replace(/^.*：/, '').replace(new RegExp(`^${CardCamp.getName2(camp)}[族部]`), '');
      return { camp, steps: own.map((row) => ({ words: wordsOf(row.desc), isActive: isEarned(row, this._info) })) };
    });
    const isActive = ({ steps }: (typeof camps)[number]): boolean => steps.some((step) => step.isActive);
    const needs = [...new Set(rows.map(({ reqNum }) => reqNum))];
    for (const i of [0, 1, 2] as const) this._ui[`labStep${i}`].text = needs[i] ? `${needs[i]}位` : '';
    this._ui.listCamp.array = camps.sort((a, b) => Number(isActive(b)) - Number(isActive(a)));
  }
}
