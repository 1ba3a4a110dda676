import type { GridEntry, ManagerBase } from '#game';
import { ChlgSucRetPanel, MapActType, SysRef, ToldField } from '#game';

/** Where cells are fought for. */
export class DomainField extends ToldField {
  protected override get playsType(): number {
    return MapActType.DOMAIN;
  }

  override get endOpenPanel(): ManagerBase | null {
    return null;
  }

  protected override showEnd(win: boolean, gains: readonly GridEntry[], insid: number): void {
    if (win && !gains.length) ChlgSucRetPanel.getMe().showInfo(0, 0, 0, [], insid, this.playsType);
    else super.showEnd(win, gains, insid);
  }

  /** The map of the area comes back with the server's answer. */
  override checkCloseFieldRelative(_openPanel = true): void {
    if (SysRef.combatChlgManager.curField === this) SysRef.domainManager.askArea();
    SysRef.funEntranceManager.changeUI2HomeMode();
  }
}
