import type { ManagerBase } from '#game';
import { ActivityType, MapActType, ModeField, NewSerType, SysRef } from '#game';
import { FantasyBossFightPanel } from './FantasyBossFightPanel';

/** Where the bosses of the dream are fought. */
export class FantasyBossField extends ModeField {
  protected override get playsType(): number {
    return MapActType.FANTASY_BOSS;
  }
  protected override get home(): ManagerBase {
    return SysRef.fantasyBossManager;
  }

  protected override handleChlgStart(): void {
    FantasyBossFightPanel.getMe().closeMe();
  }

  /** Back to the floors. */
  override checkCloseFieldRelative(): void {
    super.checkCloseFieldRelative(false);
    SysRef.fantasyBossManager.jumpToBottomView(ActivityType.FANTASY_BOSS, NewSerType.FANTASY_BOSS);
  }
}
