import type { InsTpl, ManagerBase } from '#game';
import { ChlgFailPanel, ItemTool, MapActType, ModeField, SysRef } from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { TombRetPlanel } from './TombRetPlanel';

/** Where the stages of the tomb of swords are fought. */
export class TombField extends ModeField {
  protected override get playsType(): number {
    return MapActType.TOMBOF;
  }
  protected override get home(): ManagerBase {
    return SysRef.tombOfSwordManager;
  }

  override handleChlgRet({ items, thecode, win }: pbQueryFightResultRet, { id }: InsTpl): void {
    if (thecode !== 0) return;
    const rwds = items.flatMap(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`));
    if (win) TombRetPlanel.getMe().showPanel({ rwds }, this.playsType, false, id);
    else ChlgFailPanel.getMe().showPanel(this.playsType, id);
  }
}
