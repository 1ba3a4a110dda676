/** What the game server keeps for the client, by type. */
export class SavedData {
  private readonly _data = new Map<number, { readonly type: number; readonly data: unknown }>();
  private readonly _unsaved = new Set<number>();
  /** What went out over this connection. */
  private readonly _sent = new Set<number>();

  get(type: number): unknown {
    return this._data.get(type)?.data ?? null;
  }

  /** Whether there is something to save. With `compare`, an equal value is none; a record equals only itself. */
  change(items: readonly { type: number; data: unknown }[], compare = true): boolean {
    let changed = false;
    for (const { type, data } of items) {
      const old = this._data.get(type);
      if (old && compare && old.data === data) continue;
      this._data.set(type, { type, data });
      this._unsaved.add(type);
      changed = true;
    }
    return changed;
  }

  /** What the server had. It knows less than we do where we have not saved yet. */
  take(type: number, text: string): void {
    if (this._unsaved.has(type)) return;
    try {
      this._data.set(type, { type, data: JSON.parse(text) });
    } catch {
      this._data.delete(type);
    }
  }

  /** Hands over all that is not saved yet. */
  save(send: (type: number, text: string) => void): void {
    for (const type of this._unsaved) {
      send(type, JSON.stringify(this.get(type)));
      this._sent.add(type);
    }
    this._unsaved.clear();
  }

  /** The connection is lost, and perhaps what went out last with it. */
  saveAgain(): void {
    for (const type of this._sent) this._unsaved.add(type);
    this._sent.clear();
  }
}
