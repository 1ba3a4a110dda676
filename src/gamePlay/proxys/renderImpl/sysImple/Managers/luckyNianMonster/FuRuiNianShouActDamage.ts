import { Ask, NianMonsterDamage, NianMonsterTools } from '#game';

const ALL = 1;

/** What chasing the lucky beast brings. */
export class FuRuiNianShouActDamage extends NianMonsterDamage {
  override get type(): number {
    return NianMonsterTools.Type.FURUINIANSHOU;
  }

  protected override clickBtnReset(): void {
    this.sendRpcNotice('16.101', { optype: Ask.DAMAGE });
    this.recWay = ALL;
  }
}
