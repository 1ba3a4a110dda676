import type { ActFrameManager } from '#game';
import { CoinIcon, GoalTab, ItemTool, QueryTools, StrTools } from '#game';
import { yingkekeyeUI } from '#views';

/** What is to be done before a guest comes. Above the list stands how much the player has of what it brings. */
export class HuangZuJiangLinTask extends GoalTab<yingkekeyeUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, yingkekeyeUI);
  }

  protected override renderPanel(): void {
    super.renderPanel();
    const { _ui } = this;
    const [first] = _ui.listRwd.array;
    _ui.itemCount.visible = !!first;
    if (!first) return;
    const { dwBaseId } = ItemTool.splitAsItem(first.tpl.rwd0);
    _ui.imgItem.getComponent(CoinIcon).itemID = dwBaseId;
    _ui.labCount.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(dwBaseId));
  }
}
