import type { InsTpl, ManagerBase } from '#game';
import { CardFormatType, ChlgRwdPanel, MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';

/** Where beasts are fought in their nests. */
export class BossCaveField extends ModeField {
  override readonly advice = {
    cardFormatManager: () => SysRef.cardFormatManager.openID(CardFormatType.BOSS_CAVE),
  };
  /** Nobody beats a beast alone. */
  override readonly help = { hint: '伤会留在它身上。歇一歇再战，或邀道友同来' };

  protected override get playsType(): number {
    return MapActType.DEMON_CAVE;
  }
  protected override get home(): ManagerBase {
    return SysRef.bossCaveManager;
  }

  /** All who have fought a beast share what it kept. */
  override handleChlgRet(result: pbQueryFightResultRet, row: InsTpl): void {
    const { items, thecode, win } = result;
    if (thecode === 0 && win && !items.length)
      ChlgRwdPanel.getMe().showPanel({ rwds: [], tipStr: '战利品随信送到' }, row.mapActType, true, row.id);
    else super.handleChlgRet(result, row);
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    if (this._isReplay && isOpenWhenFinish) SysRef.funEntranceManager.changeUI2HomeMode(true);
  }
}
