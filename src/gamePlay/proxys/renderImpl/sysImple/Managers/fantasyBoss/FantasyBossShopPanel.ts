import { ActivityType, FloatingShop, NewSerType } from '#game';
import type { FantasyBossManager } from './FantasyBossManager';

const { FANTASY_BOSS: TYPE } = ActivityType;
const { FANTASY_BOSS_EXCHANGE: SHOP } = NewSerType;

/** What the trophies of the dream are exchanged for. */
export class FantasyBossShopPanel extends FloatingShop {
  declare readonly Master: FantasyBossManager;

  constructor(master: FantasyBossManager) {
    super(TYPE, SHOP, master);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.Master.isShowRwd = false;
    this.Master.updateSubActTip(TYPE, SHOP, false);
  }

  /** It closes when its time runs out. */
  protected override renderTime(): void {
    super.renderTime();
    if (this.restTime <= 0) this.closeMe();
  }
}
