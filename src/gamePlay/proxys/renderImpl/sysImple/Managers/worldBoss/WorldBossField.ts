/*
 * Runs the boss's battle as a mode of the shared field, adds a running count of the harm done, and
 * leads back to the boss's page afterwards.
 */
import type { Cret, ManagerBase } from '#game';
import { MapActType, ModeField, Role, StrTools, SysRef } from '#game';

/** Where the boss of the world is fought: the harm done to it counts. */
export class WorldBossField extends ModeField {
  protected override get playsType(): number {
    return MapActType.WORLD_BOSS;
  }
  protected override get home(): ManagerBase {
    return SysRef.worldBossManager;
  }

  override get damageTold(): number {
    return this.damageDone;
  }

  override readyGo(): void {
    super.readyGo();
    this._ui.boxBossDmg.visible = true;
  }

  override updateGlobalHPBar(cret: Cret, percent: { readonly percent: number } | null = null): void {
    super.updateGlobalHPBar(cret, percent);
    // Harm is the health that is missing: 1000 at most and 400 now shows 600. Player roles are
    // passed over, or their own losses would overwrite the count.
    if (!(cret instanceof Role)) this._ui.labBossDmg.text = StrTools.getCurrencyStr(cret.maxHP - cret.curHP);
  }

  override checkCloseFieldRelative(openPanel = true): void {
    // Read before the call to super, which may change it. Super gets false, so that the way back
    // is chosen here alone.
    const { isOpen } = this;
    super.checkCloseFieldRelative(false);
    if (isOpen || openPanel) SysRef.worldBossManager.openBoss();
  }
}
