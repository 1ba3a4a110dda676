/*
 * Lists the items that a transfer gives back and runs the caller's action once the player agrees.
 * showPanel works out the whole list and keeps the action, then opens; afterOpen only lays the
 * list out.
 */
import type { Card, ItemRecord } from '#game';
import { CardTool, ManagerBase, QueryTools, StrTools, UIStage } from '#game';
import { jicheng2UI } from '#views';

const COMES_BACK = 1165; // 转移后将返还以下材料：
const CELL = 100;
const MOST = 437;

/** Asks before a transfer uses up heroes, and lists what comes back of them. */
export class CardTranReturn extends ManagerBase<jicheng2UI> {
  private _items: readonly ItemRecord[] = [];
  private _confirm: (() => void) | null = null;

  constructor() {
    super(jicheng2UI);
  }

  /** `returned` comes besides what went into the heroes. */
  showPanel(onlyIds: readonly number[], returned: readonly ItemRecord[], confirm: () => void): void {
    // Ids that no longer belong to a hero drop out here, so they add nothing to the list.
    const used = onlyIds.map(CardTool.getCard).filter((card): card is Card => card !== null);
    const grown = used.map(CardTool.getBackItems).reduce((all, items) => CardTool.addItem(all, items), []);
    this._items = [...QueryTools.mergeItems(grown), ...returned];
    this._confirm = confirm;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.htmlDesc.innerHTML = StrTools.formatHTMLById(COMES_BACK);
    _ui.btnCancel.on('click', this, this.closeMe);
    _ui.btnDone.on('click', this, this._done);
  }

  protected override afterOpen(): void {
    const { listItem } = this._ui;
    const { length } = this._items;
    // The row is as wide as its cells up to MOST, then centred: three items with a gap of 10 take
    // 320, so it moves right by 58.5.
    listItem.width = Math.min(MOST, CELL * length + listItem.spaceX * (length - 1));
    listItem.x = Number(listItem.ui.x) + (MOST - listItem.width) / 2;
    listItem.array = this._items;
    listItem.scrollTo(0);
  }

  private _done(): void {
    const { _confirm: confirm } = this;
    // A second tap confirms nothing more.
    this._confirm = null;
    this.closeMe();
    confirm?.();
  }
}
