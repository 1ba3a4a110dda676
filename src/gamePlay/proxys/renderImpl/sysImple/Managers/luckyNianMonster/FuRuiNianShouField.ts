import type { Cret, ManagerBase } from '#game';
import { MapActType, NianMonsterTools, SharedBossField, SysRef, standAtOnce } from '#game';

const TYPE = NianMonsterTools.Type.FURUINIANSHOU;

/** Where the lucky beast is chased around the stalls. */
export class FuRuiNianShouField extends SharedBossField {
  protected override get playsType(): number {
    return MapActType.FURUINIANSHOU;
  }
  protected override get share(): number {
    return NianMonsterTools.getHpPrecent(TYPE);
  }
  override get endOpenPanel(): ManagerBase {
    return SysRef.fuRuiNianShouManager._fuRuiNianShouAct;
  }

  override get damageTold(): number {
    return SysRef.fuRuiNianShouManager._fuRuiNianShouAct.getOneDamage();
  }

  override respawnCret(cret: Cret, alter = false): void {
    if (alter || !standAtOnce(this, cret)) super.respawnCret(cret, alter);
  }
}
