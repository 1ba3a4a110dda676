import { timer } from '#engine';

/** Ms after which an unsaved change gives way to what the server has: another device may have saved something newer. */
const OUTDATED = 5 * 60_000;

/** What the game server keeps for the client, by type. */
export class SavedData {
  private readonly _data = new Map<number, { readonly type: number; readonly data: unknown }>();
  /** What has changed, and when. */
  private readonly _unsaved = new Map<number, number>();
  /** The same, of what went out over this connection. */
  private readonly _sent = new Map<number, number>();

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
      this._unsaved.set(type, timer.now);
      changed = true;
    }
    return changed;
  }

  /** What the server had. It knows less than we do where we have not saved yet, unless that was long ago. */
  take(type: number, text: string): void {
    const changed = this._unsaved.get(type);
    if (changed !== undefined && timer.now - changed < OUTDATED) return;
    this._unsaved.delete(type);
    try {
      this._data.set(type, { type, data: JSON.parse(text) });
    } catch {
      this._data.delete(type);
    }
  }

  /** Hands over all that is not saved yet. */
  save(send: (type: number, text: string) => void): void {
    for (const [type, changed] of this._unsaved) {
      send(type, JSON.stringify(this.get(type)));
      this._sent.set(type, changed);
    }
    this._unsaved.clear();
  }

  /** The connection is lost, and perhaps what went out last with it. */
  saveAgain(): void {
    for (const [type, changed] of this._sent) this._unsaved.set(type, changed);
    this._sent.clear();
  }
}
