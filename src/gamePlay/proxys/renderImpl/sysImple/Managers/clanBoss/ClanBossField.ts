import type { Cret, ManagerBase } from '#game';
import { MapActType, ModeField, neighboursOf, SysRef, standAtOnce } from '#game';

const guild = neighboursOf<{ readonly clanManager: ManagerBase }>();

/** Where a guild's boss is fought. */
export class ClanBossField extends ModeField {
  protected override get playsType(): number {
    return MapActType.CLAN_BOSS;
  }
  protected override get home(): ManagerBase {
    return SysRef.clanBossManager;
  }

  protected override handleChlgStart(): void {
    SysRef.combatInfoManager.updateTargetHPPercent(SysRef.clanBossManager.tempPersent);
    SysRef.clanBossManager.closeMe();
    guild.clanManager.closeMe();
  }

  override respawnCret(cret: Cret, alter = false): void {
    if (alter || !standAtOnce(this, cret)) super.respawnCret(cret, alter);
  }

  /** Its life belongs to all who fight it: one battle doesn't show there. */
  override updateGlobalHPBar(cret: Cret): void {
    super.updateGlobalHPBar(cret, { percent: SysRef.clanBossManager.tempPersent });
  }

  override checkCloseFieldRelative(): void {
    if (!this.isOpen) return;
    SysRef.funEntranceManager.changeUI2HomeMode();
    // One that has yet to load would come to lie on top.
    if (guild.clanManager.uiLoader?.view) guild.clanManager.openMe();
    SysRef.clanBossManager.openMe();
  }
}
