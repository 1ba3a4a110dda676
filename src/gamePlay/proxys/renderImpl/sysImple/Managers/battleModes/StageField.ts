import type { pbQueryFightResultRet } from '#netData';
import type { InsTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/InsTpl';
import { ChlgFailPanel } from '../combat/results/ChlgFailPanel';
import type { ChlgRwdPanel } from '../combat/results/ChlgRwdPanel';
import { ItemTool } from '../item/ItemTool';
import { ModeField } from './ModeField';

/** Where stages with stars are fought: a victory has a panel of the mode's own. */
export abstract class StageField extends ModeField {
  protected abstract get victory(): ChlgRwdPanel;
  /** The battle was lost. */
  protected lost(): void {}

  override handleChlgRet({ items, thecode, win }: pbQueryFightResultRet, { id }: InsTpl): void {
    if (thecode !== 0) return;
    const rwds = items.flatMap(({ itemcount, itemid }) => ItemTool.splitAsItems(`${itemid}_${itemcount}`));
    if (win) this.victory.showPanel({ rwds }, this.playsType, false, id);
    else {
      this.lost();
      ChlgFailPanel.getMe().showPanel(this.playsType, id);
    }
  }
}
