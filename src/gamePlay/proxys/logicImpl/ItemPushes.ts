/*
 * Applies the server's item messages to the containers in the shared `Data` and then tells the
 * screens through `SysRef`. Incoming items pass through `_read`, and those without a known
 * template are not stored. The old state is always taken before a container changes, because the
 * type of notice depends on comparing old and new. Notices about single templates concern the bag
 * alone and go out through `_tellBag`. Using an item goes the other way, as a request to the
 * server.
 */
import { timer } from '#engine';
import type { Int64, stCretPackCellCountS } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { ItemType } from '../renderImpl/sysImple/Managers/item/ItemType';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import type { BagRefresh } from './cmd/BagRefreshCus';
import type { BagSlotsChange } from './cmd/BagSlotsChangeCus';
import type { ItemBody } from './cmd/ItemCus';
import type { ItemUpdate } from './cmd/ItemUpdateCus';
import type { ItemRecord } from './ItemRecord';
import { isKnownItem } from './isKnownItem';
import { ItemNotice } from './itemNotice/ItemNotice';
import type { Container } from './materias/Container';
import type { Data } from './materias/Data';
import { neighbours } from './neighbours';
import type { ItemChange } from './PlayerNotices';

import { readItemTemplate } from './readItemTemplate';

/** In place of a template id. */
const ALL = -1;

/** Where items lie. */
export const Position = { NONE: 0, WORN: 1, VAULT: 2, BAG: 3, TREASURE: 99 } as const;

/** Keeps the player's items as the server tells them. */
export class ItemPushes {
  constructor(private readonly _data: Data) {}

  /** "3.3": all that a container holds. What the list lacks is gone. */
  handleBagInit(body: BagRefresh): void {
    const { btPosition, arItems } = body;
    // Worn items are not taken from such lists; they come one by one through `handleItemUpdate`.
    if (btPosition === Position.WORN) return;
    const container = this._containerOf(btPosition);
    // Has to be taken before anything is removed or put, or `_tellChanges` would find no
    // difference.
    const before = Object.values(container?.items ?? {});
    // Ids are compared as text, since an `Int64` may be a number in one place and a string in
    // another: 2 and '2' are the same item.
    const left = new Set(arItems.map(({ i64Id }) => `${i64Id}`));
    for (const { i64Id } of before) if (!left.has(`${i64Id}`)) container?.remove(i64Id);
    const items = arItems.map((item) => this._read(item, btPosition));
    for (const item of items.filter(isKnownItem)) container?.put(item);
    SysRef.sendCall('propsInitBack', body);
    if (btPosition !== Position.BAG) return;
    SysRef.sendCall('bagSlotsChange', null);
    this._tellChanges(before);
  }

  /** "3.2": an item is new or has changed; of a count of 0 it is gone. */
  handleItemUpdate(body: ItemUpdate): void {
    const { btPosition } = body;
    const item = this._read(body.item, btPosition);
    if (!isKnownItem(item)) return;
    // A worn item goes to the equipment of the class it is made for. Without `equipInfo` the key
    // is -1, no container is found and nothing is stored, but the screens still hear of the
    // message.
    const container =
      btPosition === Position.WORN
        ? this._data.classes[item.equipInfo?.reqClass ?? -1]?.equipment
        : this._containerOf(btPosition);
    // Read before `put` replaces it: the mark, `oldItem` and the type of notice all depend on it.
    const old = container?.items[item.i64Id];
    // For worn items the count is not looked at; they leave through `handleItemDel`.
    const isGone = btPosition !== Position.WORN && item.dwCount <= 0;
    if (isGone) container?.remove(item.i64Id);
    else container?.put(item);
    const isKept = btPosition === Position.BAG && old && !isGone;
    if (isKept && old.mark !== item.mark) SysRef.sendCall('updateMark', { onlyid: item.i64Id });
    SysRef.sendCall('propsAddBack', isKept ? { ...body, oldItem: old } : body);
    // An item with a count of 0 that the bag didn't hold changes nothing there, so no bag notice
    // follows.
    if (btPosition !== Position.BAG || (isGone && !old)) return;
    this._tellBag(isGone ? 'itemCmdSubDelete' : old ? 'itemCmdUpdate' : 'itemCmdAdd', item);
  }

  /** "3.1" */
  handleItemDel(
    { btPosition, i64Id, index = 0 }: { btPosition: number; i64Id: Int64; index?: number },
    updateUI = true,
  ): void {
    const container = btPosition === Position.WORN ? this._data.mainRole.equipment : this._containerOf(btPosition);
    const item = container?.remove(i64Id) ?? null;
    const isOfBag = btPosition === Position.BAG && item !== null;
    // Comes before the check of `updateUI`, so a silent removal forgets the mark too.
    if (isOfBag) neighbours.equipMarkManager?.delMarkInfo(i64Id);
    if (!updateUI) return;
    // -1 if the item wasn't found or lay elsewhere than in the bag, even where `item` itself is
    // known.
    const dwBaseId = isOfBag ? item.dwBaseId : -1;
    SysRef.sendCall('propsDeleteBack', { dwPos: btPosition, index, i64Id, dwBaseId, item });
    if (isOfBag) this._tellBag('itemCmdSubDelete', item);
  }

