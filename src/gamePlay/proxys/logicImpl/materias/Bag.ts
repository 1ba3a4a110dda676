import type { Int64 } from '#netData';
import type { ItemRecord } from '../ItemRecord';
import { Container } from './Container';

/** Finds its items by template at once: features ask for counts all the time. */
export class Bag extends Container {
  private readonly _refs = new Map<number, Map<string, ItemRecord>>();

  override put(item: ItemRecord): void {
    const old = this.items[item.i64Id];
    if (old && old.dwBaseId !== item.dwBaseId) this._delRef(old);
    super.put(item);
    this._updateRef(item);
  }

  override remove(id: Int64): ItemRecord | null {
    const item = super.remove(id);
    if (item) this._delRef(item);
    return item;
  }

  override getItemsByBaseId(baseId: number): ItemRecord[] {
    return [...(this._refs.get(baseId)?.values() ?? [])];
  }

  /** Gear that is worn in this place of a hero; 4 is the exotic treasure. */
  getEquipsByPos(position: number): ItemRecord[] {
    return Object.values(this.items).filter(({ equipInfo }) => equipInfo?.index === position);
  }

  override resetBagData(): void {
    super.resetBagData();
    this._refs.clear();
  }

  private _updateRef(item: ItemRecord): void {
    const refs = this._refs.get(item.dwBaseId) ?? new Map<string, ItemRecord>();
    this._refs.set(item.dwBaseId, refs.set(`${item.i64Id}`, item));
  }

  private _delRef({ dwBaseId, i64Id }: ItemRecord): void {
    this._refs.get(dwBaseId)?.delete(`${i64Id}`);
  }
}
