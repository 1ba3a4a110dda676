import { ManagerBase, TplTable, UIStage, UITools } from '#game';
import type { stBaseItemInfo } from '#netData';
import { guozhanzi6UI } from '#views';
import { CountryTaskTpl } from './CountryTaskTpl';

export interface CountryTask {
  readonly tpl: CountryTaskTpl;
  readonly progress: number;
  readonly canGet: boolean;
  readonly got: boolean;
}

/** All orders, as far as they were carried out. `log` has a bit for each reward that was claimed. */
export const ordersOf = (done: readonly stBaseItemInfo[], log: number): CountryTask[] =>
  TplTable.getTbl(CountryTaskTpl)
    .getAll()
    .map((tpl) => {
      const known = done.find(({ itemid }) => itemid === tpl.type);
      const progress = Number(known?.itemcount ?? 0);
      return { tpl, progress, canGet: !!known && progress >= tpl.count, got: ((log >> tpl.index) & 1) === 1 };
    });

/** What the war asks of each player, and gives for it. */
export class TaskPanel extends ManagerBase<guozhanzi6UI> {
  private _tasks: readonly stBaseItemInfo[] = [];
  private _log = 0;

  constructor() {
    super(guozhanzi6UI);
  }

  showMe(tasks: readonly stBaseItemInfo[], log: number): void {
    this._tasks = tasks;
    this._log = log;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listTask, this._ui.imgNext);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listTask.array = ordersOf(this._tasks, this._log).sort(
      (a, b) => Number(a.got) - Number(b.got) || Number(b.canGet) - Number(a.canGet) || a.tpl.index - b.tpl.index,
    );
  }
}
