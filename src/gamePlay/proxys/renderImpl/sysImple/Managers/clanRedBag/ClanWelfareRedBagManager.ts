import { ManagerBase, SysRef } from '#game';
import { guildhongbao02UI } from '#views';

/** Red packets that the guild gives its members to send. */
export class ClanWelfareRedBagManager extends ManagerBase<guildhongbao02UI> {
  /** The player has not looked here since the game began. */
  isRdTips = true;

  constructor() {
    super(guildhongbao02UI);
  }

  protected override initManager(): void {
    this.followOpen({ redBagsCounted: this.readPanel });
  }

  protected override afterOpen(): void {
    this.readPanel();
    this.refreshTip();
  }

  refreshTip(): void {
    if (!this.isOpen || !this.isRdTips) return;
    this.isRdTips = false;
    SysRef.clanNewRedBagManager.checkTip();
  }

  readPanel(): void {
    const tiers = SysRef.clanNewRedBagManager.tiersOf(true);
    this._ui.listWelfare.array = tiers.sort((a, b) => b.canNum - a.canNum || a.tpl.id - b.tpl.id);
  }
}
