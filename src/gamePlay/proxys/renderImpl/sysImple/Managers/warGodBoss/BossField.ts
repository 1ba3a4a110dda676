/*
 * Fits the common battle field to the demon: it adds a damage counter and picks the window for the
 * result. Whether the counter shows depends on BossPanel.showHp, which that panel sets while it
 * draws.
 */
import type { Cret, ManagerBase } from '#game';
import { ChlgRwdPanel, MapActType, ModeField, Role, StrTools, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { DRILL } from './altarRules';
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
    // Damage is what is missing from the full health: 5000 at most and 3200 now gives 1800. Roles
    // are skipped, so they don't overwrite the demon's figure.
    if (!(cret instanceof Role)) this._ui.labBossDmg.text = StrTools.getCurrencyStr(cret.maxHP - cret.curHP);
  }

  override handleChlgRet(ret: pbQueryFightResultRet, row: Parameters<ModeField['handleChlgRet']>[1]): void {
    const { items, thecode, win } = ret;
    // With code 0, a win without items shows the reward panel with the DRILL text, and a loss
    // shows BossFailPanel. Wins with items and all other codes go to the common handling.
    if (thecode === 0 && win && !items.length)
      ChlgRwdPanel.getMe().showPanel({ rwds: [], tipStr: DRILL }, row.mapActType, true, row.id);
    else if (thecode !== 0 || win) super.handleChlgRet(ret, row);
    else
      BossFailPanel.getMe().showMe(
        items.map(({ itemcount, itemid }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) })),
      );
  }
}
