import { CardFormatManager } from '#game';

/** The line-ups of the trial tower: as many teams as the floor meets. The first one begins as the main line-up. */
export class PracticeFormat extends CardFormatManager {
  teams = 1;

  protected override afterOpen(): void {
    super.afterOpen();
    const { boxHeroes, btnMutiSum, tabTeams } = this._ui;
    if (this.teams > 1) return;
    tabTeams.visible = btnMutiSum.visible = false;
    boxHeroes.top = 0;
  }

  protected override setTabSanjei(teams: number): void {
    super.setTabSanjei(Math.min(teams, this.teams));
  }

  protected override forgetEdits(): void {
    super.forgetEdits();
    const [first] = this._isMulti(24);
    const isEmpty = !Object.values(this._saveMulti[first] ?? {}).some(Boolean);
    if (!isEmpty) return;
    const main = Object.values(this._data[0] ?? {}).flatMap((unit) => unit ?? []);
    this._saveMulti[first] = Object.fromEntries(main.map((unit) => [unit.postype, { ...unit, belongtype: first }]));
    this._saveZhenfa[first] = this.getZhenfa(0);
  }
}
