/*
 * Lists the streaming tasks that dailyTaskManager holds and shows the entry where the host can
 * stream and at least one task exists. _isLive is this panel's own note of the streaming: a tap on
 * the button flips it, 2.47 resets it, and it decides the button's label.
 */
import { timer } from '#engine';
import { BtnID, ManagerBase, neighboursOf, SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { zhiboUI } from '#views';
import type { LiveTask } from './LiveTaskCell';

interface Entry extends Pick<LiveTask, 'tpl' | 'hasGet'> {
  readonly value: number;
}
const neighbours = neighboursOf<{ readonly dailyTaskManager?: { readonly liveTasks: readonly Entry[] } }>();

/** Rewards for what players do while they stream the game, on hosts that can. */
export class LiveTaskManager extends ManagerBase<zhiboUI> {
  private _isLive = false;

  constructor() {
    super(zhiboUI);
  }

  protected override initManager(): void {
    this.follow({
      // Whoever comes back begins anew.
      '2.47': () => this._turn(false),
      '9.12': () => timer.callLater(this, this._refresh),
    });
  }

  override beforeOpen(): boolean {
    return PfApi.getMe().showLive;
  }

  protected override initPanel(): void {
    this._ui.btnLive.on('click', this, () => {
      this.sendRpcNotice('2.126');
      this._turn(!this._isLive);
    });
  }

  protected override afterOpen(): void {
    this._refresh();
  }

  private _turn(isLive: boolean): void {
    this._isLive = isLive;
    this._refresh();
  }

  private get _tasks(): readonly LiveTask[] {
    // A neighbour that isn't there yet counts as having no tasks, which hides the entry instead of
    // failing.
    const entries = neighbours.dailyTaskManager?.liveTasks ?? [];
    // The row reads its count from ins.nVal, so the plain value is wrapped to fit.
    return entries.map(({ hasGet, tpl, value: nVal }) => ({ tpl, hasGet, ins: { nVal } }));
  }

  private _refresh(): void {
    const { _tasks: tasks } = this;
    const { showLive } = PfApi.getMe();
    // Set before the check for an open panel, because the entry must follow the tasks while the
    // panel is closed, too.
    SysRef.actEntranceManager.setBtnState(BtnID.LIVE, showLive && tasks.length > 0, this);
    if (!this.isOpen) return;
    this._ui.listTask.array = tasks;
    this._ui.btnLive.label = this._isLive ? '结束直播' : '开始直播';
  }
}