  /** "3.15": the container has grown, or why not. */
  handleSlotsBought(body: BagSlotsChange): void {
    // Any code but 0 is shown as a message and leaves the room as it was.
    if (body.errorCode) SendMsgTools.msgByOper(ItemNotice.RET_ITEM_USE, body.errorCode);
    else this.handleSlots(body);
  }

  /** "3.14": the room of a container. */
  handleSlots({ btBagType, btMaxSlots }: stCretPackCellCountS): void {
    this._containerOf(btBagType)?.sv('maxGrid', btMaxSlots);
    SysRef.sendCall('bagSlotsChange', null);
  }

  /** Uses one item of the bag, unless the player sees why not. */
  handleItemUseByOnlyId({ i64Id }: { readonly i64Id: Int64 }): void {
    const { bag, srvSysSec, wealth } = this._data;
    // An id that the bag lacks gives no `baseInfo`, and the call ends without a message. An
    // `endtime` of 0 means that the item doesn't expire.
    const { baseInfo, endtime = 0 } = bag.items[i64Id] ?? {};
    if (!baseInfo || baseInfo.type === ItemType.EQUIP) return;
    // The first reason that fits is the one shown: expiry before level. Both times are on the
    // server's clock, and an item whose `endtime` is this very second is already over.
    if (endtime && endtime <= srvSysSec) SendMsgTools.messageLocalText(590 /* 该道具已过期 */);
    else if (baseInfo.reqLev > wealth.level)
      SendMsgTools.messageLocalText(591 /* 需要达到&0&级才能使用 */, [baseInfo.reqLev]);
    else if (baseInfo.fashion) SysRef.sendRpcNotice('2.63', { itemid: i64Id });
    else SysRef.sendRpcNotice(ItemNotice.REQ_ITEM_USE, { i64Id });
  }

  private _containerOf(position: number): Container | null {
    const { bag, vault, treasure } = this._data;
    const containers = { [Position.BAG]: bag, [Position.VAULT]: vault, [Position.TREASURE]: treasure };
    // Null for WORN, NONE and unknown positions; callers skip the storing then.
    return containers[position as keyof typeof containers] ?? null;
  }

  private _read(body: ItemBody, position: number): ItemRecord {
    const item = readItemTemplate(body);
    item.createTime = timer.now;
    // Only items of the bag get this, and before `handleItemUpdate` compares old and new marks.
    if (position === Position.BAG) neighbours.equipMarkManager?.readEntryAndMark(item);
    return item;
  }

  /** Each template once, when there is more or less of it than before. A login brings all of them: that is told as one. */
  private _tellChanges(before: readonly ItemRecord[]): void {
    const after = Object.values(this._data.bag.items);
    // An empty bag that stays empty tells nothing.
    if (!before.length) {
      if (after.length) SysRef.sendCall('itemCmdUpdateBagItem', { type: 'itemCmdAdd', tplID: ALL, opItem: null }, ALL);
      return;
    }
    const had = countsOf(before);
    const has = countsOf(after);
    // The later entry of a template wins in the map, so `opItem` is a record that the bag holds
    // now, or an old one if the template is gone.
    for (const [id, item] of new Map([...before, ...after].map((item) => [item.dwBaseId, item]))) {
      // Totals count, not stacks: 20 + 3 becoming a single 23 is no change.
      if (had.get(id) === has.get(id)) continue;
      // From {7: 23, 8: 1} to {8: 2, 9: 1}, template 7 is told as deleted, 8 as updated and 9 as
      // added.
      this._tellBag(!had.has(id) ? 'itemCmdAdd' : has.has(id) ? 'itemCmdUpdate' : 'itemCmdSubDelete', item);
    }
  }

  private _tellBag(type: ItemChange['type'], opItem: ItemRecord): void {
    // The template id is also the key of the call, in the place where `_tellChanges` gives `ALL`.
    SysRef.sendCall('itemCmdUpdateBagItem', { type, tplID: opItem.dwBaseId, opItem }, opItem.dwBaseId);
  }
}

/** By template. */
function countsOf(items: readonly ItemRecord[]): Map<number, number> {
  const counts = new Map<number, number>();
  // Stacks of one template add up: 20 and 3 of template 7 give 23. Templates without items have no
  // entry, which `_tellChanges` relies on when it asks `has`.
  for (const { dwBaseId, dwCount } of items) counts.set(dwBaseId, (counts.get(dwBaseId) ?? 0) + dwCount);
  return counts;
}
