import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import { juezhanchongtian8UI } from '#views';
import type { ArenaReport } from './customizers';
import { Query } from './gradeRules';

/** Stands in place of a fight that there was none of. */
const NO_FIGHT = '-1';

/** Those that were fought, the latest first. */
export const foughtReports = (reports: readonly ArenaReport[]): ArenaReport[] =>
  reports.filter(({ fightId }) => fightId.join() !== NO_FIGHT).sort((a, b) => b.dwTime - a.dwTime);

/** Matches of the ladder: one's own, and those of the best. */
export class JZJCTRcdPanel extends ManagerBase<juezhanchongtian8UI> {
  constructor() {
    super(juezhanchongtian8UI);
  }

  protected override initManager(): void {
    this.followOpen({ '32.4': ({ info }) => (this._ui.listRcd.array = foughtReports(info)) });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { imgTipMore, listRcd, tabRcdType } = this._ui;
    UITools.bindListScrollTip(listRcd, imgTipMore, null, true);
    tabRcdType.selectedIndex = 0;
    tabRcdType.on('select', this, this._ask);
  }

  protected override afterOpen(): void {
    this._ask();
  }

  private _ask(): void {
    if (!this.isOpen) return;
    SysRef.jzjctManager.sendMsg(Query.QUERY_FIGHT_REPORT, this._ui.tabRcdType.selectedIndex);
  }
}
