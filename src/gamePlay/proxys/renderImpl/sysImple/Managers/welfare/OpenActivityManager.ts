/*
 * Turns the server's list of running activities into rows for the panel. Each new list replaces
 * the old one, refreshes the welfare tabs, since existence depends on it, and redraws the panel if
 * open.
 */
import { ManagerBase, SysRef } from '#game';
import type { stHuoDongZhanShi } from '#netData';
import { huodongzhanshiUI } from '#views';
import type { OpenActivity } from './OpenActivityCell';
import { OpenActivityTpl } from './OpenActivityTpl';

/** Lists the activities that run, each a way to itself. */
export class OpenActivityManager extends ManagerBase<huodongzhanshiUI> {
  private _infos: readonly stHuoDongZhanShi[] = [];

  constructor() {
    super(huodongzhanshiUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.100': ({ infos }) => {
        this._infos = infos;
        SysRef.welfareManager.freshTabAndView();
        if (this.isOpen) this.afterOpen();
      },
    });
  }

  get exists(): boolean {
    return this._running.length > 0;
  }

  /** Those that this player can open. */
  private get _running(): OpenActivity[] {
    // Sorts a copy, as the stored list is readonly.
    return this._infos
      .toSorted((a, b) => a.order - b.order)
      .flatMap(({ mainid: mainID, tzid: jumpId }): OpenActivity[] => {
        const tpl = OpenActivityTpl.queryByEntry(mainID);
        // A positive jump ID is enough by itself; otherwise the activity's view must report that
        // it can be shown. Entries without a table row are left out too.
        const isOpen = jumpId > 0 || SysRef.bottomViewManager.showActivityViewByMainID(mainID, false);
        return tpl && isOpen ? [{ tpl, mainID, jumpId }] : [];
      });
  }

  protected override afterOpen(): void {
    this._ui.listAct.array = this._running;
  }
}
