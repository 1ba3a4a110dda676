import type { ItemRecord } from '#game';
import { QueryTools } from '#game';

/** The hero pieces that the player holds. The server sends them apart from the bag. */
export class Pieces {
  private readonly _byId = new Map<number, ItemRecord>();

  get all(): readonly ItemRecord[] {
    return [...this._byId.values()];
  }

  set(id: number, count: number): void {
    if (count > 0) this._byId.set(id, QueryTools.readItemTemplate({ i64Id: id, dwBaseId: id, dwCount: count }));
    else this._byId.delete(id);
  }

  clear(): void {
    this._byId.clear();
  }
}
