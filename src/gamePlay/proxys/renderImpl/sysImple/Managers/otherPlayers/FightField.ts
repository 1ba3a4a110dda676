/*
 * Registers itself as the field for FIGHT challenges and listens for their results. A good result
 * opens FightRetPanel, which calls leave() as it closes, while a replay leaves as soon as it
 * finishes.
 */
import { CombatFieldBase, MapActType, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { FightRetPanel } from './FightRetPanel';

/** Where friendly duels play. */
export class FightField extends CombatFieldBase {
  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(MapActType.FIGHT, this);
    SysRef.combatChlgManager.registerChlgRetListener(MapActType.FIGHT, this, this._ended);
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    super.handleChlgFinish(isOpenWhenFinish);
    if (this.isReplay) this.leave();
  }

  protected override afterClose(): void {
    super.afterClose();
    this.checkFinishChlg();
  }

  /** Back to where the player was, without another panel. */
  leave(): void {
    this._endOpenPanel = null;
    this.checkCloseFieldRelative();
  }

  private _ended(ret: pbQueryFightResultRet): void {
    // Any code other than 0 opens no result panel, so nothing calls leave() from there.
    if (ret.thecode === 0) FightRetPanel.getMe().showPanel(ret);
  }
}
