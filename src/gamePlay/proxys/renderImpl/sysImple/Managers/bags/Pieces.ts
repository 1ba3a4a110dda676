import type { ItemRecord } from '#game';
import { isKnownItem, QueryTools } from '#game';

/** The hero pieces that the player holds. The server sends them apart from the bag. */
export class Pieces {
  private readonly _byId = new Map<number, ItemRecord>();

  get all(): readonly ItemRecord[] {
    return [...this._byId.values()];
  }

  countOf(id: number): number {
    return this._byId.get(id)?.dwCount ?? 0;
  }

  /** Null when none is left, or nobody here knows it. */
  set(id: number, count: number): ItemRecord | null {
    const piece = count > 0 ? QueryTools.readItemTemplate({ i64Id: id, dwBaseId: id, dwCount: count }) : null;
    if (piece && isKnownItem(piece)) {
      this._byId.set(id, piece);
      return piece;
    }
    this._byId.delete(id);
    return null;
  }

  clear(): void {
    this._byId.clear();
  }
}
