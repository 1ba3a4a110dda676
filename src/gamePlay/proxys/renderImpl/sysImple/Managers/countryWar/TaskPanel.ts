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
    const tasks = TplTable.getTbl(CountryTaskTpl)
      .getAll()
      .map((tpl): CountryTask => {
        const known = this._tasks.find(({ itemid }) => itemid === tpl.type);
        const progress = Number(known?.itemcount ?? 0);
        return { tpl, progress, canGet: !!known && progress >= tpl.count, got: ((this._log >> tpl.index) & 1) === 1 };
      });
    this._ui.listTask.array = tasks.sort(
      (a, b) => Number(a.got) - Number(b.got) || Number(b.canGet) - Number(a.canGet) || a.tpl.index - b.tpl.index,
    );
  }
}
