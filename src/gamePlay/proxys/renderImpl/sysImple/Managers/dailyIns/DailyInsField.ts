/*
 * Takes the results of daily battles and sweeps and picks the panel for them: a defeat, plain
 * items for a difficulty passed before, or the rewards of a first win. The choice rests on the
 * snapshot that DailyInsManager takes before each request, because the synced level may already
 * include this very win.
 */
import type { InsTpl, ManagerBase } from '#game';
import { ChlgFailPanel, ChlgRwdPanel, ItemGetPanel, ItemTool, MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';

/** Where daily dungeons are fought. */
export class DailyInsField extends ModeField {
  protected override get playsType(): number {
    return MapActType.DAILY_INS;
  }
  protected override get home(): ManagerBase {
    return SysRef.dailyInsManager;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    SysRef.trainingManager.closeMe();
  }

  /** Sweeps bring their results here, too. */
  override handleChlgRet({ insid, items, thecode, win }: pbQueryFightResultRet, { id, mapActType }: InsTpl): void {
    if (thecode !== 0) return;
    const { dailyInsManager } = SysRef;
    if (!win) ChlgFailPanel.getMe().showPanel(mapActType, id);
    else if (dailyInsManager.hasPassed(insid)) ItemGetPanel.showPanel(items);
    else {
      const rwds = items.flatMap(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`));
      ChlgRwdPanel.getMe().showPanel({ rwds }, mapActType, false, id);
    }
  }
}
