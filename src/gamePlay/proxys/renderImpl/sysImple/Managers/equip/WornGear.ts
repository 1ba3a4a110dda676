import { ItemCus, MyLogicData, QueryTools, SysRef } from '#game';
import type { Int64, pbSyncCardEquips, pbSyncEquipBag, stItemInfo } from '#netData';
import type { Gear } from './Gear';
import { ToldOnce } from './ToldOnce';

const GEM_IN = 306;
const GEM_OUT = 307;
const GEM_CHANGED = 308;

/** What heroes wear of the bag's items, as the server tells it. */
export class WornGear {
  private readonly _told = new ToldOnce();
  /** False until the server has told of all. */
  private _inited = false;
  private _equipBag = new Map<string, Gear>();
  /** Item ids by hero and slot. */
  private readonly _equipInfo = new Map<number, Map<number, string>>();
  /** Who wears an item. */
  private readonly _equipDic = new Map<string, number>();
  /** The same for items that slots have named before their records came. */
  private readonly _expected = new Map<string, number>();

  find(id: Int64): Gear | null {
    return this._equipBag.get(`${id}`) ?? null;
  }

  in(onlyId: number, slot: number): Gear | null {
    return this.find(this._equipInfo.get(onlyId)?.get(slot) ?? '');
  }

  wearerOf(id: Int64): number | undefined {
    return this._equipDic.get(`${id}`);
  }

  /** "3.25": records of worn items, before or after the slots that name them. Gives the heroes that changed by it. */
  sync({ cardequips, delequip, isall, i64WearId }: pbSyncEquipBag, complete: (item: Gear) => void): readonly number[] {
    const old = this._equipBag;
    const dressed: number[] = [];
    this._equipBag = new Map(isall ? [] : old);
    for (const record of cardequips) {
      const item = readGear(record);
      complete(item);
      this._equipBag.set(`${item.i64ItemID}`, item);
      const before = old.get(`${item.i64ItemID}`);
      if (before) this._tellChange(before, item);
      const hero = this._expected.get(`${item.i64ItemID}`);
      if (hero) {
        this.put(hero, item.equipInfo?.index ?? 0, item);
        dressed.push(hero);
      }
    }
    if (this._inited && Number(i64WearId)) takeFromBag(i64WearId);
    for (const id of delequip) this.remove(id);
    this._inited = true;
    return dressed;
  }

  /** "3.24": what lies in the slots of one hero, or of all. Gives the heroes that changed. */
  syncSlots({ cardonlyid, theitems }: pbSyncCardEquips): readonly number[] {
    if (!cardonlyid) {
      this._equipDic.clear();
      this._equipInfo.clear();
    }
    for (const [id, hero] of this._expected) if (!cardonlyid || hero === cardonlyid) this._expected.delete(id);
    for (const { cardonlyid: hero, itemonlyids } of theitems) {
      this._equipInfo.set(hero, new Map());
      for (const id of itemonlyids) {
        const item = this.find(id);
        if (item) this.put(hero, item.equipInfo?.index ?? 0, item);
        else this._expected.set(`${id}`, hero);
      }
    }
    return theitems.map(({ cardonlyid: hero }) => hero);
  }

  put(onlyId: number, slot: number, item: Gear): void {
    const id = `${item.i64ItemID}`;
    const slots = this._equipInfo.get(onlyId) ?? new Map<number, string>();
    this._equipInfo.set(onlyId, slots.set(slot, id));
    this._equipBag.set(id, item);
    this._equipDic.set(id, onlyId);
    this._expected.delete(id);
  }

  private _tellChange(before: Gear, now: Gear): void {
    if (before.mark !== now.mark) SysRef.sendCall('updateMark', { onlyid: now.i64Id });
    const had = before.gemstoneID ?? 0;
    const has = now.gemstoneID ?? 0;
    if (now.equipInfo && now.equipInfo.index > 3) return;
    if (had !== has) this._told.tell(!had ? GEM_IN : has ? GEM_CHANGED : GEM_OUT);
  }

  remove(itemId: Int64): void {
    const id = `${itemId}`;
    const slots = this._equipInfo.get(this._equipDic.get(id) ?? 0);
    for (const [slot, worn] of slots ?? []) if (worn === id) slots?.delete(slot);
    this._equipBag.delete(id);
    this._equipDic.delete(id);
  }
}

/** An item as the server names it, with its rows. */
export const readGear = (record: stItemInfo): Gear =>
  QueryTools.readItemTemplate(new ItemCus().customizeBody(record)) as Gear;

/** It is on a hero now. */
export function takeFromBag(id: Int64): Gear | null {
  const item = MyLogicData.data.bag.remove(id);
  if (item)
    SysRef.sendCall(
      'itemCmdUpdateBagItem',
      { type: 'itemCmdSubDelete', tplID: item.dwBaseId, opItem: item },
      item.dwBaseId,
    );
  return item as Gear | null;
}
