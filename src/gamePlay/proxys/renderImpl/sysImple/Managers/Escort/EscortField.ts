import type { ManagerBase } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, CombatFieldBase, MapActType, SysRef } from '#game';

const ACT = MapActType.ESCORT;

/** Where convoys are robbed. The server has decided before it begins. */
export class EscortField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(ACT, this);
    SysRef.combatChlgManager.registerChlgRetListener(ACT, this, this.handleChlgRet);
    this._reqChlgRet = false;
  }

  override get endOpenPanel(): ManagerBase {
    return SysRef.escort;
  }

  override finishChlg(noCombat = false): void {
    const { _insTpl: row, isReplay } = this;
    const win = !!this._chlgInfo?.win;
    // Who gives up has lost or won already: nothing waits for the server.
    SysRef.combatInfoManager.disContinue = false;
    super.finishChlg(noCombat);
    if (isReplay || !row) return;
    const rwds = [...(SysRef.escort.tpl?.lootItem ?? [])];
    if (win) ChlgRwdPanel.getMe().showPanel({ rwds }, ACT, false, row.id);
    else ChlgFailPanel.getMe().showPanel(ACT, row.id);
  }
}
