import type { ManagerBase } from '#game';
import { MapActType, ModeField, neighboursOf, SysRef } from '#game';

const guild = neighboursOf<{ readonly clanManager: ManagerBase }>();

/** Where the bosses of the secret realm are fought. */
export class ClanSecretField extends ModeField {
  protected override get playsType(): number {
    return MapActType.CLANSECRET;
  }
  protected override get home(): ManagerBase {
    return SysRef.clanSecret;
  }

  override get damageTold(): number {
    return SysRef.clanSecret.getDmg();
  }

  override checkCloseFieldRelative(openPanel = false): void {
    if (this.isOpen) SysRef.funEntranceManager.changeUI2HomeMode();
    else if (!openPanel) return;
    // One that has yet to load would come to lie on top.
    if (guild.clanManager.uiLoader?.view) guild.clanManager.openMe();
    SysRef.clanSecret.openMe();
  }
}
