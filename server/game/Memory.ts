/** Entries that are kept. */
const MOST = 2000;

/** What was found out, by a key: made anew only after so many others that all were forgotten. */
export class Memory<T> {
  private readonly _known = new Map<string, T>();

  get(key: string, make: () => T): T {
    let found = this._known.get(key);
    if (found === undefined) {
      found = make();
      if (this._known.size >= MOST) this._known.clear();
      this._known.set(key, found);
    }
    return found;
  }
}
