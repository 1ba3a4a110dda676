/*
 * Lists the possible prizes of one pool, one tab for each class. showPanel stores the pool's row
 * before opening, and rendering reads only from that row.
 */
import { ItemTool, ManagerBase, UIStage, UITools } from '#game';
import { huodongzi161UI } from '#views';
import type { QixiLootTpl } from './QixiLootTpl';

/** What the cards of a pool can show, by class. */
export class QixiLootGift extends ManagerBase<huodongzi161UI> {
  private _tpl: QixiLootTpl | null = null;

  constructor() {
    super(huodongzi161UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  showPanel(tpl: QixiLootTpl | null): void {
    this._tpl = tpl;
    // Without a row nothing opens, which is why rendering can rely on having one.
    if (tpl) this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
    UITools.bindListScrollTip(this._ui.listCard, this._ui.imgArrow);
  }

  protected override afterOpen(): void {
    this._ui.tabType.selectedIndex = 0;
    // Renders directly, so a new pool shows even if the first tab was already selected.
    this._render(0);
  }

  private _render(tab: number): void {
    const { firstPrize, normalPrize, secondPrize, thirdPrize } = this._tpl!;
    // The order must match the tabs, from first prize to normal.
    this._ui.listCard.array = ItemTool.splitAsItems([firstPrize, secondPrize, thirdPrize, normalPrize][tab]);
  }
}
