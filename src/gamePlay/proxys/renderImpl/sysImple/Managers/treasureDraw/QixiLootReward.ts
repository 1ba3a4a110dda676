/*
 * Shows a log of prizes in a window, the last entry first. `showPanel` stores a copy and then
 * opens; `initPanel` sets how a row is drawn, and `afterOpen` fills the list from the copy.
 */
import { ItemTpl, ManagerBase, QualityType, RTTool, StrTools, UIStage } from '#game';
import type { stBaseItemInfo } from '#netData';
import { huodongzi162UI } from '#views';

/** What the player's cards have shown so far. */
export class QixiLootReward extends ManagerBase<huodongzi162UI> {
  private _log: readonly stBaseItemInfo[] = [];

  constructor() {
    super(huodongzi162UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  showPanel(log: readonly stBaseItemInfo[]): void {
    this._log = [...log];
    this.openMe();
  }

  protected override initPanel(): void {
    const { listSelfLog } = this._ui;
    UIStage.getMe().setFree(this);
    listSelfLog.onRender(this, ({ nodes }, i) => {
      const entry = listSelfLog.array[i] as stBaseItemInfo;
      // Beside it stands how many.
      nodes.ctn.dataSource = { dwBaseId: entry.itemid, dwCount: 1 };
      nodes.labText.innerHTML = lineOf(entry);
    });
  }

  protected override afterOpen(): void {
    // `toReversed` builds a new array, so `_log` stays in order and another opening doesn't turn
    // it round again.
    this._ui.listSelfLog.array = this._log.toReversed();
  }
}

/**
 * An item without a row in `ItemTpl` gets an empty name and quality 0, so its line is "*" and the
 * count.
 */
function lineOf({ itemcount, itemid }: stBaseItemInfo): string {
  const { name = '', quality = 0 } = ItemTpl.queryByID(itemid) ?? {};
  return RTTool.cStr(`${name}*${StrTools.getCurrencyStr(Number(itemcount))}`, QualityType.getDeepColor(quality));
}
