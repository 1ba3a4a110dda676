/*
 * Adapts the shared boss field to the year's beast: health and damage come from the event, and its
 * window is the one given for the end.
 */
import type { Cret, ManagerBase } from '#game';
import { MapActType, NianMonsterTools, SharedBossField, SysRef, standAtOnce } from '#game';

/** The street where the year's beast is frightened. */
export class NianMonsterField extends SharedBossField {
  protected override get playsType(): number {
    return MapActType.NIAN_MONSTER;
  }
  protected override get share(): number {
    return NianMonsterTools.getHpPrecent(NianMonsterTools.Type.NIANMONSTER);
  }
  override get endOpenPanel(): ManagerBase {
    return SysRef.nianMonsterManager;
  }

  override get damageTold(): number {
    return SysRef.nianMonsterManager.nianMonsterAct.getOneDamage();
  }

  /**
   * The base class respawns only what `standAtOnce` did not handle; with `alter` that attempt is
   * skipped altogether.
   */
  override respawnCret(cret: Cret, alter = false): void {
    if (alter || !standAtOnce(this, cret)) super.respawnCret(cret, alter);
  }
}
