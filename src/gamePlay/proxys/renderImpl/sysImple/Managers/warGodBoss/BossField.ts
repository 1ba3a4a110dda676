import type { Cret, ManagerBase } from '#game';
import { MapActType, ModeField, Role, StrTools, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { BossFailPanel } from './BossFailPanel';

/** Where the demon is fought. */
export class BossField extends ModeField {
  protected override get playsType(): number {
    return MapActType.BOSS;
  }

  protected override get home(): ManagerBase {
    return SysRef.bossPanel;
  }

  override readyGo(): void {
    super.readyGo();
    this._ui.boxBossDmg.visible = SysRef.bossPanel.showHp;
  }

  /** In a chase it counts how much the demon has been hurt. */
  override updateGlobalHPBar(cret: Cret, percent: { readonly percent: number } | null = null): void {
    super.updateGlobalHPBar(cret, percent);
    if (!(cret instanceof Role)) this._ui.labBossDmg.text = StrTools.getCurrencyStr(cret.maxHP - cret.curHP);
  }

  override handleChlgRet(ret: pbQueryFightResultRet, row: Parameters<ModeField['handleChlgRet']>[1]): void {
    if (ret.thecode !== 0 || ret.win) super.handleChlgRet(ret, row);
    else
      BossFailPanel.getMe().showMe(
        ret.items.map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) })),
      );
  }
}
