import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where fights of the camps' contest are watched. */
export class SupremeBatField extends ModeField {
  protected override get playsType(): number {
    return MapActType.CAMP_SUPREME;
  }
  protected override get home(): ManagerBase {
    return SysRef.factionSuremeManager;
  }
}
