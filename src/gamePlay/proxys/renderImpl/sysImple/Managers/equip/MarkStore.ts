/*
 * Keeps the marks and entries of gear by item id and passes every change on to whoever holds the
 * item. Server messages are turned into MarkInfo with plain numbers, then merged into what was
 * known. The bag is updated directly, worn gear through cardEquipManager, and a message follows.
 */
import type { AttrPair } from '#game';
import { MyLogicData, neighboursOf, SysRef } from '#game';
import type { Int64, pbAttrPair, pbEquipMark, pbEquipMarkInfo } from '#netData';
import type { Gear, MarkInfo } from './Gear';

/** Where worn gear is kept. */
const worn = neighboursOf<{
  readonly cardEquipManager: {
    updateGroupInfo(id: Int64, fields: readonly string[], values: readonly unknown[], quiet?: boolean): boolean;
  };
}>();

const toPairs = (list: readonly pbAttrPair[]): AttrPair[] =>
  list.map(({ type, value }) => ({ type, value: Number(value) }));

/**
 * Without a pair the camp stays but its points are emptied: camp 0 and null give mark 0, no pairs
 * and an empty attrObj. A pair of type 2 and value 337 gives attrObj { 2: 337 }.
 */
const markOf = (camp: number, attr: pbAttrPair | null) => {
  const mark_attr = attr ? toPairs([attr]) : [];
  const attrObj = Object.fromEntries(mark_attr.map(({ type, value }) => [type, value]));
  return { nparm: camp, mark: camp, mark_attr, attrObj };
};

/**
 * Leaves the mark fields out when there is no mark_attr, so that merging doesn't overwrite a mark
 * known before.
 */
export const readMark = ({ entry_attr, i64ItemID, mark_attr, nparm, tmp_entry }: pbEquipMark): MarkInfo => ({
  i64ItemID,
  ...(mark_attr && markOf(nparm, mark_attr)),
  entry_attr: toPairs(entry_attr),
  tmp_entry: toPairs(tmp_entry),
});

/** Marks and entries of all gear, by item. They outlive the records of the bag, which get them from here. */
export class MarkStore {
  private readonly _equipMarkObj = new Map<string, MarkInfo>();

  get(id: Int64): MarkInfo | null {
    return this._equipMarkObj.get(`${id}`) ?? null;
  }

  /** Attaches what is known of it. */
  readEntryAndMark<T extends Partial<Gear>>(item: T): T {
    // A record with only entries has no mark, so the item keeps its own.
    const info = this.get(item.i64ItemID ?? 0);
    return info ? Object.assign(item, { mark: info.mark ?? item.mark, markInfo: info }) : item;
  }

  /** "2.215" */
  updateMarkInfo(list: readonly pbEquipMark[]): void {
    for (const mark of list) this._set(mark.i64ItemID, readMark(mark));
  }

  changeMarkInfo({ itemonlyid, mark_attr, nparm }: pbEquipMarkInfo): MarkInfo {
    return this._set(itemonlyid, markOf(nparm, mark_attr));
  }

  changeEntryInfo({ entry_attr, itemonlyid, tmp_entry }: pbEquipMarkInfo): MarkInfo {
    return this._set(itemonlyid, { entry_attr: toPairs(entry_attr), tmp_entry: toPairs(tmp_entry) });
  }

  delMarkInfo(id: Int64): void {
    if (this._equipMarkObj.delete(`${id}`)) this._tell(id, null);
  }

  private _set(i64ItemID: Int64, change: Partial<MarkInfo>): MarkInfo {
    // Later spreads win: a new mark keeps the old entries, new entries keep the old mark.
    const info = { ...this.get(i64ItemID), ...change, i64ItemID };
    this._equipMarkObj.set(`${i64ItemID}`, info);
    this._tell(i64ItemID, info);
    return info;
  }

  /**
   * Worn gear is asked only if the bag lacks the item. If neither has it, heroChanged goes out
   * instead of updateMark.
   */
  private _tell(id: Int64, markInfo: MarkInfo | null): void {
    const mark = markInfo?.mark ?? -1;
    const item = MyLogicData.data.bag.items[id];
    if (item) Object.assign(item, { mark, markInfo });
    if (item || worn.cardEquipManager.updateGroupInfo(id, ['mark', 'markInfo'], [mark, markInfo]))
      SysRef.sendCall('updateMark', { onlyid: id });
    else SysRef.sendCall('heroChanged', null);
  }
}
