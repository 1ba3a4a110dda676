/*
 * Ties the combat field to the realm: the crawl dot is raised while a fight runs and lowered at
 * its end.
 */
import type { ManagerBase } from '#game';
import { MapActType, ModeField, RDBinder, SysRef } from '#game';
import { CRAWL_DOT } from './crawlRules';

/** Where one hero wakes one foe. */
export class FRiftCombatField extends ModeField {
  protected override get playsType(): number {
    return MapActType.FOOD_RIFT;
  }
  protected override get home(): ManagerBase {
    return SysRef.fRiftManager;
  }

  protected override handleChlgStart(): void {
    RDBinder.invite(this, CRAWL_DOT, true);
  }

  protected override handleChlgFinish(): void {
    RDBinder.invite(this, CRAWL_DOT, false);
  }

  /** The floor itself shows how it went. */
  override handleChlgRet(): void {
    if (this.isOpen) this.checkCloseFieldRelative();
    // Called even if the field was never open, because a round through all foes waits for it to
    // start the next fight.
    SysRef.fRiftManager.fightEnded();
  }
}
