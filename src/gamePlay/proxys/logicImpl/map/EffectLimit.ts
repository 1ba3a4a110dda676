import { timer } from '#engine';

/** Ms, and how often an effect plays in them. */
const WINDOW = 500;
const MOST = 2;

/** Where many strike at once, the same effect plays only twice in half a second. */
export class EffectLimit {
  private readonly _windows = new Map<string, { readonly began: number; count: number }>();

  /** Says whether it may play there, and counts it. */
  takes(effect: string, place: number): boolean {
    const key = `${place} ${effect}`;
    const window = this._windows.get(key);
    if (!window || timer.now - window.began > WINDOW) {
      this._windows.set(key, { began: timer.now, count: 1 });
      return true;
    }
    return window.count++ < MOST;
  }

  clear(): void {
    this._windows.clear();
  }
}
