import type { GridEntry } from '#game';
import { CombatStatisticsPanel, ManagerBase, ResGetTools, SysRef, UIStage } from '#game';
import { boss3UI } from '#views';

const LOST = '1013';

/** The demon stands; what the fight has brought all the same. */
export class BossFailPanel extends ManagerBase<boss3UI> {
  private _items: readonly GridEntry[] = [];

  constructor() {
    super(boss3UI);
  }

  showMe(items: readonly GridEntry[] = []): void {
    this._items = items;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnReturn, btnStatistics, btnSure, imgEff } = this._ui;
    UIStage.getMe().setFree(this);
    ResGetTools.playSkEffect(imgEff, LOST, 'texiao', true);
    btnStatistics.on('click', this, () => {
      const { lastChlgInfo } = SysRef.bossField;
      if (lastChlgInfo) CombatStatisticsPanel.getMe().showStatistics(lastChlgInfo);
    });
    for (const button of [btnReturn, btnSure]) button.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    this._ui.listRwd.array = [...this._items];
  }

  protected override afterClose(): void {
    SysRef.bossField.checkCloseFieldRelative();
  }
}
