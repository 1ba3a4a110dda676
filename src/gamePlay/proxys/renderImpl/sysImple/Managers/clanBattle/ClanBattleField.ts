/*
 * Runs the fights of the guild battle: it registers itself for this kind of challenge, shows the
 * panel for victory or defeat at the end, and returns to the home screen when the field closes.
 */
import type { InsTpl } from '#game';
import { ChlgFailPanel, ChlgSucRetPanel, CombatFieldBase, MapActType, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';

const ACT = MapActType.CLAN_BATTLE;

/** Where members of two guilds fight each other. */
export class ClanBattleField extends CombatFieldBase {
  /** One result panel follows another: the battle stays behind them. */
  private _goesOn = false;

  protected override initManager(): void {
    super.initManager();
    SysRef.combatChlgManager.registerChlgField(ACT, this);
    SysRef.combatChlgManager.registerChlgRetListener(ACT, this, this.handleChlgRet);
  }

  override finishChlg(noCombat = false): void {
    // These three are read before the base class finishes the challenge, so the choice of panel
    // doesn't depend on what it leaves behind.
    const { isWatched } = this;
    const win = !!this._chlgInfo?.win;
    const insid = this._insTpl?.id ?? 0;
    super.finishChlg(noCombat);
    // Who only watched gets no result panel, and neither does a fight without an instance.
    if (isWatched || !insid) return;
    if (win) ChlgSucRetPanel.getMe().showInfo(0, 0, 0, [], insid, ACT);
    else ChlgFailPanel.getMe().showPanel(ACT, insid);
  }

  override handleChlgRet(result: pbQueryFightResultRet, row: InsTpl): void {
    this._goesOn = true;
    if (result.thecode === 0) ChlgSucRetPanel.getMe().closeMe();
    // Lowered right after closing; left up, it would keep checkCloseFieldRelative from ever going
    // home.
    this._goesOn = false;
    super.handleChlgRet(result, row);
  }

  override checkCloseFieldRelative(): void {
    if (this.isOpen && !this._goesOn) SysRef.funEntranceManager.changeUI2HomeMode();
  }
}
