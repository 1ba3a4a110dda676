/*
 * Lets the player pick at most one item from each of three pools and sends the picks to the guild
 * as one request. _pools ties the items and the needed VIP level of a pool to its list and label,
 * and the other steps go through it. Opening the panel fills the lists and clears old picks, a
 * selection shows the item's name, and _post sends what is selected.
 */
import type { ItemEntry } from '#game';
import { ItemTpl, ManagerBase, MyLogicData, SendMsgTools, StrTools, UIStage } from '#game';
import { qiuyuanUI } from '#views';
import type { AssistSlot } from './AssistTpl';
import { AssistTpl } from './AssistTpl';

/** Asks for what is missing. */
const CHOOSE = 65806000; // 请先选一样东西
/** What unlocks a pool. */
const LOCKED = 65806001; // VIP&0&开启

/** Chooses what to ask the guild for: something out of each pool that is open. */
export class ChatAssist extends ManagerBase<qiuyuanUI> {
  constructor() {
    super(qiuyuanUI);
  }

  /**
   * A pick that isn't sent yet counts as an edit. isOpen comes first because _pools reads the
   * nodes of the panel.
   */
  override get holdsEdits(): boolean {
    return this.isOpen && this._pools.some(({ list }) => list.selectedIndex >= 0);
  }

  protected override initManager(): void {
    this.followOpen({ '6.1': this.closeMe });
  }

  open(): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSure.on('click', this, this._post);
    for (const { items, label, list } of this._pools)
      list.on('select', this, (index: number) => {
        // An index without an item, such as the -1 set on opening, leaves the label alone, so the
        // note about a locked pool stays.
        if (items[index]) label.text = ItemTpl.queryByID(items[index].dwBaseId)?.name ?? '';
      });
  }

  protected override afterOpen(): void {
    for (const { items, label, level, list, slot } of this._pools) {
      // A pool that needs level 4 is locked at VIP 3 and open at 4. The first pool needs 0.
      const isLocked = AssistTpl.queryVip(1, slot, MyLogicData.VipLev);
      label.text = isLocked ? StrTools.getLocalText(LOCKED, [level]) : '';
      list.gray = isLocked;
      list.mouseEnabled = !isLocked;
      list.array = items;
      list.selectedIndex = -1;
    }
  }

  /**
   * Built anew at each access from row 1. Without that row the pools are empty and their level is
   * 0.
   */
  private get _pools() {
    const { labBase, labHero, labPet, listBase, listHero, listPet } = this._ui;
    const row = AssistTpl.queryByID(1);
    const pool = (slot: AssistSlot, items: readonly ItemEntry[] = [], level = 0) => ({ slot, items, level });
    return [
      { ...pool('', row?.basePool), list: listBase, label: labBase },
      { ...pool('hero', row?.fragmentPool, row?.openCondition), list: listHero, label: labHero },
      { ...pool('item', row?.petFragmentPool, row?.petOpenCondition), list: listPet, label: labPet },
    ];
  }

  private _post(): void {
    // A list without a selection has index -1, where items holds nothing, so flatMap drops that
    // pool. Picks in two pools give two entries.
    const chosen = this._pools.flatMap(({ items, list }) => items[list.selectedIndex] ?? []);
    if (!chosen.length) {
      SendMsgTools.messageLocalText(CHOOSE);
      return;
    }
    const info = chosen.map(({ dwBaseId: itemid, dwCount: itemcount }) => ({ itemid, itemcount }));
    this.sendRpcNotice('6.150', { qzid: MyLogicData.roleOnlyId, info });
  }
}
