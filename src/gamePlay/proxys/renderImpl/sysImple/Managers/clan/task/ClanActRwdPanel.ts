/*
 * Shows the rewards of all activity levels and which of them are taken. ClanTaskManager owns that
 * state; this panel reads it on opening and whenever the manager calls `refresh`.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { guildjiangliUI } from '#views';
import { ClanActUpTpl } from './ClanActUpTpl';

/** What each level of activity brings. */
export class ClanActRwdPanel extends ManagerBase<guildjiangliUI> {
  constructor() {
    super(guildjiangliUI);
  }

  protected override initManager(): void {
    this.follow({ '6.1': this.closeMe });
  }

  protected override initPanel(): void {
    const stage = UIStage.getMe();
    stage.setFriend(this, SysRef.clanTaskManager);
    stage.setFree(this);
  }

  protected override afterOpen(): void {
    this.refresh();
    const { clanTaskManager } = SysRef;
    // Opens at the first reward not yet taken. With all taken, findIndex gives -1, which becomes
    // 0, the top.
    const first = ClanActUpTpl.queryAll().findIndex(({ id }) => !clanTaskManager.isGotted(id));
    this._ui.listRwd.scrollTo(Math.max(0, first));
  }

  refresh(): void {
    // The manager calls this on every task message, also while the panel is closed.
    if (!this.isOpen) return;
    const { clanTaskManager } = SysRef;
    this._ui.listRwd.array = ClanActUpTpl.queryAll().map((tpl) => ({
      tpl,
      lev: clanTaskManager.level,
      gotted: clanTaskManager.isGotted(tpl.id),
    }));
  }
}
