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
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._ui.listSelfLog.array = this._log.map(lineOf).reverse();
  }
}

function lineOf({ itemcount, itemid }: stBaseItemInfo): string {
  const { name = '', quality = 0 } = ItemTpl.queryByID(itemid) ?? {};
  return RTTool.cStr(`${name}*${StrTools.getCurrencyStr(Number(itemcount))}`, QualityType.getDeepColor(quality));
}
