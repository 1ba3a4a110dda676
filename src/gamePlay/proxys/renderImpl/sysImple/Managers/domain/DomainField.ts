import type { FightResult, ManagerBase } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, ChlgSucRetPanel, CombatFieldBase, ItemTool, MapActType, SysRef } from '#game';

const ACT = MapActType.DOMAIN;

/** Where cells are fought for. */
export class DomainField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(ACT, this);
  }

  override get endOpenPanel(): ManagerBase | null {
    return null;
  }

  play(record: FightResult): void {
    this.open2Combat = !this.isOpen;
    SysRef.combatChlgManager.handleChlgCombat(record);
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    const { info } = SysRef.domainManager;
    const id = this._insTpl?.id ?? 0;
    // Nobody asks the server how it ended.
    SysRef.combatInfoManager.disContinue = false;
    if (this.isReplay || !info?.fightresult) return;
    const rwds = ItemTool.srv2Client(info.rubitems);
    if (!isOpenWhenFinish && !this.resultOnly) SysRef.combatChlgManager.tellBrought(rwds);
    else if (!info.fightresult.win) ChlgFailPanel.getMe().showPanel(ACT, id);
    else if (rwds.length) ChlgRwdPanel.getMe().showPanel({ rwds }, ACT, false, id);
    else ChlgSucRetPanel.getMe().showInfo(0, 0, 0, [], id, ACT);
  }

  /** The map of the area comes back with the server's answer. */
  override checkCloseFieldRelative(_openPanel = true): void {
    if (SysRef.combatChlgManager.curField === this) SysRef.domainManager.askArea();
    SysRef.funEntranceManager.changeUI2HomeMode();
  }
}
