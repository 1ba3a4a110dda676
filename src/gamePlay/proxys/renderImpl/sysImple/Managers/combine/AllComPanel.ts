/*
 * Asks the player to confirm the merging of a whole slot. showPanel stores the expected items, the
 * slot and the price before openMe, because afterOpen draws from these fields. Confirming sends
 * request 3.100 with isbatch true and the slot alone: the items and the gold are only for show, so
 * the answer may differ from them.
 */
import type { ItemEntry } from '#game';
import { ManagerBase, StrTools, UIStage } from '#game';
import { combine2UI } from '#views';

const SURE = 2406; // 确定合成以下装备吗？

/** Shows what all mergers of a slot make, before it is done. */
export class AllComPanel extends ManagerBase<combine2UI> {
  private _items: readonly ItemEntry[] = [];
  private _pos = 0;
  private _gold = 0;

  constructor() {
    super(combine2UI);
  }

  showPanel(items: readonly ItemEntry[], pos: number, gold: number): void {
    this._items = items;
    this._pos = pos;
    this._gold = gold;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.labDesc.text = StrTools.getLocalText(SURE);
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnSure.on('click', this, () => {
      this.sendRpcNotice('3.100', { isbatch: true, equippos: this._pos });
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const { labGold, listItem } = this._ui;
    listItem.array = this._items;
    labGold.text = StrTools.getCurrencyStr(this._gold);
  }
}
