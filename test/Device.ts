import { Host } from '#engine';

/** Where stories play: nothing is drawn or heard, and what the game keeps outlives its page. */
export class Device extends Host {
  private readonly _kept = new Map<string, string>();
  private readonly _storage = {
    getItem: (key: string): string | null => this._kept.get(key) ?? null,
    setItem: (key: string, text: string): void => void this._kept.set(key, text),
    removeItem: (key: string): void => void this._kept.delete(key),
  };

  override get storage() {
    return this._storage;
  }
}
