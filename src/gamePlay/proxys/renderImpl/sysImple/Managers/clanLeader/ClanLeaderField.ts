import type { ManagerBase } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where chieftains are fought: their life is that of the one battle. */
export class ClanLeaderField extends ModeField {
  protected override get playsType(): number {
    return MapActType.CLAN_LEADER;
  }
  protected override get home(): ManagerBase {
    return SysRef.clanLeaderMan;
  }

  protected override handleChlgStart(): void {
    SysRef.clanLeaderMan.closeMe();
    SysRef.combatInfoManager.updateTargetHPPercent(100);
  }
}
