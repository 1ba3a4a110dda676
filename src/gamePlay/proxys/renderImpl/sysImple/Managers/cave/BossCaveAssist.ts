import { ManagerBase, MyLogicData, SysRef, UIStage } from '#game';
import { yaoshou1UI } from '#views';
import type { FoundBoss } from './nestRules';
import { eOperate, isSame } from './nestRules';

/** Beasts that others have found, and that the player may help with. */
export class BossCaveAssist extends ManagerBase<yaoshou1UI> {
  private _bosses: readonly FoundBoss[] = [];

  constructor() {
    super(yaoshou1UI);
  }

  showPanel(assistBoss: readonly FoundBoss[] | null): void {
    if (!assistBoss) return;
    this._bosses = assistBoss;
    this.openMe();
  }

  /** Others have found more meanwhile, or have killed what they had found. */
  renew(bosses: readonly FoundBoss[]): void {
    this._bosses = bosses;
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.bossCaveManager.sendMsg(eOperate.MainUI);
  }

  private _render(): void {
    this._ui.listBlocked.array = this._bosses
      .filter(({ boss }) => Number(boss?.nowhp) > 0 && !isSame(boss?.finder, MyLogicData.roleOnlyId))
      .map((each) => ({ ...each, tip: SysRef.bossCaveManager.stFightTip(each, false) }));
  }
}
