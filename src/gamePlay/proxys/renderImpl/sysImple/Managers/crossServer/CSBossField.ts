import type { Cret, FightResult, ManagerBase } from '#game';
import { ChlgRwdPanel, CombatFieldBase, ItemTool, MapActType, SysRef } from '#game';
import type { stBaseItemInfo } from '#netData';

/** Where bosses across servers are fought. The server has told all before it begins. */
export class CSBossField extends CombatFieldBase {
  private _prizes: readonly stBaseItemInfo[] = [];

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(MapActType.CS_BOSS, this);
    this._reqChlgRet = false;
  }

  override get endOpenPanel(): ManagerBase {
    return SysRef.csBossManager;
  }

  playCombat(record: FightResult, prizes: readonly stBaseItemInfo[]): void {
    this._prizes = prizes;
    this.open2Combat = !this.isOpen;
    SysRef.combatChlgManager.handleChlgCombat(record);
  }

  protected override handleChlgStart(): void {
    SysRef.combatInfoManager.updateTargetHPPercent(SysRef.csBossManager.Precent);
  }

  /** Its life belongs to all who fight it: one battle doesn't show there. */
  override updateGlobalHPBar(cret: Cret): void {
    super.updateGlobalHPBar(cret, { percent: SysRef.csBossManager.Precent });
  }

  override finishChlg(noCombat = false): void {
    const { _insTpl: row, isOpen, isReplay } = this;
    SysRef.combatInfoManager.disContinue = false;
    super.finishChlg(noCombat);
    if (isReplay || !row || !isOpen) return;
    const rwds = ItemTool.querySrvItems(this._prizes);
    const leave = (): void => this.checkCloseFieldRelative();
    ChlgRwdPanel.getMe().showPanel({ rwds }, MapActType.CS_BOSS, false, row.id, leave, leave);
  }
}
